/** @jest-environment node */
import {connect, logIn, Services} from '../testing/connect';
import {CardUtils} from '../../src/domain/accounts/CardUtils';
import {DepositUtils} from '../../src/domain/accounts/DepositUtils';
import type {StatementRequest} from '../../src/server/services/statements';
import {DEMO_CARDS} from '../data/customers/DemoCustomer';

const enter = async (username: string) => {
  const bank = await connect();
  await logIn(username);
  return bank;
};

const loadDeposits = () => new Promise(resolve => DepositUtils.getFullDepositList(resolve, resolve));
const loadCards = () => new Promise(resolve => CardUtils.getUserCardsAndSavedCards(resolve));

const statement = async (request: StatementRequest) => (await Services.getTransactionsList(request)).data;

test('the app reads a customer’s deposits and cards', async () => {
  await enter('sara');
  await loadDeposits();
  await loadCards();
  const {data: deposits} = DepositUtils.getDepositsFromCache();
  expect(new Set(deposits.map(({currency}) => currency))).toEqual(new Set(['IRR', 'EUR']));
  const {data: cards, error} = CardUtils.getAfterLoginCardsFromCache();
  expect(error).toEqual({});
  expect(cards.filter(CardUtils.cardItemHasCif).every(({balance}) => typeof balance === 'number')).toBe(true);
  expect(cards.some(card => !CardUtils.cardItemHasCif(card))).toBe(true);
});

test('a new customer has nothing, which is no failure', async () => {
  await enter('arash');
  await loadDeposits();
  await loadCards();
  expect(DepositUtils.getDepositsFromCache()).toMatchObject({data: [], error: undefined, initialized: true});
  expect(CardUtils.getAfterLoginCardsFromCache()).toMatchObject({data: [], error: {}, initialized: true});
});

describe('a statement', () => {
  const setUp = async () => {
    const bank = await enter('sara');
    return {bank, depositNumber: bank.customers.find('sara')!.deposits[1]!.number};
  };

  test('comes in pages that leave nothing out, the newest first', async () => {
    const {bank, depositNumber} = await setUp();
    const ids: unknown[] = [];
    for (let hasMore = true, offset = 0; hasMore; offset += 20) {
      const {billStatements = [], hasMoreItem} = await statement({depositNumber, offset});
      ids.push(...billStatements.map(({id}) => id));
      hasMore = hasMoreItem;
    }
    expect(ids).toEqual(
      bank.ledger
        .get(depositNumber)
        .movements.map(({id}) => id)
        .reverse(),
    );
  });

  test('is narrowed down', async () => {
    const {depositNumber} = await setUp();
    const toDate = Date.now() - 100 * 86_400_000;
    const request = {
      depositNumber,
      offset: 0,
      fromDate: toDate - 400 * 86_400_000,
      toDate,
      order: 'ASC',
    } as const;
    const {billStatements = []} = await statement({
      ...request,
      fromAmount: '50000000',
      description: 'SAVINGS',
    });
    const [dates, amounts] = [
      billStatements.map(({date}) => Number(date)),
      billStatements.map(({amount}) => amount),
    ];
    expect(dates.length).toBeGreaterThan(0);
    expect(dates).toEqual([...dates].sort());
    expect(dates.filter(date => date < request.fromDate || date > toDate)).toEqual([]);
    expect(amounts.filter(amount => Number(amount) < 50_000_000)).toEqual([]);
    const none = await statement({...request, filterTransactionAction: 'DEBIT'});
    expect(none).toMatchObject({billStatements: [], hasMoreItem: false});
  });

  test('keeps the customer’s notes and becomes a file', async () => {
    const {depositNumber} = await setUp();
    const {billStatements: [entry] = []} = await statement({depositNumber, offset: 0});
    await Services.setTransactionNote({depositNumber, id: entry!.id, note: 'for the trip'});
    expect((await statement({depositNumber, offset: 0})).billStatements?.[0]?.note).toBe('for the trip');
    const {data} = await Services.generateTransactionsPDF({depositNumber, offset: 0});
    expect(Buffer.from(data, 'base64').toString('latin1')).toMatch(/^%PDF-1\.4[^]*%%EOF\n$/);
  });

  test('is nobody else’s business', async () => {
    const {bank} = await setUp();
    const depositNumber = bank.customers.find('bamdad')!.deposits[0]!.number;
    await expect(statement({depositNumber, offset: 0})).rejects.toThrow('InvalidAccountId');
  });
});

test('a card’s secrets open its statement, change its password and block it', async () => {
  const bank = await enter('sara');
  const card = bank.customers.find('sara')!.cards[0]!;
  await loadCards();
  const {expireYear, expireMonth} = CardUtils.getCardItemByPan(card.pan)!;
  const secrets = {pan: card.pan, ...DEMO_CARDS, expirationDate: `${expireYear}${expireMonth}`};
  const transactions = (pin: string) => Services.getTransactionsListByCardInfo({...secrets, pin});

  expect((await transactions(DEMO_CARDS.pin)).data.transactionList).toHaveLength(10);
  await expect(transactions('99999')).rejects.toThrow('authentication_error');
  await Services.changeCardSecondPassword({...secrets, expireDate: secrets.expirationDate, newPin: '99999'});
  await expect(transactions(DEMO_CARDS.pin)).rejects.toThrow('authentication_error');

  const revoked = {pan: card.pan, cvv2: DEMO_CARDS.cvv2, expireYear, expireMonth};
  await expect(Services.revokeCard({...revoked, pin: DEMO_CARDS.pin})).rejects.toThrow('validation_error');
  expect(card.status).toBe('OK');
  await Services.revokeCard({...revoked, pin: '99999'});
  expect(card.status).toBe('HOT');
});

test('a saved card is renamed, and gone once it is removed', async () => {
  await enter('bamdad');
  await loadCards();
  const pan = '6037991234567890';
  const card = await new Promise<Parameters<typeof CardUtils.updateCardNickname>[0]>((resolve, reject) => {
    void CardUtils.saveNewCard(pan, 'Ali Amini', resolve, reject);
  });
  await CardUtils.updateCardNickname(card, 'Ali');
  const listed = async () => (await Services.cardFavoriteList({pans: []})).data;
  expect(await listed()).toMatchObject([{pan, nickName: 'Ali', ownerName: 'Ali Amini'}]);
  await Services.removeCardFavorite({id: card.id});
  expect(await listed()).toEqual([]);
});
