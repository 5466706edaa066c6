/*
 * Shows the people of a request in one box for each role, chained by arrows. The users are sorted
 * once, before they are dealt out to the roles; `filter` keeps their order, so the sorting holds
 * inside each box. The order of the boxes comes from `GROUPS`, and a user appears only if their
 * role is listed there.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {KartablDetail, KartablUser} from '../../server/services/kartabl';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {GroupBox} from './GroupBox';
import {inOrder} from './inOrder';

/** In the order in which a request passes through their hands. */
const GROUPS = [
  ['CREATOR', 'creator'],
  ['APPROVER', 'approver'],
  ['EXECUTOR', 'executer'],
  ['STAKE_HOLDER', 'stackHolder'],
] as const;

/**
 * Stands in for an action without a date and for an empty note, so that the line stays in place.
 */
const NOTHING = '---';

const UserRow = ({user, serviceName}: {user: KartablUser} & Pick<KartablDetail, 'serviceName'>) => {
  const {name, role, lastAction, lastActionDate, lastActionNote} = user;
  // Joins the action and the service into one phrase. It is built for every user but shown only if
  // there is a `lastActionDate`.
  const action = `${textOfCode('kartabl.userActions', lastAction)} ${textOfCode('kartabl.serviceNames', serviceName)}`;
  return (
    <View style={styles.user}>
      <View style={styles.name}>
        <Icon
          icon={Icons.kartabl.userActions[lastAction]}
          size={25}
          color={Colors.kartabl.userActions[lastAction]}
        />
        <CustomText fontWeight="bold" style={styles.nameText}>
          {name}
        </CustomText>
      </View>
      <LabelledLine label={i18n('kartabl.lastActionDate')}>{lastActionDate ? action : NOTHING}</LabelledLine>
      {role !== 'CREATOR' && (
        <LabelledLine label={i18n('kartabl.lastActionNote')}>{lastActionNote || NOTHING}</LabelledLine>
      )}
    </View>
  );
};

/** The people whom a request concerns, and what they have done about it. */
export const UserGroups = ({detail: {kartablUsers, serviceName}}: {detail: KartablDetail}) => {
  // Users who have acted come first.
  const users = inOrder(kartablUsers ?? [], ({lastActionDate}) => lastActionDate);
  // Empty groups go before the arrows are drawn: with a creator and two executors but no approver,
  // two boxes remain and the arrow leads straight from the first to the second.
  const groups = GROUPS.map(([role, title]) => ({
    title,
    users: users.filter(user => user.role === role),
  })).filter(group => group.users.length > 0);
  // The comparison is by identity, with the last object of the same array, so the last box has no
  // arrow, and neither has a single one.
  return groups.map(group => (
    <GroupBox
      key={group.title}
      title={i18n(`kartabl.userTypes.${group.title}`)}
      backgroundColor={CustomerColors.primary}
      arrowDown={group !== groups.at(-1)}
    >
      {group.users.map((user, place) => (
        <UserRow key={place} user={user} serviceName={serviceName} />
      ))}
    </GroupBox>
  ));
};

/**
 * `flexShrink` keeps a long name within the row, beside its icon.
 */
const styles = StyleSheet.create({
  user: {paddingVertical: Spacing.tight},
  name: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  nameText: {...Typography.text, flexShrink: 1, color: Colors.textDark},
});
