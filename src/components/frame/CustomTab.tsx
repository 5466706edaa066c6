import {Component, Children, createRef, isValidElement, type ReactElement, type ReactNode} from 'react';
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
}

type PageElement = ReactElement<{title?: string}>;

/** Pages side by side, with a switch above them. */
export class CustomTab extends Component<CustomTabProps, State> {
  override state = {
    showHeader: this.props.showHeader ?? true,
    showActionView: this.props.showActionView ?? false,
  };
  private readonly hasActionView = this.state.showActionView;
  private readonly header = createRef<SwitchButton>();
  private readonly pager = createRef<Pager>();

  goToPage = (index: number) => {
    if (!(index in this.pages)) return;
    this.props.onTabPress?.(index);
    this.header.current?.select(this.titledPages.indexOf(index));
    this.pager.current?.turnTo(index);
  };

  setTabHeaderVisibility = (visible: boolean) => this.setState({showHeader: visible});

  /** Only a header that began with an action view has one. */
  setActionViewVisibility = (visible: boolean) => this.setState({showActionView: visible});

  override render() {
    const {activeTab = 0, scrollEnabled, style} = this.props;
    return (
      <View style={[styles.fill, style]}>
        <View style={[styles.header, !this.state.showHeader && styles.hidden]}>
          {this.renderSwitch()}
          {this.renderActionView()}
        </View>
        <Pager
          ref={this.pager}
          pages={this.pages}
          initialPage={activeTab in this.pages ? activeTab : 0}
          onSwipe={scrollEnabled ? this.goToPage : undefined}
        />
      </View>
    );
  }

  private get pages(): PageElement[] {
    return Children.toArray(this.props.children)
      .filter((child): child is PageElement => isValidElement(child))
      .filter(page => page.props.title !== '');
  }

  /** The places of the pages that the switch names. */
  private get titledPages(): number[] {
    return this.pages.flatMap((page, index) => (page.props.title ? [index] : []));
  }

  private renderSwitch() {
    const {tabContainerWidth = 200, tabsBorderColor = Colors.transparent, tabsBackgroundColor} = this.props;
    const {activeTab = 0} = this.props;
    const {pages, titledPages} = this;
    return (
      titledPages.length > 1 && (
        <SwitchButton
          ref={this.header}
          buttonTextList={titledPages.map(index => pages[index]?.props.title ?? '')}
          activeTab={titledPages.indexOf(activeTab)}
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
