/*
 * Shows beneath the number field what is known about the number: a logo derived from the number
 * itself and, as the inquiry goes on, a loader, the owner's name or an error. It asks for nothing;
 * the caller passes in the result of useOwner. Each part has its own condition, so the logo can be
 * there while the owner is still being looked up. Screen readers announce changes politely,
 * without interrupting what they are reading.
 */
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Loader} from '../../../components/basics/Loader';
import type {useOwner} from '../../../components/accounts/useOwner';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {summarizeText} from '../../../util/texts';
import {logoOf} from '../logoOf';
import type {DestinationKind} from '../../../domain/transfers/types';

const LONGEST_NAME = 30;

interface OwnerLineProps {
  kind: DestinationKind;
  number: string;
  owner: ReturnType<typeof useOwner>;
}

/** The bank and the owner of the typed number. */
export const OwnerLine = ({kind, number, owner: {data, error, loading}}: OwnerLineProps) => {
  // Deposit numbers are not looked up for a logo.
  const logo = kind === 'DEPOSIT' ? undefined : logoOf(number, kind);
  // An answer without a name, or with an empty one, gives a text that says so. Without an answer
  // the name stays undefined and nothing is drawn.
  const name = data?.fullName
    ? summarizeText(data.fullName, LONGEST_NAME)
    : data && i18n('transfer.ownerNameInquiryError');
  return (
    <View style={styles.line} aria-live="polite">
      {logo !== undefined && <Image source={logo} style={styles.logo} />}
      {loading && <Loader loading width={40} height={20} />}
      {name && <CustomText style={styles.name}>{name}</CustomText>}
      {error !== undefined && (
        <CustomText style={[styles.name, styles.failure]}>{i18n('general.inquiryError')}</CustomText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  /** Keeps its height while empty, so that nothing moves when the owner is known. */
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.cards,
    minHeight: 34,
    marginTop: Spacing.tight,
  },
  logo: {width: 24, height: 24, resizeMode: 'contain'},
  name: {...Typography.text, flexShrink: 1},
  failure: {color: Colors.failedTextColor},
});
