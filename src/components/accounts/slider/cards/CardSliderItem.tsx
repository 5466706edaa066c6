import {memo} from 'react';
import {View} from 'react-native';
import type {CardItem} from '../../../../domain/accounts/CardItem';
import {FaceBox} from '../FaceBox';
import type {FooterProps} from '../footer';
import {joinNames, NameText} from '../NicknameLine';
import {showsTheSame} from '../RotatableItem';
import {ViewUtils} from '../ViewUtils';
import {bankOf, CARD_RADIUS, CardFront, groundOf, textOfCard} from './CardFront';

const Face = memo(
  ({cardItem}: {cardItem: CardItem}) => (
    <FaceBox radius={CARD_RADIUS} text={textOfCard(cardItem)}>
      <CardFront
        cardItem={cardItem}
        watermark={bankOf(cardItem).logo}
        nameLine={<NameText>{joinNames(cardItem)}</NameText>}
      />
    </FaceBox>
  ),
  showsTheSame,
);
Face.displayName = 'CardFace';

type CardSliderItemProps = {cardItem: CardItem} & FooterProps;

/** A card to pay from. The bar under it is always up to date; the face is drawn again only when its content changes. */
export const CardSliderItem = ({
  cardItem,
  itemFooterView,
  itemFooterButton,
  onItemFooterButtonPress,
}: CardSliderItemProps) => (
  <View>
    <Face cardItem={cardItem} />
    {ViewUtils.getCardAndDepositBottomToolbar(
      groundOf(cardItem),
      itemFooterView,
      itemFooterButton,
      onItemFooterButtonPress,
    )}
  </View>
);
