/*
 * Draws a card that can turn over, change its nickname and fade out of the list. The refs of the
 * base class are attached here, to the `TurningFace` and to the `NicknameLine` on its front, and
 * the base's methods work through them. The back is built from the record and the separate `iban`.
 */
import {Animated, View} from 'react-native';
import {writeExpiry} from '../../../../domain/accounts/cardExpiry';
import type {CardItem} from '../../../../domain/accounts/CardItem';
import {CardUtils} from '../../../../domain/accounts/CardUtils';
import {i18n} from '../../../../i18n/i18n';
import {glide} from '../../../basics/motion';
import {CopyButton} from '../CopyButton';
import {MoreHint} from '../MoreHint';
import {NicknameLine} from '../NicknameLine';
import {RotatableItem} from '../RotatableItem';
import {SliderStyles} from '../SliderStyles';
import {TurningFace} from '../TurningFace';
import {NOTHING, ViewUtils} from '../ViewUtils';
import {bankOf, CARD_RADIUS, CardFront, textOfCard} from './CardFront';

interface RotatableCardSliderItemProps {
  cardItem: CardItem;
  /** The IBAN of the deposit that the card draws on, if it is known. */
  iban?: string;
  /**
   * The base class ignores functions when it compares props, so a new handler alone doesn't redraw
   * the card and the earlier one stays in use. A handler shouldn't depend on values captured in
   * one particular render.
   */
  onCopyPanPress: () => unknown;
  onCopyIbanPress: () => unknown;
  onCopyDepositPress: () => unknown;
}

const row = ViewUtils.getCardAndDepositBackData;

/** A card to look after. The customer's own cards turn over. */
export class RotatableCardSliderItem extends RotatableItem<RotatableCardSliderItemProps> {
  /**
   * Runs from 0, in place, to 1, gone. It is separate from the turn of the face, so neither
   * movement disturbs the other.
   */
  private readonly leaving = new Animated.Value(0);

  /** The card then stays invisible: remove it from the list in `onGone`. */
  fadeOutCard = (onGone?: () => void) => glide(this.leaving, 1, 500).start(() => onGone?.());

  override render() {
    const {cardItem, onCopyPanPress} = this.props;
    // Decides both the hint and the back, so the hint appears only on a card that can turn.
    const isOwn = CardUtils.cardItemHasCif(cardItem);
    // Ties a style to `leaving`: at 0.5 the card is half transparent, 100 lower and scaled to
    // 0.85.
    const follow = (start: number, end: number) =>
      this.leaving.interpolate({inputRange: [0, 1], outputRange: [start, end]});
    return (
      <Animated.View
        style={{opacity: follow(1, 0), transform: [{translateY: follow(0, 200)}, {scale: follow(1, 0.7)}]}}
      >
        <TurningFace
          ref={this.face}
          radius={CARD_RADIUS}
          text={textOfCard(cardItem)}
          front={
            <CardFront
              cardItem={cardItem}
              watermark={bankOf(cardItem).logoBig}
              nameLine={
                <NicknameLine ref={this.names} ownerName={cardItem.ownerName} nickname={cardItem.nickname} />
              }
              copyButton={
                cardItem.pan && <CopyButton label={i18n('transfer.card')} onPress={onCopyPanPress} />
              }
              hint={isOwn && <MoreHint />}
            />
          }
          back={isOwn && this.renderBack()}
        />
      </Animated.View>
    );
  }

  /**
   * A missing IBAN or deposit number shows `NOTHING` and passes no handler, so there is no button
   * that would copy the dashes.
   */
  private renderBack() {
    const {cardItem, iban, onCopyIbanPress, onCopyDepositPress} = this.props;
    // The count is tested with `??`, unlike the other values, so a count of 0 is shown as '0' and
    // only a missing one as `NOTHING`.
    const {depositNumber, revivalExpireYear, revivalExpireMonth, revivalExpireDateCount} = cardItem;
    return (
      <View style={SliderStyles.back}>
        {row(i18n('accountInfoScreen.iban'), iban || NOTHING, iban ? onCopyIbanPress : undefined)}
        {row(
          i18n('accountInfoScreen.deposit'),
          depositNumber || NOTHING,
          depositNumber ? onCopyDepositPress : undefined,
        )}
        {row(
          i18n('accountInfoScreen.revivalExpireDate'),
          writeExpiry(revivalExpireYear, revivalExpireMonth) || NOTHING,
        )}
        {row(i18n('accountInfoScreen.revivalExpireDateCount'), String(revivalExpireDateCount ?? NOTHING))}
      </View>
    );
  }
}
