import {Button, ScrollView, StyleSheet, Text, TextInput} from 'react-native';
import {BaseScreen} from '../../src/core/BaseScreen';
import {Services} from '../../src/server/Services';
import type {NavigateOptions} from '../../src/store/screens';

/** Opens, closes and replaces screens and overlays, and tells what happened to it. */
export class WorkbenchScreen extends BaseScreen<{depth?: number}, {shown: number}> {
  override state = {shown: 0};

  override onShow() {
    this.setState(({shown}) => ({shown: shown + 1}));
  }

  override onBack() {
    this.showInfo('', `Left screen ${this.depth}`);
  }

  override render() {
    const next = {depth: this.depth + 1};
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading">{`Screen ${this.depth}`}</Text>
        <Text>{`Shown ${this.state.shown} times`}</Text>
        <TextInput aria-label="Note" autoFocus={this.depth > 1} style={styles.input} />
        <Button title="Push" onPress={() => this.push({passProps: next})} />
        <Button title="Push as modal" onPress={() => this.push({passProps: next, isModal: true})} />
        <Button title="Push as last" onPress={() => this.push({passProps: next, isLastScreen: true})} />
        <Button title="Pop" onPress={() => this.navigationPop()} />
        <Button
          title="Reset"
          onPress={() => this.resetToScreen('kolva-mobileApp.Workbench', {passProps: next}, true)}
        />
        <Button title="Home" onPress={() => this.resetToHomeScreen()} />
        <Button title="Login page" onPress={() => this.logoutAndResetToLoginScreen()} />
        <Button
          title="Fingerprint login"
          onPress={() => this.navigateTo('kolva-mobileApp.FingerPrintEnable')}
        />
        <Button title="Ask the bank" onPress={() => void this.ask()} />
        <Button title="Open drawer" onPress={() => this.setDrawerVisibility(true)} />
        <Button title="Notice" onPress={() => this.showSuccess('Done', 'A notice')} />
        <Button title="Alert" onPress={this.confirmAppExit} />
        <Button title="Late question" onPress={() => void this.ask().then(this.confirmAppExit)} />
        <Button title="Exit" onPress={this.doubleBackToExit} />
      </ScrollView>
    );
  }

  private get depth() {
    return this.props.depth ?? 1;
  }

  private async ask() {
    try {
      await Services.getPermissions();
      this.showSuccess('', 'The bank has answered');
    } catch {
      this.showError('', 'The bank has refused');
    }
  }

  private push(options: NavigateOptions) {
    this.navigateToMenuScreen('kolva-mobileApp.Workbench', options);
  }
}

const styles = StyleSheet.create({
  content: {padding: 16, gap: 8},
  input: {borderWidth: 1, padding: 8},
});
