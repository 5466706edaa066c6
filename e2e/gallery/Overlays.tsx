/*
 * Opens modals, alerts, notices and a loader from a column of buttons. The module's constants
 * describe the modals: `sheet` is the base, and `long` and `list` replace parts of it. `open`
 * merges them when a button is pressed and hands the result to `showModal`. The functions inside
 * these options receive the opened modal and control it through that argument, so they need no ref
 * or state here.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {CustomTextInput} from '../../src/components/inputs/CustomTextInput';
import {ScreenLoader} from '../../src/components/frame/ScreenLoader';
import type {ModalOptions, OpenModal} from '../../src/core/overlays/modalOptions';
import {
  showAlert,
  showError,
  showInfo,
  showModal,
  showSuccess,
  showWarning,
} from '../../src/core/overlays/show';
import {i18n} from '../../src/i18n/i18n';
import {Icons} from '../../src/theme/Icons';

/**
 * A function, so the text is looked up when it is shown and not once when the module loads.
 */
const text = () => i18n('exceptions.deviceIsNotSafe');

/**
 * Its buttons act on the modal that they are drawn in, through the argument; this `sheet` hides
 * the constant of the same name.
 */
const content = (sheet: OpenModal) => (
  <View style={{gap: 12}}>
    <CustomText>{text()}</CustomText>
    <CustomTextInput placeholder={i18n('general.amount')} />
    <CustomButton title="Load" onPress={() => sheet.showLoading()} />
    <CustomButton title="Search" onPress={() => sheet.showSearchView()} />
  </View>
);

/**
 * Base for all the modals below: whatever an option set leaves out, such as the buttons or the
 * hints, comes from here.
 */
const sheet: ModalOptions = {
  innerView: content,
  buttons: open => <CustomButton title={i18n('general.confirm')} onPress={() => open.close()} />,
  hasSearchView: true,
  searchHints: ['one', 'two', 'three', 'four', 'five'].map(name => ({
    name,
    title: name,
    active: name === 'one',
  })),
  // Passes the hint's name as the second argument, with an empty first one.
  onHintPress: name => showInfo('', name),
};
/**
 * Forty numbered lines make the content taller than a usual screen, and the button for a failure
 * comes after them. Only `innerView` is replaced.
 */
const long: ModalOptions = {
  innerView: open => (
    <>
      {Array.from({length: 40}, (_, row) => (
        <CustomText key={row}>{`${row + 1} ${text()}`}</CustomText>
      ))}
      <CustomButton title="Fail" onPress={() => open.tell({message: text(), isUnknown: false})} />
    </>
  ),
};
const list: ModalOptions = {
  searchList: Array.from({length: 100}, (_, row) => ({name: `Row ${row + 1}`})),
  // The cast restores the shape that `searchList` is built with, so `name` must stay in those
  // records.
  searchListRenderItem: record => <CustomText>{(record as {name: string}).name}</CustomText>,
};

export const Overlays = () => {
  const [loading, setLoading] = useState(false);
  // Returns the press handler. Later spreads win: `options` can replace the title, as the long
  // dialog does, and the merge is shallow, so a given field replaces the base one as a whole.
  const open = (options: ModalOptions) => () =>
    showModal({...sheet, title: i18n('general.quickSearch'), ...options});
  // Shows the loader for two seconds (2000 ms) and hides it again without a further press.
  const wait = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 2000);
  };
  // Returns a handler for one of two alerts; `long` is a flag here and hides the constant of that
  // name. The long one joins 30 copies of the text by line breaks and has a third button, while
  // the short one spreads an empty array, which adds nothing.
  const alert = (long: boolean) => () =>
    showAlert({
      title: i18n('login.exitAppAlertTitle'),
      message: long ? Array.from({length: 30}, text).join('\n') : text(),
      icon: Icons.warning,
      cancelable: true,
      closeVisible: true,
      buttons: [
        {text: i18n('general.yes'), style: 'danger'},
        {text: i18n('general.no')},
        ...(long ? [{text: i18n('general.closeAndBack'), style: 'primary' as const}] : []),
      ],
    });
  return (
    <View style={{gap: 8}}>
      <CustomButton title="Bottom sheet" onPress={open({bottomSheet: true})} />
      <CustomButton title="Dialog" onPress={open({})} />
      <CustomButton title="Full screen" onPress={open({fullScreen: true})} />
      <CustomButton title="Long sheet" onPress={open({bottomSheet: true, ...long})} />
      <CustomButton title="Long dialog" onPress={open({...long, title: text()})} />
      <CustomButton title="Search list" onPress={open({bottomSheet: true, ...list})} />
      <CustomButton title="Alert" onPress={alert(false)} />
      <CustomButton title="Long alert" onPress={alert(true)} />
      <CustomButton
        title="Notices"
        onPress={() => {
          // All four are called in the same press, with no wait between them. Only the last one
          // asks for the bottom position.
          showSuccess(i18n('general.success'), text());
          showError('', i18n('exceptions.noConnection'));
          showWarning('', i18n('messages.confirmExit'));
          showInfo('', i18n('messages.confirmExit'), {position: 'bottom'});
        }}
      />
      <CustomButton title="Wait" onPress={wait} />
      <ScreenLoader loading={loading} />
    </View>
  );
};
