/*
 * Draws an action menu and four lists: full, empty, failed without rows, and failed with rows. All
 * lists share one set of props and differ only in their data and error settings. Each sits in a
 * box of fixed height, which bounds the list and lets it scroll inside the page. The menu opens
 * through its ref.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {ActionListModal} from '../../src/components/overlays/ActionListModal';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomList} from '../../src/components/lists/CustomList';
import {CustomText} from '../../src/components/basics/CustomText';
import {i18n} from '../../src/i18n/i18n';
import {Colors} from '../../src/theme/Colors';
import {Icons} from '../../src/theme/Icons';

/**
 * The numbers 1 to 1000. Kept outside the component, so the list gets the same array on each
 * redraw.
 */
const ROWS = Array.from({length: 1000}, (_, index) => index + 1);
const nothing = () => undefined;

export const Lists = () => {
  const menu = useRef<ActionListModal>(null);
  // `itemHeight` and the height in the row's style describe the same row, so they must change
  // together. At 40 each, a box of 260 shows six and a half rows.
  const rows = {
    loading: false,
    itemHeight: 40,
    renderItem: ({item}: {item: number}) => <CustomText style={{height: 40}}>{item}</CustomText>,
  };
  return (
    <>
      <CustomButton title="Menu" onPress={() => menu.current?.show()} />
      <ActionListModal
        ref={menu}
        actionList={[
          {text: i18n('accountInfoScreen.addCard'), icon: Icons.addNew, onPress: nothing, badgeCount: 3},
          {text: i18n('accountInfoScreen.sortCards'), icon: Icons.ascending, active: true},
          {
            text: i18n('general.remove'),
            icon: Icons.recycleBin,
            color: Colors.failedTextColor,
            onPress: nothing,
          },
          {text: i18n('general.save'), icon: Icons.share, disabled: true},
        ]}
      />
      <View style={{height: 260}}>
        <CustomList data={ROWS} {...rows} />
      </View>
      <View style={{height: 260}}>
        <CustomList data={[]} {...rows} emptyMessage={i18n('messages.noItemToShow')} />
      </View>
      <View style={{height: 260}}>
        <CustomList data={[]} {...rows} hasError onTrayAgainPress={nothing} />
      </View>
      <View style={{height: 200}}>
        <CustomList data={[1, 2]} {...rows} hasError onTrayAgainPress={nothing} />
      </View>
    </>
  );
};
