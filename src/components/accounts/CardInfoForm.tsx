import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {TypedCardInfo} from '../../domain/accounts/revokeCard';
import {i18n} from '../../i18n/i18n';
import {ActionButtons} from '../basics/ActionButtons';
import {CardInfo} from '../inputs/CardInfo';
import {Notification} from '../overlays/Notification';

interface CardInfoFormProps {
  pan: string;
  /** Further presses do nothing until the promise that it returns has ended. */
  onConfirm: (info: TypedCardInfo) => unknown;
  onCancel: () => void;
}

const NOTHING = {pin: '', cvv2: '', expireMonth: '', expireYear: ''};

/** Asks in a sheet for what only the owner of a card knows. What is typed lives as long as the form. */
export const CardInfoForm = ({pan, onConfirm, onCancel}: CardInfoFormProps) => {
  const [typed, setTyped] = useState(NOTHING);
  const cardInfo = useRef<CardInfo>(null);
  const notice = useRef<Notification>(null);
  const set = (field: keyof typeof NOTHING) => (value: string) =>
    setTyped(current => ({...current, [field]: value}));

  const confirm = () => {
    const info = cardInfo.current?.read();
    if (!info) return;
    if ('fault' in info) notice.current?.show('error', info.fault);
    else return onConfirm({pan, ...info});
  };

  return (
    <View style={styles.form}>
      <CardInfo
        ref={cardInfo}
        pan={pan}
        {...typed}
        onPinChange={set('pin')}
        onOtpUpdate={set('pin')}
        onCvv2Change={set('cvv2')}
        onExpireMonthChange={set('expireMonth')}
        onExpireYearChange={set('expireYear')}
        showQuillo
        onSendOtpSuccess={message => notice.current?.show('success', message)}
        onSendOtpFailure={message => notice.current?.show('error', message)}
      />
      <ActionButtons onPress={confirm} other={{title: i18n('general.cancel'), onPress: onCancel}} />
      <Notification ref={notice} />
    </View>
  );
};

const styles = StyleSheet.create({form: {padding: 15}});
