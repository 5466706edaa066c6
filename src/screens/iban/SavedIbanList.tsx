import {StyleSheet, View} from 'react-native';
import {Icon} from '../../components/basics/Icon';
import {SectionTitle} from '../../components/basics/SectionTitle';
import {deletionOf} from '../../components/lists/deletionOf';
import {SwipeRow} from '../../components/lists/SwipeRow';
import {i18n} from '../../i18n/i18n';
import {listRow} from '../../theme/listRow';
import {Spacing} from '../../theme/Spacing';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {IbanLine} from './IbanLine';
import {resolveStarImage} from './resolveStarImage';
import type {SavedIbanInquiry} from './savedIbans';

const hollowStar = resolveStarImage(false);

interface SavedIbanListProps {
  saved: readonly SavedIbanInquiry[];
  onRemove: (inquiry: SavedIbanInquiry) => unknown;
}

/** What the customer has saved: a press copies an IBAN, a swipe deletes it. */
export const SavedIbanList = ({saved, onRemove}: SavedIbanListProps) => (
  <>
    <SectionTitle
      title={i18n('calculateIban.savedInquiries')}
      titleIcon={hollowStar.icon}
      titleIconColor={hollowStar.color}
      style={styles.title}
    />
    {saved.map((inquiry, index) => (
      <SwipeRow
        key={inquiry.depositNumber}
        hints={index === 0}
        actionWidth={75}
        actions={[deletionOf(inquiry.ibanNickname || inquiry.depositNumber, () => onRemove(inquiry))]}
      >
        <View
          accessibilityLabel={`${AccessibilityLabels.SAVED_IBAN_ROW_}${index}`}
          // A screen reader passes it over, and reads what it holds.
          importantForAccessibility="no"
          style={styles.row}
        >
          <Icon {...resolveStarImage(true)} />
          <IbanLine
            iban={inquiry}
            title={inquiry.ibanNickname}
            copyLabel={`${AccessibilityLabels.DELETE_BUTTON}${index}`}
          />
        </View>
      </SwipeRow>
    ))}
  </>
);

const styles = StyleSheet.create({
  title: {paddingHorizontal: Spacing.edge},
  row: listRow,
});
