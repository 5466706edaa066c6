import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Coverable} from '../../platform/reach';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {CustomButton, type CustomButtonProps} from './CustomButton';
import {CustomButtonStyles as looks} from './CustomButtonStyles';
import {Loader} from './Loader';
import {ReadFirst, type ReadFirstProps} from './ReadFirst';

export interface ActionButtonsProps
  extends
    Pick<CustomButtonProps, 'onPress' | 'disable' | 'iconSource' | 'accessibilityLabel'>,
    Pick<ReadFirstProps, 'step' | 'leadsOn'> {
  /** A plain "confirm" when absent. It is also the `step`, unless another is given. */
  title?: string;
  /** Shows a loader instead of the main button. */
  isWorking?: boolean;
  /** The second button. */
  other?: Pick<CustomButtonProps, 'title' | 'iconSource' | 'onPress' | 'accessibilityLabel'>;
}

/** The main action of a form, a sheet or a page, at its foot, and at most one other beside it. */
export const ActionButtons = ({
  title = i18n('general.confirm'),
  step = title,
  leadsOn,
  isWorking = false,
  other,
  ...main
}: ActionButtonsProps) => (
  <ReadFirst step={step} leadsOn={leadsOn} style={styles.row}>
    <View style={styles.share}>
      {/* It stays below the loader, so that whoever pressed it by the keyboard is still there afterwards. */}
      <Coverable covered={isWorking} style={[styles.whole, isWorking && styles.unseen]}>
        <CustomButton
          {...main}
          title={title}
          backgroundStyles={[looks.primary, looks.fullWidth, styles.whole]}
        />
      </Coverable>
      {isWorking && (
        <View style={styles.loader}>
          <Loader
            loading
            height={Constants.mainButtonHeight}
            accessibilityLabel={AccessibilityLabels.LOADING}
          />
        </View>
      )}
    </View>
    {other && (
      <View style={styles.share}>
        <CustomButton secondary {...other} backgroundStyles={[looks.fullWidth, styles.whole]} />
      </View>
    )}
  </ReadFirst>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Spacing.cards, marginTop: Spacing.groups},
  share: {flex: 1},
  /** As high as the one beside it, whose text may need two lines. */
  whole: {flexGrow: 1},
  unseen: {opacity: 0},
  loader: {...StyleSheet.absoluteFill, alignItems: 'center'},
});
