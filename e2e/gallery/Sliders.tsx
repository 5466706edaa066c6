/*
 * Shows the card and deposit sliders on three pages: one to manage, one with a long list, and one
 * to pay, with empty and loading sliders beside it. Each page logs the sample customer in through
 * the store before it draws its sliders, whose callbacks write a card or deposit number into a
 * status text. On the first page two buttons also drive the card slider through its ref, to rename
 * a card and to remove one.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {CardSlider} from '../../src/components/accounts/CardSlider';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {DepositSlider} from '../../src/components/accounts/DepositSlider';
import {i18n} from '../../src/i18n/i18n';
import {Colors} from '../../src/theme/Colors';
import {CARDS, DEPOSITS, logIn} from './customer';

/** The sliders in which customers manage their cards and deposits. */
export const Sliders = () => {
  // Passed as an initialiser, `logIn` runs during the first render, so the store is filled before
  // the sliders below are rendered. An effect would come after them. The state itself is not used.
  useState(logIn);
  const cards = useRef<CardSlider>(null);
  // The page owns the list, so removing a card changes what the slider is given while `CARDS`
  // stays whole.
  const [list, setList] = useState(CARDS);
  const [pan, setPan] = useState('');
  const [deposit, setDeposit] = useState('');
  // Plays a rename that takes 1.5 seconds. If the page is left during the wait, the ref is null
  // and the remaining calls do nothing.
  const rename = async () => {
    cards.current?.setNicknameLoading(true);
    await new Promise(resolve => setTimeout(resolve, 1500));
    cards.current?.setNicknameLoading(false);
    cards.current?.setNicknameValueOnCard('New name');
  };
  // The card leaves the list in the callback, not before, so that its item still exists while it
  // fades. `pan` holds the card last snapped to; as long as it is empty the filter matches every
  // card and the list keeps its content.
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

/**
 * Copies of the first card with an id and number of their own: index 0 ends in 0000 and index 39
 * in 0039. The sums stay below 2^53, about 9.007e15, so the additions are exact.
 */
const MANY_CARDS = Array.from({length: 40}, (_, index) => ({
  ...CARDS[0]!,
  id: index,
  pan: String(6037991122330000 + index),
}));

/** More cards than are drawn at once. */
export const ManyCards = () => {
  useState(logIn);
  const [pan, setPan] = useState('');
  return (
    <View style={{marginHorizontal: -16}}>
      <CardSlider cardSliderItems={MANY_CARDS} rotatable onSnapToItem={card => setPan(card.pan)} />
      <CustomText role="status">{pan}</CustomText>
    </View>
  );
};

/** The sliders from which customers pay, and empty ones. */
export const PaymentSliders = () => {
  useState(logIn);
  const [paid, setPaid] = useState('');
  // Both paying sliders get the same footer, while the press handlers differ: one reports a card
  // number, the other a deposit number.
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
