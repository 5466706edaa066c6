import {showModal} from '../../core/overlays/show';
import type {CardItem} from '../../domain/accounts/CardItem';
import {i18n} from '../../i18n/i18n';
import {AddCard} from './AddCard';

/** The sheet in which a card is added; it closes when the card is saved. */
export const AddCardModal = {
  show: (onSaveNewCard: (card: CardItem) => void): void =>
    showModal({
      bottomSheet: true,
      title: i18n('paymentScreen.addCard'),
      innerView: sheet => (
        <AddCard
          sheet={sheet}
          onSaveNewCard={card => {
            sheet.close();
            onSaveNewCard(card);
          }}
        />
      ),
    }),
};
