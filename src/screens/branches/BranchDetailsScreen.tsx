/*
 * Shows the code, phone number, fax and address of one branch, with a dash for what is missing. It
 * loads nothing: the branch comes complete in the props from the screen that opens it. `Fact`
 * draws one line with a label and either a text, which it styles itself, or a component that
 * brings its own look.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {BranchItem} from '../../server/services/branches';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {forText} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {PhoneNumber} from './PhoneNumber';
import {phoneText} from './phoneText';

interface BranchDetailsProps {
  branchItem: BranchItem;
}

/**
 * Adds this screen and its props to the shared `Screens` type. The key must stay the same as the
 * name that `BranchListScreen` navigates to.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BranchDetailsScreen': BranchDetailsProps;
  }
}

const NOTHING = '-';

/** Without a street address, the city isn't shown either: alone it doesn't help to find the branch. */
const wholeAddress = ({cityName, address}: BranchItem): string =>
  address ? [cityName, address].filter(Boolean).join(' - ') : NOTHING;

/**
 * A text is joined with its label into one element for screen readers. A component isn't, so that
 * it can still be reached by itself. Pass a text as a single string: text mixed with a value in
 * braces arrives as an array and would be drawn outside of any text component.
 */
const Fact = ({label, children}: {label: string; children: ReactNode}) => (
  <View accessible={typeof children === 'string'} style={styles.fact}>
    <CustomText style={[styles.half, styles.label]}>{label}</CustomText>
    <View style={styles.half}>
      {typeof children === 'string' ? (
        <CustomText number fontWeight="bold" style={styles.value}>
          {children}
        </CustomText>
      ) : (
        children
      )}
    </View>
  </View>
);

/** Where a branch is, and how to reach it. */
export class BranchDetailsScreen extends BaseScreen<BranchDetailsProps> {
  override render() {
    const {branchItem} = this.props;
    const {name, code, phoneNumber, fax} = branchItem;
    // A branch with an empty name falls back to the title given by whoever opened the screen.
    return (
      <ScreenView title={name || this.props.title} paddingHorizontal={0}>
        <ScrollView contentContainerStyle={styles.content}>
          <Fact label={i18n('branch.code')}>{code || NOTHING}</Fact>
          <Fact label={i18n('branch.phoneNumber')}>
            {phoneNumber ? <PhoneNumber>{phoneNumber}</PhoneNumber> : NOTHING}
          </Fact>
          <Fact label={i18n('branch.fax')}>{fax ? phoneText(fax) : NOTHING}</Fact>
          <View accessible style={styles.address}>
            <CustomText style={styles.label}>{i18n('branch.address')}</CustomText>
            <CustomText number fontWeight="bold" style={styles.value}>
              {wholeAddress(branchItem)}
            </CustomText>
          </View>
        </ScrollView>
      </ScreenView>
    );
  }
}

/**
 * Both halves share the row equally. When their minimum widths no longer fit side by side, the
 * value wraps below its label, and the row grows beyond `minHeight`.
 */
const styles = StyleSheet.create({
  content: {padding: Spacing.edge},
  fact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: Constants.touchHeight,
  },
  half: {flex: 1, minWidth: forText(100)},
  label: {...Typography.row, color: Colors.textDark2},
  value: {...Typography.choice, color: Colors.textDark},
  address: {paddingVertical: Spacing.cards},
});
