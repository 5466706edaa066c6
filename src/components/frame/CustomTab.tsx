import {
  Component,
  Children,
  createRef,
  isValidElement,
  type Key,
  type ReactElement,
  type ReactNode,
} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '../../theme/Colors';
import {SwitchButton} from '../inputs/SwitchButton';
import {Pager} from './tab/Pager';
import {Touchable} from '../basics/Touchable';

interface CustomTabProps {
  /** The pages. A child's property `title` is its label; one with an empty title is left out. */
  children?: ReactNode;
  /** The page to start on. */
  activeTab?: number;
  /** Runs at each change of the page, whoever caused it. */
  onTabPress?: (index: number) => void;
  showHeader?: boolean;
  showActionView?: boolean;
  /** Drawn at the start of the header. */
  actionButton?: ReactNode;
  onActionButtonClick?: () => unknown;
  tabContainerWidth?: number;
  tabsBorderColor?: string;
  tabsBackgroundColor?: string;
  /** Pages can also be swiped. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface State {
  showHeader: boolean;
  showActionView: boolean;
  /** The page in view. */
  index: number;
  /** The key of the page in view, to find it again when other pages are added or removed. */
  page?: Key | null;
  pages: readonly PageElement[];
  /**
   * The children from which `pages` was made. While they are the same, so is `pages`, and a change of the page draws
   * none again.
   */
  children?: ReactNode;
}

type PageElement = ReactElement<{title?: string}>;

const pagesIn = (children: ReactNode): PageElement[] =>
  Children.toArray(children)
    .filter((child): child is PageElement => isValidElement(child))
    .filter(page => page.props.title !== '');

/** The indexes of the pages with a title: only these are on the switch. */
const titledPages = ({pages}: State): number[] =>
  pages.flatMap((page, index) => (page.props.title ? [index] : []));

const labelOf = (state: State): number => titledPages(state).indexOf(state.index);

/** Pages side by side, with a switch above them. */
export class CustomTab extends Component<CustomTabProps, State> {
  static getDerivedStateFromProps({children}: CustomTabProps, state: State): Partial<State> {
    const pages = children === state.children ? state.pages : pagesIn(children);
    const place = pages.findIndex(({key}) => key === state.page);
    const index = place >= 0 ? place : Math.min(state.index, Math.max(0, pages.length - 1));
    return {children, pages, index, page: pages[index]?.key};
  }

  override state: State = {
    showHeader: this.props.showHeader ?? true,
    showActionView: this.props.showActionView ?? false,
    pages: [],
    index: this.props.activeTab ?? 0,
  };
  private readonly hasActionView = this.state.showActionView;
  private readonly header = createRef<SwitchButton>();

  override componentDidUpdate(_: CustomTabProps, before: State) {
    const label = labelOf(this.state);
    if (label !== labelOf(before)) this.header.current?.select(label);
  }

  goToPage = (index: number) => {
    const page = this.state.pages[index];
    if (!page) return;
    this.props.onTabPress?.(index);
    this.setState({index, page: page.key});
  };

  setTabHeaderVisibility = (visible: boolean) => this.setState({showHeader: visible});

  /** Has an effect only if `showActionView` was set at first. */
  setActionViewVisibility = (visible: boolean) => this.setState({showActionView: visible});

  override render() {
    const {scrollEnabled, style} = this.props;
    const pageSwitch = this.renderSwitch();
    const isHeaderVisible = this.state.showHeader && Boolean(pageSwitch || this.hasActionView);
    return (
      <View style={[styles.fill, style]}>
        <View style={[styles.header, !isHeaderVisible && styles.hidden]}>
          {pageSwitch}
          {this.renderActionView()}
        </View>
        <Pager
          pages={this.state.pages}
          page={this.state.index}
          onSwipe={scrollEnabled ? this.goToPage : undefined}
        />
      </View>
    );
  }

  private renderSwitch() {
    const {tabContainerWidth = 200, tabsBorderColor = Colors.transparent, tabsBackgroundColor} = this.props;
    const {pages} = this.state;
    const titled = titledPages(this.state);
    return (
      titled.length > 1 && (
        <SwitchButton
          ref={this.header}
          buttonTextList={titled.map(index => pages[index]?.props.title ?? '')}
          activeTab={labelOf(this.state)}
          onValueChange={label => this.goToPage(titled[label] ?? 0)}
          switchWidth={tabContainerWidth}
          switchHeight={30}
          switchBorderRadius={5}
          switchSpeedChange={150}
          switchBorderColor={tabsBorderColor}
          switchBackgroundColor={tabsBackgroundColor ?? Colors.white}
          fontColor={Colors.textDark}
        />
      )
    );
  }

  private renderActionView() {
    const {actionButton, onActionButtonClick} = this.props;
    const isVisible = this.hasActionView && this.state.showActionView;
    return (
      isVisible &&
      actionButton &&
      onActionButtonClick && (
        <Touchable style={styles.action} hitSlop={{top: 6, bottom: 6}} onPress={() => onActionButtonClick()}>
          {actionButton}
        </Touchable>
      )
    );
  }
}

const styles = StyleSheet.create({
  fill: {flexGrow: 1, flexShrink: 1, minHeight: 0},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 32},
  hidden: {display: 'none'},
  action: {
    position: 'absolute',
    start: '1.5%',
    minWidth: 50,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
