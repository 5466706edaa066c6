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
  /** By which it is known when others appear or go. */
  page?: Key | null;
}

type PageElement = ReactElement<{title?: string}>;

const pagesIn = (children: ReactNode): PageElement[] =>
  Children.toArray(children)
    .filter((child): child is PageElement => isValidElement(child))
    .filter(page => page.props.title !== '');

/** Pages side by side, with a switch above them. */
export class CustomTab extends Component<CustomTabProps, State> {
  static getDerivedStateFromProps({children}: CustomTabProps, {index, page}: State): Partial<State> {
    const pages = pagesIn(children);
    const place = pages.findIndex(({key}) => key === page);
    const next = place >= 0 ? place : index in pages ? index : Math.max(0, pages.length - 1);
    return {index: next, page: pages[next]?.key};
  }

  override state: State = {
    showHeader: this.props.showHeader ?? true,
    showActionView: this.props.showActionView ?? false,
    index: (this.props.activeTab ?? 0) in pagesIn(this.props.children) ? (this.props.activeTab ?? 0) : 0,
  };
  private readonly hasActionView = this.state.showActionView;
  private readonly header = createRef<SwitchButton>();
  private label = this.titledPages.indexOf(this.state.index);

  override componentDidUpdate() {
    const label = this.titledPages.indexOf(this.state.index);
    if (label !== this.label) this.header.current?.select(label);
    this.label = label;
  }

  goToPage = (index: number) => {
    const page = this.pages[index];
    if (!page) return;
    this.props.onTabPress?.(index);
    this.setState({index, page: page.key});
  };

  setTabHeaderVisibility = (visible: boolean) => this.setState({showHeader: visible});

  /** Only a header that began with an action view has one. */
  setActionViewVisibility = (visible: boolean) => this.setState({showActionView: visible});

  override render() {
    const {scrollEnabled, style} = this.props;
    return (
      <View style={[styles.fill, style]}>
        <View style={[styles.header, !this.state.showHeader && styles.hidden]}>
          {this.renderSwitch()}
          {this.renderActionView()}
        </View>
        <Pager
          pages={this.pages}
          page={this.state.index}
          onSwipe={scrollEnabled ? this.goToPage : undefined}
        />
      </View>
    );
  }

  private get pages(): PageElement[] {
    return pagesIn(this.props.children);
  }

  /** The places of the pages that the switch names. */
  private get titledPages(): number[] {
    return this.pages.flatMap((page, index) => (page.props.title ? [index] : []));
  }

  private renderSwitch() {
    const {tabContainerWidth = 200, tabsBorderColor = Colors.transparent, tabsBackgroundColor} = this.props;
    const {pages, titledPages} = this;
    return (
      titledPages.length > 1 && (
        <SwitchButton
          ref={this.header}
          buttonTextList={titledPages.map(index => pages[index]?.props.title ?? '')}
          activeTab={titledPages.indexOf(this.state.index)}
          onValueChange={label => this.goToPage(titledPages[label] ?? 0)}
          switchWidth={tabContainerWidth}
          switchHeight={30}
          switchBorderRadius={5}
          switchSpeedChange={150}
          switchBorderColor={tabsBorderColor}
          switchBackgroundColor={tabsBackgroundColor ?? Colors.white}
          fontSize={12}
          fontColor={Colors.textDark}
          activeFontColor={Colors.white}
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
