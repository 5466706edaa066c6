/*
 * Draws display components below each other: a title, shortened and numeric texts, a timer,
 * loaders, animations, an error box, a keyboard and a sliding panel. The notice, the title and the
 * panel are driven through refs, so a press on one element can call a method of another without
 * any state here. The single piece of state is the text that comes from the keyboard and is shown
 * in the status line.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {Animation} from '../../src/components/basics/Animation';
import {CountDownTimer} from '../../src/components/basics/CountDownTimer';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {DashView} from '../../src/components/basics/DashView';
import {ErrorMessage} from '../../src/components/basics/ErrorMessage';
import {Loader} from '../../src/components/basics/Loader';
import {MoveUpView} from '../../src/components/basics/MoveUpView';
import {Notification} from '../../src/components/overlays/Notification';
import {NumericKeyboard} from '../../src/components/inputs/NumericKeyboard';
import {SectionTitle} from '../../src/components/basics/SectionTitle';
import {i18n} from '../../src/i18n/i18n';
import {Colors} from '../../src/theme/Colors';
import {CustomerColors} from '../../src/theme/CustomerColors';
import {Icons} from '../../src/theme/Icons';

/**
 * A text key, not a text: it must go through `i18n` wherever it is shown. It fills both the text
 * cut at 10 characters and the hidden part of the panel.
 */
const LONG = 'messages.confirmExit';

export const Displays = () => {
  // Holds what the keyboard last handed to `setCode`. Each call replaces the text and adds nothing
  // to it, so the keyboard has to pass the whole text. A change redraws the component, and the
  // inline ref of the timer is then called with null for the old function, which is why it uses
  // `?.`.
  const [code, setCode] = useState('');
  // Connects the error box with the notice at the top: the box's button shows an error there. A
  // press while the ref is null does nothing.
  const notice = useRef<Notification>(null);
  const panel = useRef<MoveUpView>(null);
  const title = useRef<SectionTitle>(null);
  return (
    <View style={{gap: 8}}>
      <Notification ref={notice} />
      <SectionTitle
        ref={title}
        title={i18n('general.quickSearch')}
        titleIcon={Icons.date}
        actionIcon={Icons.refresh}
        onActionIconPress={() => title.current?.showIconLoading()}
      />
      <CustomText maxLength={10} fullTextAlertTitle={i18n('general.more')}>
        {i18n(LONG)}
      </CustomText>
      <View style={{flexDirection: 'row', alignItems: 'center'}}>
        <CustomText>{i18n('general.amount')}</CustomText>
        <DashView />
        <CustomText number>1234567</CustomText>
        <DashView borderStyle="solid" />
        <CountDownTimer ref={timer => timer?.start()} seconds={60} />
      </View>
      <View style={{flexDirection: 'row', alignItems: 'center', gap: 8}}>
        <Loader loading />
        <Loader loading width={60} height={40} />
        <View style={{backgroundColor: CustomerColors.primary}}>
          <Loader loading color="light" width={90} height={50} />
        </View>
      </View>
      <View style={{flexDirection: 'row', justifyContent: 'space-around', padding: 20}}>
        <Animation source="success" size={60} playAfter={0} />
        <Animation source="failure" size={60} playAfter={0} />
        <Animation source="warning" size={60} playAfter={0} />
      </View>
      <ErrorMessage
        title={i18n('general.error')}
        message={i18n('exceptions.noConnection')}
        onTrayAgainPress={() => notice.current?.show('error', i18n('exceptions.noConnection'))}
      />
      <CustomText role="status" number style={{textAlign: 'center', minHeight: 24}}>
        {code}
      </CustomText>
      <View style={{backgroundColor: CustomerColors.primary}}>
        <NumericKeyboard onPress={setCode} maxLength={8} color={Colors.white} decimal />
      </View>
      <CustomButton title={i18n('general.more')} onPress={() => panel.current?.togglePosition()} />
      <View style={{height: 120, overflow: 'hidden'}}>
        <MoveUpView
          ref={panel}
          hiddenAreaHeight={60}
          containerStyle={{backgroundColor: Colors.gray}}
          visibleItem={() => <CustomText>{i18n('general.more')}</CustomText>}
          hiddenItem={() => <CustomText>{i18n(LONG)}</CustomText>}
        />
      </View>
    </View>
  );
};
