/*
 * Shows the inputs with which one chooses: radio groups, switches, checkboxes, a toggle and tabs.
 * Those with a handler all report to one status line, which holds the last value told, whoever
 * told it. The second switch, the second checkbox and the toggle report nothing there.
 */
import {createRef, useState} from 'react';
import {View} from 'react-native';
import {CustomCheckBox} from '../../src/components/inputs/CustomCheckBox';
import {CustomTab} from '../../src/components/frame/CustomTab';
import {CustomText} from '../../src/components/basics/CustomText';
import {CustomTextInput} from '../../src/components/inputs/CustomTextInput';
import {RadioGroup} from '../../src/components/inputs/RadioGroup';
import {SwitchButton} from '../../src/components/inputs/SwitchButton';
import {ToggleButton} from '../../src/components/inputs/ToggleButton';
import {i18n} from '../../src/i18n/i18n';

/**
 * Stands outside the component, so it can hold the tabs of only one such page at a time.
 */
const tab = createRef<CustomTab>();

/**
 * The field's placeholder is the title of its tab, which tells the pages apart.
 */
const Page = ({title}: {title: string}) => (
  <View style={{padding: 10}}>
    <CustomTextInput placeholder={title} />
  </View>
);

export const Choices = () => {
  const [choice, setChoice] = useState('');
  // Read at each render, not when the module loads, so the texts follow the language in use by
  // then.
  const calendars = [
    {title: i18n('login.jalali'), value: 'jalali'},
    {title: i18n('login.gregorian'), value: 'gregorian'},
  ];
  // Joins only the vertical group, which so has three options, one of them with a longer text. The
  // same title serves the second checkbox.
  const long = {title: i18n('billPaymentScreen.neverAskAgain'), value: 'long'};
  // Used three times: whole for the first switch and the tabs, and without the last for the narrow
  // switch. The tabs take the titles as keys, so no two may be alike.
  const kinds = [i18n('accountInfoScreen.cards'), i18n('accountInfoScreen.deposits'), i18n('general.all')];
  // Inputs may tell different kinds of values; true becomes "true" and 1 becomes "1".
  const tell = (value: unknown) => setChoice(String(value));
  return (
    <>
      <CustomText role="status">{choice}</CustomText>
      <RadioGroup options={calendars} defaultSelectedValue="jalali" onSelectionChange={tell} />
      <RadioGroup
        options={[...calendars, long]}
        orientation="vertical"
        label={i18n('general.settings')}
        labelVisible
        onSelectionChange={tell}
      />
      <SwitchButton buttonTextList={kinds} switchWidth={250} onValueChange={tell} fontSize={12} />
      <SwitchButton
        buttonTextList={kinds.slice(0, 2)}
        activeTab={1}
        switchWidth={130}
        switchHeight={30}
        switchBorderRadius={5}
        fontSize={12}
      />
      <CustomCheckBox title={i18n('general.confirm')} onChangeCheckBoxValue={tell} />
      <CustomCheckBox title={long.title} defaultValue fontSize={14} />
      <ToggleButton title={i18n('general.more')} />
      <CustomTab
        ref={tab}
        onTabPress={tell}
        tabContainerWidth={250}
        scrollEnabled
        activeTab={1}
        tabsBorderColor="#ddd"
      >
        {kinds.map(title => (
          <Page key={title} title={title} />
        ))}
      </CustomTab>
    </>
  );
};
