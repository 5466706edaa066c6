import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {Services} from '../../server/Services';
import type {BpmsUserTask} from '../../server/services/bpms';
import type {BpmsTask} from '../../server/services/bpmsForms';
import {cleanupSearchText} from '../../util/texts';
import {TaskList} from './TaskList';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.InboxScreen': undefined;
  }
}

const ALL = {length: 1000, offset: 0};

const isFound = ({title, processDefinition}: BpmsUserTask, text: string): boolean =>
  [title, processDefinition?.title].some(part => cleanupSearchText(part)?.includes(text));

/** The steps of the bank's processes that wait for the customer, the newest first. */
export class InboxScreen extends BaseScreen {
  private readonly pages = new Pages<BpmsUserTask, {text?: string}>({
    query: {},
    load: async ({text}) => {
      const {userTasks = []} = (await Services.userTasksAfterLogin(ALL)).data;
      const wanted = cleanupSearchText(text);
      const rows = [...userTasks].reverse().filter(task => !wanted || isFound(task, wanted));
      return {rows, total: rows.length};
    },
    keyOf: ({id}) => id,
  });

  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return <TaskList pages={this.pages} onOpen={this.open} />;
  }

  private readonly open = ({processDefinition}: BpmsUserTask, task: BpmsTask) => {
    this.navigateTo('kolva-mobileApp.BpmsScreen', {
      title: processDefinition?.title ?? ' ',
      isLastScreen: true,
      passProps: {isTask: true, processStartTaskParameters: task},
    });
  };
}
