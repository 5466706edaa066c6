import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {MenuGrid} from '../../../components/frame/menu/MenuGrid';
import {MenuUtils} from '../../../core/MenuUtils';
import type {MenuItem} from '../../../server/services/configuration';
import {useObservable} from '../../../store/Observable';
import {getCurrentScreen} from '../../../store/screenInView';
import type {LoginPageProps} from './props';

interface LoginMenuProps extends Pick<LoginPageProps, 'menus'> {
  onTryAgain: () => Promise<void>;
  /** Colour of icons and titles, for a dark background. */
  color?: string;
}

const open = (item: MenuItem) => {
  const screen = getCurrentScreen();
  if (screen) MenuUtils.onMenuItemPress(screen, item);
};

/** The menus that need no login. */
export const LoginMenu = ({menus, onTryAgain, color}: LoginMenuProps) => {
  const {data, error, loading} = useObservable(menus);
  if (!data && error !== undefined && !loading)
    return <ErrorMessage error={error} textColor={color} onTrayAgainPress={onTryAgain} />;
  if (!data)
    return (
      <View style={styles.loader}>
        <Loader loading color={color ? 'light' : 'dark'} />
      </View>
    );
  return <MenuGrid items={MenuUtils.resolvePermittedMenuList(data)} onItemPress={open} color={color} />;
};

const styles = StyleSheet.create({loader: {alignItems: 'center'}});
