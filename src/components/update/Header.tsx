import {Component} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {getOtpName} from '../../domain/otp/names';
import {i18n} from '../../i18n/i18n';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {appIsOtp} from '../../store/build';
import {Colors} from '../../theme/Colors';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {replacePlaceholders} from '../../util/placeholders';
import {Animation} from '../basics/Animation';
import {CustomText} from '../basics/CustomText';
import {FallingArrow} from './FallingArrow';

interface HeaderProps {
  update: UpdateInfo;
}

interface State {
  hasSucceeded: boolean;
  isPlaying: boolean;
}

/** A compulsory update may come without a link. */
const hasUpdate = ({link, forceUpdate}: UpdateInfo): boolean => Boolean(link) || forceUpdate === true;

const messageOf = (update: UpdateInfo): string => {
  if (!hasUpdate(update)) return i18n('update.usingLastVersion');
  const app = appIsOtp() ? getOtpName() : i18n('general.application');
  return replacePlaceholders(
    i18n(update.forceUpdate ? 'update.forceUpdateMessage' : 'update.normalUpdateMessage'),
    app,
  );
};

/** A picture of a phone that receives the new version, and a message about the update. */
export class Header extends Component<HeaderProps, State> {
  override state = {hasSucceeded: !hasUpdate(this.props.update), isPlaying: false};

  playAnimation = () => this.setState({isPlaying: true});
  stopAnimation = () => this.setState({isPlaying: false});
  switchToSuccess = () => this.setState({hasSucceeded: true, isPlaying: false});
  switchToProgress = () => this.setState({hasSucceeded: false, isPlaying: false});

  override render() {
    const {hasSucceeded, isPlaying} = this.state;
    return (
      <View style={styles.header}>
        <View aria-hidden style={styles.picture}>
          <Image source={Images.update.header} resizeMode="contain" style={styles.phone} />
          {hasSucceeded ? (
            <View style={styles.tick}>
              {/* Starts late, so that the customer sees the phone first. */}
              <Animation source="success" size={36} playAfter={500} />
            </View>
          ) : (
            <FallingArrow isPlaying={isPlaying} />
          )}
        </View>
        <CustomText role="heading" fontWeight="bold" style={styles.message}>
          {messageOf(this.props.update)}
        </CustomText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: Spacing.edge,
  },
  picture: {height: 112, alignItems: 'center', justifyContent: 'center'},
  phone: {width: 147, height: 112},
  tick: {position: 'absolute', bottom: 22},
  message: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
});
