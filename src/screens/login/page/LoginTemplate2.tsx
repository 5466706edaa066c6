import {useEffect, useRef, useState} from 'react';
import {
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type ScrollView,
} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Fade} from '../../../components/basics/Fade';
import {Icon} from '../../../components/basics/Icon';
import {glide} from '../../../components/basics/motion';
import {Title} from '../../../components/basics/Title';
import {SafeAreaViewContainer} from '../../../components/frame/SafeAreaViewContainer';
import {i18n} from '../../../i18n/i18n';
import {useNativeDriver} from '../../../platform/animation';
import {clipped} from '../../../platform/navigation/sight';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {LoginMenu} from './LoginMenu';
import type {LoginPageProps} from './props';
import {TopRow} from './TopRow';

/** In milliseconds: the arrow rests, then rises. */
const REST = 2000;
const CYCLE = REST + 1500;

/** Shows that there is more below: it rises and flashes every few seconds. */
const ScrollHint = () => {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const cycle = Animated.loop(
      Animated.timing(time, {toValue: CYCLE, duration: CYCLE, easing: Easing.linear, useNativeDriver}),
    );
    cycle.start();
    return () => cycle.stop();
  }, [time]);
  const inputRange = [REST, (REST + CYCLE) / 2, CYCLE];
  const opacity = time.interpolate({inputRange, outputRange: [0, 0.5, 0], extrapolate: 'clamp'});
  const translateY = time.interpolate({inputRange, outputRange: [15, -2.5, -20], extrapolate: 'clamp'});
  return (
    <Animated.View style={[styles.hint, {opacity, transform: [{translateY}]}]}>
      <Icon icon={Icons.upSmall} size={30} color={Colors.white} />
    </Animated.View>
  );
};

/**
 * How far below the screen the login buttons are moved, beyond their height: they react to touches beside them, too.
 */
const TOUCH_MARGIN = 30;

/** Height of the soft upper edge of the shade behind the menu. */
const SHADE_EDGE = 40;
const SHADE = 0.55;
const MENU_FOOT = 20;

/** A picture that fills the screen; the customer scrolls down to the menus. */
export const LoginTemplate2 = ({children, menus, ...actions}: LoginPageProps) => {
  const pager = useRef<ScrollView>(null);
  const [height, setHeight] = useState(Constants.screenHeight);
  const [loginHeight, setLoginHeight] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const [logoShown] = useState(() => new Animated.Value(100));
  const [presence] = useState(() => new Animated.Value(1));
  const [zoom] = useState(() => new Animated.Value(1));
  const [zoomIn] = useState(() =>
    Animated.timing(zoom, {toValue: 1.4, duration: 20_000, easing: Easing.linear, useNativeDriver}),
  );
  useEffect(() => {
    zoomIn.start();
    return () => zoomIn.stop();
  }, [zoomIn]);

  const showPicture = () => {
    glide(presence, 0, 400).start();
    glide(zoom, 1, 400).start();
  };
  const showPage = () => {
    glide(presence, 1, 250).start();
    zoomIn.start();
  };
  const along = (from: number, to: number, outputRange: [number, number]) =>
    offset.interpolate({inputRange: [from * height, to * height], outputRange, extrapolate: 'clamp'});

  return (
    <View style={[styles.page, clipped]}>
      <Animated.Image
        source={Images.background.loginBg}
        resizeMode="cover"
        style={[styles.picture, {transform: [{scale: zoom}]}]}
      />
      <Fade edge="top" height={Constants.screenHeight / 2} />
      <SafeAreaViewContainer bottomStyle={styles.black}>
        <Animated.View style={[styles.fill, {opacity: presence}]}>
          <Fade edge="bottom" height={Constants.screenHeight / 3} color="#000000" />
          <TopRow scroll={logoShown} {...actions} />
          <Animated.ScrollView
            ref={pager}
            pagingEnabled
            bounces={false}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {useNativeDriver})}
            onLayout={({nativeEvent}: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
            style={styles.fill}
          >
            <Pressable
              accessible={false}
              tabIndex={-1}
              delayLongPress={150}
              onLongPress={showPicture}
              onPressOut={showPage}
              style={[styles.welcome, {height}]}
            >
              <Animated.View style={{opacity: along(0, 0.5, [1, 0])}}>
                <Title fontWeight="bold" style={styles.title}>
                  {i18n('login.loginTitle')}
                </Title>
                <CustomText style={styles.description}>{i18n('login.loginDescription')}</CustomText>
              </Animated.View>
            </Pressable>
            <Animated.View style={[styles.menu, {minHeight: height, opacity: along(0.3, 0.9, [0, 1])}]}>
              <Fade edge="bottom" height="100%" color="#000000" />
              <View>
                <Fade edge="bottom" height={SHADE_EDGE} color="#000000" style={styles.shadeEdge} />
                <View style={styles.shade} />
                <LoginMenu menus={menus} onTryAgain={actions.connect} color={Colors.white} />
              </View>
            </Animated.View>
          </Animated.ScrollView>
          <Animated.View
            pointerEvents="box-none"
            // Whoever comes here from the menus by keyboard sees the buttons again. Without an element that had it before,
            // the browser itself gives the focus back, when its tab comes to the front.
            onFocus={({nativeEvent}: {nativeEvent: {target: unknown; relatedTarget?: unknown}}) => {
              if (nativeEvent.relatedTarget !== null) pager.current?.scrollTo({y: 0, animated: false});
            }}
            onLayout={({nativeEvent}: LayoutChangeEvent) => setLoginHeight(nativeEvent.layout.height)}
            style={[
              styles.login,
              {
                opacity: along(0, 0.3, [1, 0]),
                transform: [{translateY: along(0, 1, [0, loginHeight + TOUCH_MARGIN])}],
              },
            ]}
          >
            {children}
            <ScrollHint />
          </Animated.View>
        </Animated.View>
      </SafeAreaViewContainer>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  fill: {flex: 1},
  black: {backgroundColor: '#000000'},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  welcome: {justifyContent: 'center', paddingHorizontal: 30},
  title: {fontSize: 25, lineHeight: 45, color: Colors.white},
  description: {fontSize: 15, lineHeight: 28, color: '#ffffffaa'},
  // At the bottom, where the picture is dark and the thumb reaches.
  menu: {justifyContent: 'flex-end', paddingTop: SHADE_EDGE, paddingBottom: MENU_FOOT},
  // On a small phone the menu covers bright parts of the picture, too: darken them.
  shade: {...StyleSheet.absoluteFill, bottom: -MENU_FOOT, backgroundColor: '#000000', opacity: SHADE},
  shadeEdge: {bottom: '100%', opacity: SHADE},
  login: {position: 'absolute', bottom: 0, width: '100%', zIndex: 1000},
  hint: {height: 20, alignItems: 'center', justifyContent: 'center'},
});
