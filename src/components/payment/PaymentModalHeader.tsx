import {PureComponent, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {Colors} from '../../theme/Colors';
import {HeaderBar} from '../overlays/headers/HeaderBar';

interface PaymentModalHeaderState {
  titleView?: ReactNode;
  /** At the start, such as a back button. */
  actionView?: ReactNode;
  headerBackgroundColor?: string;
  closeButtonColor?: string;
}

interface PaymentModalHeaderProps extends PaymentModalHeaderState {
  /** What the close button closes; every open sheet when absent. */
  modalRef?: Pick<OpenModal, 'close'>;
}

/** The header of a sheet with several steps: its owner changes it while the sheet stays open. */
export class PaymentModalHeader extends PureComponent<PaymentModalHeaderProps, PaymentModalHeaderState> {
  override state: PaymentModalHeaderState = {
    titleView: this.props.titleView,
    actionView: this.props.actionView,
    headerBackgroundColor: this.props.headerBackgroundColor,
    closeButtonColor: this.props.closeButtonColor,
  };

  /** What isn't given stays. */
  updateView = (change: PaymentModalHeaderState) => this.setState(change);

  override render() {
    const {titleView, actionView, headerBackgroundColor = Colors.white, closeButtonColor} = this.state;
    return (
      <HeaderBar
        backgroundColor={headerBackgroundColor}
        closeColor={closeButtonColor}
        sheet={this.props.modalRef}
      >
        <View style={styles.action}>{actionView}</View>
        <View style={styles.title}>{titleView}</View>
      </HeaderBar>
    );
  }
}

const styles = StyleSheet.create({
  // As wide as the close button, so that the title stands in the middle.
  action: {flexDirection: 'row', alignItems: 'center', minWidth: 65, height: '100%'},
  title: {flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center'},
});
