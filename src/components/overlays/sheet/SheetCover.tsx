import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {useChangeUnderWay} from '../../../server/changesUnderWay';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {Icon} from '../../basics/Icon';
import {Loader} from '../../basics/Loader';
import {Touchable} from '../../basics/Touchable';

/** The close button appears after this time, in milliseconds: most answers come sooner. */
const PATIENCE = 500;

const WayOut = ({onClose}: {onClose: () => void}) => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isShown && (
      <Touchable accessibilityLabel={i18n('general.close')} style={styles.close} onPress={onClose}>
        <Icon icon={Icons.generalMedium.close} size={Constants.topBarIconSize()} color={Colors.white} />
      </Touchable>
    )
  );
};

/** Covers a sheet while it waits. The customer can close the sheet, unless something is being changed at the bank. */
export const SheetCover = ({onClose}: {onClose?: () => void}) => {
  const isChangeUnderWay = useChangeUnderWay();
  return (
    <View style={styles.cover}>
      <Loader loading color="light" />
      {onClose && !isChangeUnderWay && <WayOut onClose={onClose} />}
    </View>
  );
};

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000cc',
  },
  /** In the same place as the close button of the header. */
  close: {
    position: 'absolute',
    top: 10,
    end: 12,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
