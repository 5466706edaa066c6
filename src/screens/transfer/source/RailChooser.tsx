/*
 * Offers the rails behind an ambiguous transfer type as radio buttons, followed by a help icon. It
 * holds no choice itself: the parent passes the chosen rail and hears of a new one through the
 * callback. The table of rails is exported because the source step takes its default from it.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {RadioButton} from '../../../components/inputs/RadioButton';
import type {AmbiguousTransferType, TransferType} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {RailHelp} from './RailHelp';

/**
 * Each rail is itself a definite transfer type, so a chosen one can be used for the transfer as it
 * is.
 */
type Rail = 'depositToIbanAch' | 'depositToIbanRtgs' | 'depositToIbanPol';

/** The ways on which a transfer to another bank can go, for each ambiguous type. The first is the default. */
export const RAILS_OF: Readonly<Record<AmbiguousTransferType, readonly [Rail, ...Rail[]]>> = {
  ambiguousAchOrRtgs: ['depositToIbanAch', 'depositToIbanRtgs'],
  ambiguousPolOrAch: ['depositToIbanAch', 'depositToIbanPol'],
  ambiguousPolOrRtgs: ['depositToIbanRtgs', 'depositToIbanPol'],
  ambiguousPolOrAchOrRtgs: ['depositToIbanAch', 'depositToIbanRtgs', 'depositToIbanPol'],
};

interface RailChooserProps {
  type: AmbiguousTransferType;
  /**
   * If it is undefined or not among the rails of this type, no button is selected.
   */
  chosen: TransferType | undefined;
  onChoose: (rail: TransferType) => void;
}

/** Chooses one of several ways to the other bank. They differ in time and fee. */
export const RailChooser = ({type, chosen, onChoose}: RailChooserProps) => (
  <View role="radiogroup" aria-label={i18n('transfer.transferVia')} style={styles.row}>
    <CustomText style={Typography.row}>{`${i18n('transfer.transferVia')}:`}</CustomText>
    {RAILS_OF[type].map(rail => (
      <RadioButton
        key={rail}
        title={i18n(`transfer.${rail}`)}
        selected={rail === chosen}
        onOptionPress={() => onChoose(rail)}
      />
    ))}
    <View style={styles.help}>
      <RailHelp />
    </View>
  </View>
);

/**
 * The help takes the rest of its line, which puts the icon at the far end.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.cards},
  help: {flexGrow: 1, alignItems: 'flex-end'},
});
