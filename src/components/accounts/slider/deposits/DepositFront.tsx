/*
 * Draws the front of a deposit and puts its content into one sentence. The number, the name line
 * and the copy button stand at the top, the title and the balance in rows below, and the hint and
 * the group at the bottom. The caller supplies the name line, the copy button and the hint, so
 * this code keeps no state.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {BanksInfo} from '../../../../domain/accounts/BanksInfo';
import type {DepositItem} from '../../../../domain/accounts/DepositItem';
import {DepositUtils} from '../../../../domain/accounts/DepositUtils';
import {i18n, textOfCode} from '../../../../i18n/i18n';
import {Colors} from '../../../../theme/Colors';
import {Constants} from '../../../../theme/Constants';
import {Typography} from '../../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../../util/amounts';
import {isSmallScreen} from '../../../../util/ResponsiveUtils';
import {Badge} from '../../../basics/Badge';
import {CustomText} from '../../../basics/CustomText';
import {AmountValue} from '../AmountValue';
import {partOfText} from '../FaceBox';
import {FaceRow} from '../FaceRow';
import {isNarrow, lines} from '../SliderStyles';

export const DEPOSIT_RADIUS = 5;

/** What stands on the front, in one sentence. */
export const textOfDeposit = ({title, nickname, depositNumber, ...deposit}: DepositItem): string => {
  const balance = formatAmountWithCurrency(deposit.balance, deposit.balanceCurrency);
  // Empty parts are filtered out: without a nickname, the title is followed directly by the
  // number. The balance part has its label in it, so it stays in the sentence.
  return [
    title,
    nickname,
    depositNumber,
    `${i18n('accountInfoScreen.withdrawableBalance')}: ${balance}`,
    textOfCode('depositGroupTypes', deposit.groupType, ''),
  ]
    .filter(Boolean)
    .join(', ');
};

interface DepositFrontProps {
  depositItem: DepositItem;
  nameLine: ReactNode;
  copyButton?: ReactNode;
  hint?: ReactNode;
}

/**
 * Takes the whole record as props but uses two fields. A group without a name gets no badge, and
 * one without a colour gets the dark text colour.
 */
const GroupBadge = ({groupType, color}: DepositItem) => {
  const name = textOfCode('depositGroupTypes', groupType, '');
  return name !== '' && <Badge text={name} color={color || Colors.textDark2} />;
};

export const DepositFront = ({depositItem, nameLine, copyButton, hint}: DepositFrontProps) => {
  // The bank is looked up without the deposit, so the watermark is the same for each of them,
  // whereas a card's bank follows from its number.
  const {logoBig} = DepositUtils.getBankInfo() ?? BanksInfo.getInfo('DEFAULT');
  // The empty default lets the length be read when there is no title; the title row is then left
  // out.
  const {depositNumber, title = '', balance, balanceCurrency} = depositItem;
  // Only a balance below zero gets the failure colour: -1 does, while 0 and a missing balance get
  // the usual one.
  const color = balance !== undefined && balance < 0 ? Colors.failedTextColor : Colors.priceColor;
  const label = i18n('accountInfoScreen.depositTitle');
  // A press on a title that was cut shows the whole of it.
  const isCut = title.length > TITLE_LENGTH;
  // One element serves both cases: a title that fits is given to the row as its value, a cut one
  // as its child. With a limit of 24, a title of 24 characters counts as whole and one of 25 as
  // cut.
  const titleText = (
    <CustomText
      resizable={false}
      numberOfLines={1}
      fontWeight="bold"
      maxLength={TITLE_LENGTH}
      fullTextAlertTitle={label}
      style={styles.title}
    >
      {title}
    </CustomText>
  );
  // The watermark comes first and so lies behind the rest. The hint keeps a `View` around it even
  // when it is absent: as the only child, the badge would otherwise move from the end of the row
  // to its start.
  return (
    <>
      <View style={styles.still}>
        <Image source={logoBig} style={styles.watermark} resizeMode="contain" />
      </View>
      <View style={styles.top}>
        <View style={styles.number}>
          <View {...partOfText} style={styles.quiet}>
            <CustomText resizable={false} fontWeight="bold" style={styles.depositNumber}>
              {Constants.LTR_CHAR + depositNumber}
            </CustomText>
          </View>
          {copyButton}
        </View>
        <View {...partOfText} style={styles.quiet}>
          {nameLine}
        </View>
      </View>
      <View {...partOfText} style={styles.rows}>
        {title !== '' && (
          <FaceRow side="front" label={label} {...(isCut ? {children: titleText} : {value: titleText})} />
        )}
        <FaceRow
          side="front"
          label={i18n('accountInfoScreen.withdrawableBalance')}
          value={<AmountValue side="front" amount={balance} currency={balanceCurrency} color={color} />}
        />
      </View>
      <View {...partOfText} style={styles.bottom}>
        <View>{hint}</View>
        <GroupBadge {...depositItem} />
      </View>
    </>
  );
};

const small = isSmallScreen();
/**
 * A small screen is tested first, so it gets 14 even if it is narrow as well. The constant may
 * stand below the component because it is read only when the component is drawn.
 */
const TITLE_LENGTH = small ? 14 : isNarrow ? 20 : 24;

/**
 * The top has a fixed height and the bottom takes what the rows leave, so a deposit without a
 * title has a taller bottom part and its number stays in place.
 */
const styles = StyleSheet.create({
  still: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  quiet: {pointerEvents: 'none'},
  watermark: {position: 'absolute', bottom: '10%', width: '100%', height: '80%', opacity: 0.06},
  top: {height: small ? 60 : 80, justifyContent: 'center', paddingHorizontal: 15, pointerEvents: 'box-none'},
  number: {flexDirection: 'row', alignItems: 'center', height: 30, pointerEvents: 'box-none'},
  depositNumber: {fontSize: Typography.sliderDepositNumber, color: Colors.textDark},
  rows: {paddingHorizontal: 15, pointerEvents: 'box-none'},
  // A long title is cut before its label is. With an amount it is the other way round.
  title: {flexShrink: 10_000, fontSize: lines.front.fontSize, color: Colors.textDark2},
  bottom: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    pointerEvents: 'none',
  },
});
