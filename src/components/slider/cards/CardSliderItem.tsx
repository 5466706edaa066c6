import {memo} from 'react';
import {View} from 'react-native';
import type {CardItem} from '../../../domain/accounts/CardItem';
import {CustomText} from '../../CustomText';
import {FaceBox} from '../FaceBox';
import type {FooterProps} from '../footer';
import {joinNames, nameStyle} from '../NicknameLine';
import {showsTheSame} from '../redraw';
import {ViewUtils} from '../ViewUtils';
import {bankOf, CARD_RADIUS, CardFront} from './CardFront';

const Face = memo(({cardItem}: {cardItem: CardItem}) => {
  const names = (
    <CustomText resizable={false} numberOfLines={1} style={nameStyle}>
      {joinNames(cardItem)}
    </CustomText>
  );
  return (
    <FaceBox radius={CARD_RADIUS}>
      <CardFront cardItem={cardItem} watermark={bankOf(cardItem).logo} nameLine={names} />
    </FaceBox>
  );
}, showsTheSame);
Face.displayName = 'CardFace';

type CardSliderItemProps = {cardItem: CardItem} & FooterProps;

/** A card to pay from. What stands under it is always the caller's latest. */
export const CardSliderItem = ({
  cardItem,
  itemFooterView,
  itemFooterButton,
  onItemFooterButtonPress,
}: CardSliderItemProps) => (
  <View>
    <Face cardItem={cardItem} />
    {ViewUtils.getCardAndDepositBottomToolbar(
      bankOf(cardItem).color,
      itemFooterView,
      itemFooterButton,
      onItemFooterButtonPress,
    )}
  </View>
);
