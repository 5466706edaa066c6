/*
 * Shows the part of a request that differs by service. `describeService` turns the detail into
 * single facts, drawn as labelled lines, and into lists, which get a button each that opens a
 * full-screen modal. `Facts` draws the lines on the page and in the entries of a modal alike. A
 * picture has the facts but neither the buttons nor the lists behind them.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {Touchable} from '../../components/basics/Touchable';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {KartablDetail} from '../../server/services/kartabl';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {describeService, type DetailList, type Fact} from './serviceDetails';

/**
 * The label is both the React key and the end of the translation key, so it must be unique within
 * one group of facts. `String` would print a missing value as "undefined": facts without a value
 * have to be left out before they get here.
 */
const Facts = ({facts}: {facts: readonly Fact[]}) =>
  facts.map(({label, value}) => (
    <LabelledLine key={label} label={i18n(`kartabl.serviceDetailLabels.${label}`)}>
      {String(value)}
    </LabelledLine>
  ));

/**
 * The modal shows the list as it was at the press, since it holds on to the `entries` it was
 * given.
 */
const showList = ({label, total, entries}: DetailList) =>
  showModal({
    title: i18n(`kartabl.serviceDetailLabels.${label}`),
    fullScreen: true,
    headerColor: CustomerColors.primary,
    titleColor: Colors.textLight,
    innerViewPadding: 0,
    topSafeAreaBackgroundColor: CustomerColors.primary,
    // `FlatList` renders long lists in portions instead of all at once. The position is enough as
    // a key, because the entries aren't reordered while the modal is open. Rows 0, 2, 4 and so on
    // are shaded, and the header is left out if there is no total.
    innerView: () => (
      <FlatList
        data={entries}
        keyExtractor={(_, place) => String(place)}
        bounces={false}
        ListHeaderComponent={
          total ? (
            <View style={styles.total}>
              <CustomText number style={styles.totalText}>
                {`${i18n('kartabl.serviceDetailLabels.totalAmount')}: ${total}`}
              </CustomText>
            </View>
          ) : undefined
        }
        renderItem={({item: facts, index}) => (
          <View style={[styles.entry, index % 2 === 0 && styles.shaded]}>
            <Facts facts={facts} />
          </View>
        )}
      />
    ),
  });

/** What exactly is to be carried out; long lists open with a press. */
export const ServiceFacts = ({detail, isPicture}: {detail: KartablDetail; isPicture?: boolean}) => {
  // A service may come without lists; the empty default keeps the `map` below working.
  const {facts, lists = []} = describeService(detail);
  return (
    <>
      <Facts facts={facts} />
      {!isPicture &&
        lists.map(list => (
          <Touchable key={list.label} style={styles.more} onPress={() => showList(list)}>
            <Icon icon={Icons.infoBorder} size={16} color={CustomerColors.primary} />
            <CustomText style={styles.moreText}>
              {i18n(`kartabl.serviceDetailLabels.${list.label}`)}
            </CustomText>
          </Touchable>
        ))}
    </>
  );
};

const styles = StyleSheet.create({
  total: {padding: Spacing.cards, backgroundColor: Colors.gray},
  totalText: {...Typography.text, textAlign: 'center', color: Colors.textDark},
  entry: {padding: Spacing.edge, borderBottomWidth: 1, borderBottomColor: Colors.lightDivider},
  shaded: {backgroundColor: Colors.light},
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.tight,
    minHeight: Constants.touchHeight,
    // Room for the finger, which the text doesn't need.
    marginBottom: -Spacing.cards,
  },
  moreText: {...Typography.row, flexShrink: 1, color: CustomerColors.primary},
});
