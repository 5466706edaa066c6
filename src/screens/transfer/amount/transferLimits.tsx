/*
 * Loads the bank's limits per kind of transfer and shows them in a modal. loadTransferLimits asks
 * for the permitted kinds and reads the answer into a map by service name, which the caller hands
 * to showTransferLimits. Limits then turns each entry into labelled rows, leaving out kinds
 * without a title or without a single limit above or below zero.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {showModal} from '../../../core/overlays/show';
import {Permissions, type Permission} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {TransferInformation, TransferServiceName} from '../../../server/services/transferInformation';
import type {Amount} from '../../../server/values';
import {Constants} from '../../../theme/Constants';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {currency, mapOf, number, record} from '../../../util/readers';
import {requireAnswer} from '../../../server/errors';

/**
 * Ties each service name to the permission it needs. A kind that isn't listed here is not asked
 * for by default.
 */
const ASKED: readonly [TransferServiceName, Permission][] = [
  ['DEPOSIT_TO_DEPOSIT', Permissions.DEPOSIT_TO_DEPOSIT_TRANSFER],
  ['DEPOSIT_TO_CARD', Permissions.DEPOSIT_TO_CARD_TRANSFER],
  ['ACH', Permissions.ACH_TRANSFER],
  ['RTGS', Permissions.RTGS_TRANSFER],
  ['POL', Permissions.POL_TRANSFER],
];

/**
 * The amount is undefined if the answer doesn't contain that limit; the row is dropped only when
 * drawn.
 */
type Limit = readonly [label: string, amount: Amount | undefined];

/**
 * Gives eight rows in a fixed order: the two minima, three maxima for own accounts and three for
 * others.
 */
const limitsOf = ({minTransferAmount, minSignatureAmount, toOwn, toOther}: TransferInformation): Limit[] => {
  const text = (name: 'maxDailyAmount' | 'maxMonthlyAmount' | 'maxTransferAmount') =>
    i18n(`transfer.transfersInfo.${name}`);
  // The second parameter is derived from the first, so callers pass only `to`. If the whole group
  // is absent, its three rows still arise, with undefined amounts.
  const maxima = (to: 'toOwn' | 'toOther', limits = to === 'toOwn' ? toOwn : toOther): Limit[] =>
    (['maxDailyAmount', 'maxMonthlyAmount', 'maxTransferAmount'] as const).map(name => [
      `${text(name)} ${i18n(`transfer.transfersInfo.${to}`)}`,
      limits?.[name],
    ]);
  return [
    [i18n('transfer.transfersInfo.minTransferAmount'), minTransferAmount],
    [i18n('transfer.transfersInfo.minSignatureAmount'), minSignatureAmount],
    ...maxima('toOwn'),
    ...maxima('toOther'),
  ];
};

const limits = record<NonNullable<TransferInformation['toOwn']>>(
  {},
  {maxDailyAmount: number, maxMonthlyAmount: number, maxTransferAmount: number},
);
/**
 * `currency` and `number` are readers here, not values. The map's keys are the names under which
 * Limits looks up the titles.
 */
const readInformations = mapOf(
  record<TransferInformation>(
    {},
    {currency, minTransferAmount: number, minSignatureAmount: number, toOwn: limits, toOther: limits},
  ),
);

/**
 * False for zero as well as for undefined, since Number(undefined) is NaN. This test decides
 * whether a kind appears at all, isKnown which of its rows do. With a minimum of 0 and a daily
 * maximum of 500 both rows are shown; with nothing but zeros the kind is left out.
 */
const isSet = ([, amount]: Limit): boolean => Boolean(Number(amount));
const isKnown = ([, amount]: Limit): boolean => amount !== undefined;

type Informations = Record<string, TransferInformation>;

const Limits = ({informations}: {informations: Informations}) => {
  const kinds = Object.entries(informations).map(([name, information]) => ({
    name,
    title: textOfCode('transfer.transferTypes', name, ''),
    currency: information.currency,
    limits: limitsOf(information),
  }));
  // Without its name nobody knows what a limit is for.
  const told = kinds.filter(({title, limits}) => title && limits.some(isSet));
  // Stands in when the bank answered but every kind was dropped above.
  if (kinds.length > 0 && told.length === 0)
    return <CustomText style={Typography.text}>{i18n('transfer.transfersInfo.emptyText')}</CustomText>;
  return told.map(({name, title, currency, limits}) => (
    <View key={name} style={styles.kind}>
      <CustomText fontWeight="bold" style={Typography.text}>
        {`${title}: `}
      </CustomText>
      {limits.filter(isKnown).map(([label, amount]) => (
        <CustomText key={label} style={Typography.row}>
          {`• ${label}: ${formatAmountWithCurrency(amount, currency)}`}
        </CustomText>
      ))}
    </View>
  ));
};

/**
 * Each permission is checked by itself, so lacking one kind doesn't hide the others. As a default
 * argument this runs anew with each load.
 */
const permittedTypes = (): TransferServiceName[] =>
  ASKED.filter(([, permission]) => PermissionUtils.userHasPermissions([permission])).map(([name]) => name);

/** Loads the bank's limits for these kinds of transfer; by default for all that the customer may use. */
export const loadTransferLimits = async (transferTypes = permittedTypes()): Promise<Informations> =>
  requireAnswer(readInformations((await Services.transferInformation({serviceNames: transferTypes})).data));

export const showTransferLimits = (informations: Informations): void =>
  showModal({
    title: i18n('transfer.transfersInfo.title'),
    closeOnBackdropClick: false,
    maxHeight: Constants.screenHeight / 2,
    innerView: () => <Limits informations={informations} />,
  });

const styles = StyleSheet.create({kind: {marginBottom: Spacing.edge}});
