/*
 * Shows the tasks that wait for the customer, filters them by the search text and opens the chosen
 * one. A press on a card asks the server for the parameters of that task, and only a successful
 * answer goes to `onOpen` together with the row it came from. Meanwhile the loader covers the
 * list. The callbacks for the rows are memoised, so that a render for the loader alone hands the
 * list the same functions.
 */
import {useCallback, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {DateAndTime} from '../../components/basics/DateAndTime';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {ListCard} from '../../components/lists/ListCard';
import {ListSearch} from '../../components/lists/ListSearch';
import {PageList} from '../../components/lists/PageList';
import type {Pages} from '../../core/Pages';
import {useInquiry} from '../../core/useInquiry';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {BpmsUserTask} from '../../server/services/bpms';
import type {BpmsTask} from '../../server/services/bpmsForms';
import {Colors} from '../../theme/Colors';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {type Unread} from '../../server/ServerAnswer';
import {searchFor} from '../../util/search';
import {generateErrorText} from './process';

interface TaskListProps {
  pages: Pages<BpmsUserTask>;
  /**
   * Gets both the row from the list and the form that was fetched for it.
   */
  onOpen: (waiting: BpmsUserTask, task: Unread<BpmsTask>) => void;
}

const TaskCard = ({task, onPress}: {task: BpmsUserTask; onPress: () => void}) => {
  const {title, processDefinition, creationDate} = task;
  return (
    <ListCard onPress={onPress}>
      <CustomText number fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
      <CustomText number style={styles.line}>
        {processDefinition?.title}
      </CustomText>
      <View style={styles.foot}>
        <DateAndTime date={creationDate} iconSize={15} />
        <CustomText number style={styles.line}>
          {`${i18n('bpms.referenceNumberTitle')}: ${processDefinition?.referenceNumber ?? '-'}`}
        </CustomText>
      </View>
    </ListCard>
  );
};

export const TaskList = ({pages, onOpen}: TaskListProps) => {
  const [searched, search] = useState<string>();
  // Depends on the search text alone, so the list gets a new filter only when that text changes. A
  // task is matched by its own title and by that of its process.
  const isFound = useMemo(() => {
    const isWanted = searchFor(searched);
    return ({title, processDefinition}: BpmsUserTask) => isWanted(title, processDefinition.title);
  }, [searched]);
  const {isAsking, ask} = useInquiry();
  // The row has no form yet, so it is fetched by the row's id. That id is then put over whatever
  // the answer holds, so that the opened task is known by the same id as its row.
  const open = useCallback(
    (waiting: BpmsUserTask) =>
      ask(
        async () => (await Services.processTaskParametersAfterLogin(waiting.id)).data,
        task => onOpen(waiting, {...task, id: waiting.id}),
        generateErrorText,
      ),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- every `ask` is the same
    [onOpen],
  );
  // Stays the same function as long as `onOpen` does: a caller that passes a new `onOpen` at each
  // render gives up this saving.
  const renderRow = useCallback(
    (task: BpmsUserTask) => <TaskCard task={task} onPress={() => void open(task)} />,
    [open],
  );
  // The text for an empty list depends on the search: with "abc" it says that nothing matches,
  // while no search or an emptied one, which is '', gives the text for an empty inbox.
  return (
    <ScreenView
      title={i18n('bpms.inboxScreenTitle')}
      hasMargin={false}
      paddingHorizontal={0}
      contentBackgroundColor={Colors.grayBackGround}
    >
      <ListSearch onSearch={search} />
      <PageList
        pages={pages}
        renderRow={renderRow}
        isFound={isFound}
        emptyText={i18n(searched ? 'messages.noItemToShow' : 'bpms.emptyUserTaskList')}
        emptyImage={Images.emptyLists.kartableListEmpty}
      />
      <ScreenLoader loading={isAsking} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  title: {...Typography.choice, color: Colors.textDark},
  line: {...Typography.row, color: Colors.textDark2},
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.cards,
    marginTop: Spacing.tight,
  },
});
