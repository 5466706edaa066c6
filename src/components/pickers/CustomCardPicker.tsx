import {cardSources, loadCards} from '../../domain/accounts/allCards';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {formatCardNumber} from '../../util/cards';
import type {TextRules} from '../inputs/formField/rules';
import {BalanceLine} from './BalanceLine';
import {accepts} from './objectPicker/definitions';
import type {ObjectKind} from './objectPicker/ObjectKind';
import {ObjectPicker, type ObjectPickerProps} from './objectPicker/ObjectPicker';
import {ObjectRow} from './objectPicker/ObjectRow';

/** A shorter number is no card, also when the form sets no limit. */
const LENGTH = 16;

/** One of the customer's own, or the number and name of somebody else's. */
type CardRow = Pick<CardItem, 'pan'> & Partial<CardItem>;

interface CustomCardPickerProps extends ObjectPickerProps, TextRules {
  placeholder?: string;
  /** Called without a number when the field was cleared. */
  onCardNumberSelected?: (card: Partial<CardRow>) => void;
}

/** The number of a card, as a form of the server asks for it. */
export class CustomCardPicker extends ObjectPicker<CardRow, CustomCardPickerProps> {
  getValue = () => this.answer;

  /** Unless the form sets a length, whether the number is complete counts only once the customer confirms. */
  protected override mayStand(text: string, before: string): boolean {
    return super.mayStand(text, before, this.props);
  }

  protected getKind(): ObjectKind<CardRow> {
    const {title = i18n('transfer.card'), placeholder, onCardNumberSelected} = this.props;
    return {
      title,
      field: {placeholder: placeholder || title, type: 'card', keyboardType: 'number-pad', clearButton: true},
      rules: {...this.props, minLength: this.props.minLength || LENGTH},
      buttonIcon: Icons.bpms.card,
      loadOwn: () => this.loadAccepted(),
      hasBalances: true,
      contacts: {
        wantedBy: 'CONTACT_CARD',
        kinds: ['CARD'],
        toRow: ({value, title: name, fullName}) => ({pan: value, nickname: name || fullName.trim()}),
      },
      numberOf: ({pan}) => pan,
      format: formatCardNumber,
      searched: ({pan, nickname}) => [pan, nickname],
      renderRow: ({pan, nickname, cif, balance, balanceCurrency}) => (
        <ObjectRow
          icon={Icons.bpms.card}
          iconColor={Colors.bpms.cardIcon}
          number={formatCardNumber(pan)}
          name={nickname || i18n('transfer.myCard')}
          logo={CardUtils.getBaseInfo(pan)?.logo}
        >
          {CardUtils.cardItemHasCif({cif}) && (
            <BalanceLine balance={balance} balanceCurrency={balanceCurrency} />
          )}
        </ObjectRow>
      ),
      onChosen: (card = {} as CardRow) => onCardNumberSelected?.(card),
    };
  }

  private async loadAccepted(): Promise<CardItem[]> {
    const {CARD_TYPE, CARD_STATUS} = this.props.definitionValues ?? {};
    const {data} = await loadCards(cardSources.USER);
    return data.filter(({type, status}) => accepts(CARD_TYPE, type) && accepts(CARD_STATUS, status));
  }
}
