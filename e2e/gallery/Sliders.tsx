import {useRef, useState} from 'react';
import {View} from 'react-native';
import {CardSlider} from '../../src/components/accounts/CardSlider';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {DepositSlider} from '../../src/components/accounts/DepositSlider';
import type {CardItem} from '../../src/domain/accounts/CardItem';
import type {DepositItem} from '../../src/domain/accounts/DepositItem';
import {i18n} from '../../src/i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../src/store/constants/globalStoreKeys';
import {GlobalStore} from '../../src/store/GlobalStore';
import {Colors} from '../../src/theme/Colors';

const OWN = {cif: '7', status: 'OK', ownerName: 'سارا کریمی', balanceCurrency: 'IRR'} as const;

const CARDS: CardItem[] = [
  {
    id: 1,
    pan: '6037991122334455',
    ownerName: 'Reza Ahmadi',
    nickname: 'Rent',
    expireYear: '08',
    expireMonth: '11',
  },
  {
    ...OWN,
    id: 2,
    pan: '9097010000001005',
    type: 'CREDIT',
    expireYear: '07',
    expireMonth: '03',
    balance: 98_000_000,
    depositNumber: '1001-20-300400-2',
  },
  {
    ...OWN,
    id: 3,
    pan: '9097010000001013',
    nickname: 'خرید روزانه',
    type: 'DEBIT',
    expireYear: '06',
    expireMonth: '12',
    balance: 1_234_567_890,
    depositNumber: '1001-20-300400-1',
    revivalExpireYear: '09',
    revivalExpireMonth: '12',
    revivalExpireDateCount: 1,
  },
];

const DEPOSIT = {
  type: 'x',
  canBeSource: true,
  canBeDestination: true,
  currency: 'IRR',
  balanceCurrency: 'IRR',
} as const;

const DEPOSITS: DepositItem[] = [
  {
    ...DEPOSIT,
    depositNumber: '1001-20-300400-2',
    groupType: 'SPECIAL_LONG_ACCOUNT',
    status: 'BLOCK',
    title: 'سپرده بلندمدت ویژه یک‌ساله با سود ماهانه',
    balance: -1_250_000,
    total: 0,
  },
  {
    ...DEPOSIT,
    depositNumber: '1001-20-300400-1',
    ibanNumber: 'IR620540102680020817909002',
    nickname: 'خرید روزانه',
    groupType: 'SHORT_ACCOUNT',
    color: '#1291c4',
    status: 'OPEN',
    title: 'کوتاه‌مدت عادی',
    balance: 1_234_567_890,
    total: 1_244_567_890,
    blockedAmount: 10_000_000,
    branch: {name: 'مرکزی', code: '1001'},
  },
];

const logIn = () =>
  GlobalStore.multiSet([
    {key: KEYS.LOGIN_PARAMS, value: {cif: '7'}},
    {key: KEYS.DEPOSIT_LIST, value: {data: DEPOSITS, initialized: true}},
  ]);

/** Cards and deposits to look after. */
export const Sliders = () => {
  useState(logIn);
  const cards = useRef<CardSlider>(null);
  const [list, setList] = useState(CARDS);
  const [pan, setPan] = useState('');
  const [deposit, setDeposit] = useState('');
  const rename = async () => {
    cards.current?.setNicknameLoading(true);
    await new Promise(resolve => setTimeout(resolve, 1500));
    cards.current?.setNicknameLoading(false);
    cards.current?.setNicknameValueOnCard('New name');
  };
  const remove = () =>
    cards.current?.fadeOutSelectedCard(() => setList(all => all.filter(card => card.pan !== pan)));
  return (
    <View style={{marginHorizontal: -16, backgroundColor: Colors.screenBackgroundColor}}>
      <CardSlider ref={cards} cardSliderItems={list} rotatable onSnapToItem={card => setPan(card.pan)} />
      <CustomText role="status">{pan}</CustomText>
      <DepositSlider depositList={DEPOSITS} rotatable onSnapToItem={item => setDeposit(item.depositNumber)} />
      <CustomText role="status">{deposit}</CustomText>
      <CustomButton title={i18n('accountInfoScreen.nickname')} onPress={rename} />
      <CustomButton title={i18n('general.remove')} onPress={remove} />
    </View>
  );
};

/** Cards and deposits to pay from, and sliders that have nothing to show. */
export const PaymentSliders = () => {
  useState(logIn);
  const [paid, setPaid] = useState('');
  const footer = {
    itemFooterView: <CustomText style={{color: 'white'}}>{i18n('general.amount')}</CustomText>,
    itemFooterButton: <CustomText style={{color: 'white'}}>{i18n('general.continue')}</CustomText>,
  };
  return (
    <View style={{marginHorizontal: -16}}>
      <CustomText role="status">{paid}</CustomText>
      <CardSlider cardSliderItems={CARDS} {...footer} onItemFooterButtonPress={card => setPaid(card.pan)} />
      <DepositSlider
        depositList={DEPOSITS}
        {...footer}
        onItemFooterButtonPress={item => setPaid(item.depositNumber)}
      />
      <CardSlider cardSliderItems={[]} />
      <DepositSlider depositList={[]} error />
      <CardSlider cardSliderItems={CARDS} loading />
    </View>
  );
};
