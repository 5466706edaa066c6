/*
 * Lists the waiting tasks and opens the chosen one as a step of its process. Pages holds the rows
 * and TaskList draws them; a pressed row comes back to the screen together with its task, which is
 * handed to BpmsScreen.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import type {BpmsUserTask} from '../../server/services/bpms';
import type {BpmsTask} from '../../server/services/bpmsForms';
import {TaskList} from './TaskList';
import {loadUserTasks} from '../../domain/processes/userTasks';
import {type Unread} from '../../server/ServerAnswer';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.InboxScreen': undefined;
  }
}

/** The steps of the bank's processes that wait for the customer, the newest first. */
export class InboxScreen extends BaseScreen {
  private readonly pages = new Pages<BpmsUserTask>({
    query: {},
    // All tasks come in one request, so the total equals the rows loaded.
    load: async () => {
      const rows = (await loadUserTasks()).reverse();
      return {rows, total: rows.length};
    },
    keyOf: ({id}) => id,
  });

  override onShow() {
    // Runs at each showing, as a task may have been completed since the last one.
    this.pages.refresh();
  }

  override render() {
    return <TaskList pages={this.pages} onOpen={this.open} />;
  }

  /**
   * The name of the process goes before that of the task; a blank stands in when both are missing.
   */
  private readonly open = ({title, processDefinition}: BpmsUserTask, task: Unread<BpmsTask>) => {
    this.navigateTo('kolva-mobileApp.BpmsScreen', {
      title: processDefinition.title ?? title ?? ' ',
      isLastScreen: true,
      passProps: {isTask: true, processStartTaskParameters: task},
    });
  };
}
