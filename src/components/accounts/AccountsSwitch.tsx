import {i18n} from '../../i18n/i18n';
import {SwitchButton} from '../inputs/SwitchButton';
import {ACCOUNT_TABS, type AccountTab} from './SearchUtils';

interface Props {
  /** The one to start on. */
  activeTab: AccountTab;
  onChange: (tab: AccountTab) => void;
}

/** Cards or deposits, in place of the title of a screen that has both. */
export const AccountsSwitch = ({activeTab, onChange}: Props) => (
  <SwitchButton
    buttonTextList={[i18n('accountInfoScreen.cards'), i18n('accountInfoScreen.deposits')]}
    activeTab={activeTab}
    onValueChange={index => onChange(index === 0 ? ACCOUNT_TABS.CARDS : ACCOUNT_TABS.DEPOSITS)}
    switchWidth={130}
    switchHeight={30}
    switchBorderRadius={5}
    switchSpeedChange={100}
  />
);
