import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/CustomText';
import {ErrorMessage} from '../../../components/ErrorMessage';
import {Icon} from '../../../components/Icon';
import {Loader} from '../../../components/Loader';
import {Touchable} from '../../../components/Touchable';
import {MenuUtils} from '../../../core/MenuUtils';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import type {MenuItem} from '../../../server/services/configuration';
import {appThemeIsPro} from '../../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {getCurrentScreen} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import type {LoginPageProps} from './props';

interface LoginMenuProps extends Pick<LoginPageProps, 'menus'> {
  onTryAgain: () => Promise<void>;
  /** Of icons and titles on a dark ground. */
  color?: string;
}

const titleOf = ({title}: MenuItem): string =>
  typeof title === 'string' ? title : (title[GlobalStore.get(KEYS.CURRENT_LOCALE) ?? 'fa_ir'] ?? '');

const open = (item: MenuItem) => {
  const screen = getCurrentScreen();
  if (screen) MenuUtils.onMenuItemPress(screen, item);
};

const glyphs: Record<string, string> = appThemeIsPro() ? Icons.homeButtonsFill : Icons.homeButtons;

const MenuCell = ({item, color}: {item: MenuItem; color?: string}) => (
  <Touchable style={styles.cell} onPress={() => open(item)}>
    <View style={[styles.circle, appThemeIsPro() && !color && styles.filledCircle]}>
      <Icon
        icon={glyphs[item.icon]}
        size={appThemeIsPro() ? 30 : 40}
        color={color ?? CustomerColors.menuIconColor}
      />
    </View>
    <CustomText numberOfLines={2} style={[styles.title, color !== undefined && {color}]}>
      {titleOf(item)}
    </CustomText>
  </Touchable>
);

/** What everybody may use without a login. */
export const LoginMenu = ({menus, onTryAgain, color}: LoginMenuProps) => {
  const {data, error, loading} = menus;
  if (!data && error !== undefined && !loading)
    return (
      <ErrorMessage
        message={ExceptionMessageResolver.getMessage(error)}
        textColor={color}
        onTrayAgainPress={onTryAgain}
      />
    );
  if (!data)
    return (
      <View style={styles.loader}>
        <Loader loading color={color ? 'light' : 'dark'} />
      </View>
    );
  return (
    <View style={styles.grid}>
      {MenuUtils.resolvePermittedMenuList(data).map(item => (
        <MenuCell key={item.name} item={item} color={color} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  loader: {alignItems: 'center'},
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8},
  cell: {width: '33.33%', alignItems: 'center', marginBottom: 20, paddingHorizontal: 4},
  circle: {width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center'},
  filledCircle: {backgroundColor: '#00000007'},
  title: {marginTop: 5, fontSize: 12, lineHeight: 20, textAlign: 'center', color: Colors.textDark},
});
