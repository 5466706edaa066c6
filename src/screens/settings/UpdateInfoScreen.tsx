import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {UpdateContainer} from '../../components/update/UpdateContainer';
import {BaseScreen} from '../../core/BaseScreen';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.UpdateInfoScreen': undefined;
  }
}

/** Whether there is a newer version, and what is new in it. */
export class UpdateInfoScreen extends BaseScreen {
  override render() {
    return (
      <ScreenView paddingHorizontal={0}>
        <UpdateContainer isModal={false} onIgnore={() => this.navigationPop()} />
      </ScreenView>
    );
  }
}
