/*
 * Draws a deposit as a face that doesn't turn, with a footer bar below it. The face is a memo
 * component and the bar is built outside it, so new footer props redraw the bar alone.
 */
import {memo} from 'react';
import {View} from 'react-native';
import type {DepositItem} from '../../../../domain/accounts/DepositItem';
import {CustomerColors} from '../../../../theme/CustomerColors';
import {FaceBox} from '../FaceBox';
import type {FooterProps} from '../footer';
import {NameText} from '../NicknameLine';
import {showsTheSame} from '../RotatableItem';
import {ViewUtils} from '../ViewUtils';
import {DEPOSIT_RADIUS, DepositFront, textOfDeposit} from './DepositFront';

/**
 * showsTheSame replaces the shallow comparison that memo makes by default: when it returns true
 * the old drawing stays, even if depositItem is a new object.
 */
const Face = memo(
  ({depositItem}: {depositItem: DepositItem}) => (
    <FaceBox radius={DEPOSIT_RADIUS} text={textOfDeposit(depositItem)}>
      <DepositFront depositItem={depositItem} nameLine={<NameText>{depositItem.nickname}</NameText>} />
    </FaceBox>
  ),
  showsTheSame,
);
Face.displayName = 'DepositFace';

/**
 * FooterProps stands here without arguments, so the press handler isn't told which deposit it was.
 */
type DepositSliderItemProps = {depositItem: DepositItem} & FooterProps;

/**
 * A deposit to pay from. The bar under it is always up to date; the face is drawn again only when its content changes.
 */
export const DepositSliderItem = ({
  depositItem,
  itemFooterView,
  itemFooterButton,
  onItemFooterButtonPress,
}: DepositSliderItemProps) => (
  <View>
    <Face depositItem={depositItem} />
    {ViewUtils.getCardAndDepositBottomToolbar(
      CustomerColors.primary,
      itemFooterView,
      itemFooterButton,
      onItemFooterButtonPress,
    )}
  </View>
);
