import {Component, createRef} from 'react';
import {showError} from '../../../core/overlays/show';
import {switchLanguage} from '../../../core/switchLanguage';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore, type LanguageEntry} from '../../../store/GlobalStore';
import {ActionListModal, type ActionListItem} from '../../overlays/ActionListModal';

/** The sheet in which the customer chooses another language. It draws nothing until `show` is called. */
export class ChangeLanguageModal extends Component {
  private readonly list = createRef<ActionListModal>();
  private readonly languageItems = GlobalStore.get(KEYS.AVAILABLE_LANGUAGES) ?? [];
  private readonly currentLocale = GlobalStore.get(KEYS.CURRENT_LOCALE);

  show = () => this.list.current?.show();

  override render() {
    return <ActionListModal ref={this.list} actionList={this.getActionList()} />;
  }

  private getActionList(): ActionListItem[] {
    return this.languageItems.map(language => ({
      text: language.title,
      active: language.locale === this.currentLocale,
      onPress: () => this.onLanguageItemClick(language),
    }));
  }

  private async onLanguageItemClick(language: LanguageEntry) {
    try {
      await switchLanguage(language);
    } catch {
      showError(i18n('general.error'), i18n('login.languageNotSaved'));
    }
  }
}
