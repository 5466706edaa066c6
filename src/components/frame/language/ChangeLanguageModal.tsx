import {Component} from 'react';
import {showError} from '../../../core/overlays/show';
import {switchLanguage} from '../../../core/switchLanguage';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore, type LanguageEntry} from '../../../store/GlobalStore';
import {showActions} from '../../overlays/ActionListModal';

/** The sheet in which the customer chooses another language. It draws nothing until `show` is called. */
export class ChangeLanguageModal extends Component {
  /** Reads the languages only now: the bank's list may have replaced that of the build. */
  show = () =>
    showActions(
      (GlobalStore.get(KEYS.AVAILABLE_LANGUAGES) ?? []).map(language => ({
        text: language.title,
        active: language.locale === GlobalStore.get(KEYS.CURRENT_LOCALE),
        onPress: () => this.onLanguageItemClick(language),
      })),
    );

  override render() {
    return null;
  }

  private async onLanguageItemClick(language: LanguageEntry) {
    try {
      await switchLanguage(language);
    } catch {
      showError(i18n('general.error'), i18n('login.languageNotSaved'));
    }
  }
}
