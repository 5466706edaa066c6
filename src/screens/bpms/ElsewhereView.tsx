/*
 * Chooses one of four texts from the task's status and its list of channels. The status is looked
 * at first, then the number of channels: none, one or several. It keeps no state and offers no
 * action.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {bankHeading} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import type {BpmsTask} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

const {NOT_EXIST} = BPMS.TASK_EXISTENCE_STATUS;

/** Tells the customer where to continue a process that can't be continued in this app. */
export const ElsewhereView = ({task}: {task: BpmsTask}) => {
  // Comes before the channels are read, so a task with this status shows this text even if
  // channels are listed.
  if (task.existenceStatus === NOT_EXIST)
    return <CustomText style={styles.text}>{i18n('bpms.TaskExistenceStatus.NOT_EXIST')}</CustomText>;
  // Missing channel information is treated like an empty list.
  const channels = task.relatedChannelInfo?.channels ?? [];
  const [channel] = channels;
  // From here on there is at least one channel, so the sentence below can use its title.
  if (!channel)
    return (
      <CustomText style={styles.text}>
        {i18n('bpms.TaskExistenceStatus.EXIST_NOT_RELATED_TO_CHANNEL')}
      </CustomText>
    );
  // A single channel fits into a sentence: introduction, title, then the bank's name put in place
  // of %BANK_NAME%.
  if (channels.length === 1) {
    const ofBank = i18n('bpms.channelInfoBankName').replaceAll('%BANK_NAME%', bankHeading());
    return (
      <CustomText style={styles.text}>
        {`${i18n('bpms.channelInfo')} `}
        <CustomText style={styles.channel}>{channel.title}</CustomText>
        {` ${ofBank}`}
      </CustomText>
    );
  }
  // Two or more become a list with dots. The title is the key of its row, so titles have to differ
  // within a task.
  return (
    <View>
      <CustomText style={styles.text}>{i18n('bpms.channelsInfo')}</CustomText>
      {channels.map(({title}) => (
        <View key={title} style={styles.row}>
          <View style={styles.dot} />
          <CustomText style={styles.channel}>{title}</CustomText>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  text: {...Typography.text, textAlign: 'center', color: Colors.textDark},
  channel: {...Typography.choice, flexShrink: 1, color: Colors.textDark},
  row: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, marginTop: Spacing.cards},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.textDark2},
});
