import {useState} from 'react';
import {Animated, Image, StyleSheet, View} from 'react-native';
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

/** Height of the area above the login buttons in which the menus fade out. */
const FADE = 70;

/** The menus below the bank's logo, and the login buttons at the lower edge. */
export const LoginTemplate1 = ({children, menus, ...actions}: LoginPageProps) => {
  const [scroll] = useState(() => new Animated.Value(0));
  const [loginHeight, setLoginHeight] = useState(0);
  return (
    <View style={styles.page}>
      <Image source={CustomerImages.homeHeaderBackground} resizeMode="stretch" style={styles.header} />
      <SafeAreaViewContainer bottomStyle={styles.white}>
        <TopRow scroll={scroll} {...actions} />
        <Animated.ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scroll}}}], {useNativeDriver})}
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
          <Fade edge="bottom" height={FADE} style={styles.aboveLogin} />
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
