import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {askToLeave} from '../../core/askToLeave';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import type {BpmsStepResult, BpmsTask} from '../../server/services/bpmsForms';
import type {MenuItem} from '../../server/services/configuration';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {generateErrorText, loadStartForm} from './process';
import {endOf, nextTaskOf, readForm, type StepForm} from './stepForm';
import {StepView, type Leaving} from './StepView';
import {begin, goBack, goOn, lacksFiles, type Trail} from './papers';
import {type Unread} from '../../server/ServerAnswer';

interface BpmsScreenProps {
  /** False for the start form, which begins a process. */
  isTask: boolean;
  /** Names the process that begins. */
  menuItem?: Pick<MenuItem, 'flowId'>;
  processStartTaskParameters?: Unread<BpmsTask>;
  /** Identifies a process that was begun before login: each of its requests sends it. */
  referenceNumber?: string;
  /** This step is the bank's answer to the customer cancelling the process. */
  isCancelled?: boolean;
  /** Absent in the first step that the customer opens. */
  trail?: Trail;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BpmsScreen': BpmsScreenProps;
  }
}

interface StepProps {
  start: Loadable<StepForm>;
  draw: (form: StepForm) => ReactNode;
  onRetry: () => void;
  onLeave: () => void;
}

const Step = ({start, draw, onRetry, onLeave}: StepProps) => {
  const {data, error, loading} = useObservable(start);
  if (data && !loading && error === undefined) return draw(data);
  return (
    <ScreenView hasMargin={false} navigationIcon={Icons.home} onNavigationPress={onLeave}>
      <View style={styles.middle}>
        <Loader loading={loading} />
        {error !== undefined && (
          <ErrorMessage
            message={generateErrorText(error)}
            textColor={Colors.failedTextColor}
            onTrayAgainPress={onRetry}
          />
        )}
      </View>
    </ScreenView>
  );
};

/** A process of the bank, step by step: each step is a screen of its own upon the one before. */
export class BpmsScreen extends BaseScreen<BpmsScreenProps> {
  private readonly start = new Loadable<StepForm>();
  /** The start form was sent and has begun a process: load a new one when the customer comes back to this screen. */
  private isSent = false;
  /** The customer has entered something in the form that is in view. */
  private isBegun = false;
  private readonly usualBackPress = this.onBackPress;

  constructor(props: BpmsScreenProps & ScreenProps) {
    super(props);
    const {processStartTaskParameters: task} = props;
    if (task) this.start.change({data: readForm(task)});
  }

  override onShow() {
    const {data, loading} = this.start.state;
    if (!loading && (!data || this.isSent)) this.load();
  }

  override render() {
    return <Step start={this.start} draw={this.renderStep} onRetry={this.load} onLeave={this.leave} />;
  }

  private readonly load = () => {
    this.isSent = false;
    this.isBegun = false;
    const {flowId = ''} = this.props.menuItem ?? {};
    void this.start.load(async () => readForm(await loadStartForm(flowId)));
  };

  private readonly leave = () => this.navigationPop(true);

  private readonly renderStep = (form: StepForm) => {
    const {isTask, title, referenceNumber, isCancelled, trail} = this.props;
    return (
      <StepView
        key={form.task.referenceNumber}
        form={form}
        papers={trail?.here.papers}
        lacksFiles={trail && lacksFiles(form, trail)}
        title={title}
        isTask={isTask}
        isCancelled={isCancelled}
        referenceNumber={form.task.referenceNumber ?? referenceNumber}
        onStep={(result, leaving) => this.continueProcess(form, result, leaving)}
        onEntry={this.noteEntry}
        onWayBack={this.followWayBack}
        askBeforeLeaving={this.askBeforeLeaving}
        onLeave={this.leave}
      />
    );
  };

  private readonly followWayBack = (goBack = this.usualBackPress) => {
    this.onBackPress = () => this.askBeforeLeaving(goBack);
  };

  private readonly noteEntry = () => {
    this.isBegun = true;
  };

  private readonly askBeforeLeaving = (leave: () => void) => {
    if (this.isBegun) askToLeave(leave);
    else leave();
  };

  private continueProcess(
    form: StepForm,
    result: Unread<BpmsStepResult>,
    {papers = {}, isBack, isCancelled = false}: Leaving,
  ) {
    const task = nextTaskOf(result) ?? endOf(result, isCancelled);
    this.isSent = !this.props.isTask;
    const next = readForm(task);
    const {title, processDefinition} = next.task;
    const {trail = begin(form), referenceNumber} = this.props;
    this.navigateTo('kolva-mobileApp.BpmsScreen', {
      title: title ?? processDefinition?.title ?? this.props.title ?? ' ',
      popGesture: false,
      // The bank takes each step only once: "back" must not lead to one that is done. A start form begins anew.
      isLastScreen: next.isOver || this.props.isTask,
      passProps: {
        isTask: true,
        isCancelled,
        processStartTaskParameters: task,
        referenceNumber: form.task.referenceNumber ?? referenceNumber,
        trail: isBack ? goBack(trail, papers, next) : goOn(trail, papers, next),
      },
    });
  }
}

const styles = StyleSheet.create({middle: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
