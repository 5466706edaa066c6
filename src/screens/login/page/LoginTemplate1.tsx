import {useState} from 'react';
import {Animated, Image, StyleSheet, View, type LayoutChangeEvent} from 'react-native';
import {Fade} from '../../../components/basics/Fade';
import {SafeAreaViewContainer} from '../../../components/frame/SafeAreaViewContainer';
import {useNativeDriver} from '../../../platform/animation';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerImages} from '../../../theme/CustomerImages';
import {LoginMenu} from './LoginMenu';
import {MainLogo} from './MainLogo';
import type {LoginPageProps} from './props';
import {TopRow} from './TopRow';

/** Height of the area above the login buttons in which the menus fade out, as long as more follows. */
const FADE = 70;
/** Height of the blank area between the last menus and the login buttons, at the end of the page. */
const BLANK = FADE + 20;

/** The menus below the bank's logo, and the login buttons at the lower edge. */
export const LoginTemplate1 = ({children, menus, ...actions}: LoginPageProps) => {
  const [scroll] = useState(() => new Animated.Value(0));
  const [loginHeight, setLoginHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  /** Scrolled this far, the last menus are in view. */
  const end = contentHeight - height - BLANK;
  const fade = scroll.interpolate({
    inputRange: [end - 20, end],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.page}>
      <Image source={CustomerImages.homeHeaderBackground} resizeMode="stretch" style={styles.header} />
      <SafeAreaViewContainer bottomStyle={styles.white}>
        <TopRow scroll={scroll} {...actions} />
        <Animated.ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scroll}}}], {useNativeDriver})}
          onLayout={({nativeEvent}: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
          onContentSizeChange={(_: number, newHeight: number) => setContentHeight(newHeight)}
          contentContainerStyle={{paddingBottom: loginHeight + FADE}}
        >
          <MainLogo scroll={scroll} />
          <LoginMenu menus={menus} onTryAgain={actions.connect} />
        </Animated.ScrollView>
        <View
          style={styles.login}
          pointerEvents="box-none"
          onLayout={({nativeEvent}) => setLoginHeight(nativeEvent.layout.height)}
        >
          <Fade edge="bottom" height={FADE} style={[styles.aboveLogin, {opacity: fade}]} />
          {children}
        </View>
      </SafeAreaViewContainer>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  white: {backgroundColor: Colors.white},
  header: {position: 'absolute', width: '100%', height: Constants.homeScreenBackgroundHeight},
  login: {position: 'absolute', bottom: 0, width: '100%', backgroundColor: Colors.white},
  aboveLogin: {bottom: '100%'},
});
