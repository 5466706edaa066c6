import {Button, Text} from 'react-native';
import {BaseScreen} from '../../src/core/BaseScreen';

export class WorkbenchDrawer extends BaseScreen {
  override render() {
    return (
      <>
        <Text role="heading">Drawer</Text>
        <Button
          title="Push from drawer"
          onPress={() => this.navigateToMenuScreen('kolva-mobileApp.Workbench')}
        />
      </>
    );
  }
}
