import { DrawerActions } from '@react-navigation/native';
import { Image, Keyboard, StyleSheet } from 'react-native';
import { personSelector } from '@/community/selectors';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { glyphButtonName } from '@/components/spoken';
import { setPreviousTopLevelStackName } from '@/foundation/navigation/previousStack';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

type Props = {
  navigation: { dispatch(action: ReturnType<typeof DrawerActions.openDrawer>): void };
  /** Outside an event. */
  isAppLevelLogin?: boolean;
};

/** Opens the side menu: a menu sign outside an event, the person's picture inside. */
export function HeaderLeft({ navigation, isAppLevelLogin = false }: Props) {
  const photo = useStoreSelector(personSelector)?.photoUrl;

  function openMenu() {
    Keyboard.dismiss();
    navigation.dispatch(DrawerActions.openDrawer());
    setPreviousTopLevelStackName(
      isAppLevelLogin ? STACKS_NAMES.events : STACKS_NAMES.selectedEvent,
    );
  }

  const sign = isAppLevelLogin ? 'menu-line-vesk' : 'user-line-vesk';
  const hasPicture = !isAppLevelLogin && photo;
  return (
    <TertiaryButtonVesk
      name={hasPicture ? undefined : sign}
      aria-label={glyphButtonName('menu-line-vesk')}
      isAppLevelLogin={isAppLevelLogin}
      marginLeft={HORIZONTAL_SCREEN_MARGIN_CURRENT}
      onPress={openMenu}
    >
      {hasPicture ? <Image source={{ uri: photo }} style={styles.picture} /> : null}
    </TertiaryButtonVesk>
  );
}

const styles = StyleSheet.create({ picture: { width: 32, height: 32, borderRadius: 16 } });
