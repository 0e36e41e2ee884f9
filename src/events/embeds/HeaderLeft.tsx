import { DrawerActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { getShownPerson } from '@/community/selectors';
import { Avatar } from '@/components/avatars/Avatar';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { setPreviousTopLevelStackName } from '@/foundation/navigation/previousStack';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { ScreenNavigation } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { glyphButtonName } from '@/foundation/texts/spoken';

type Props = {
  navigation: Pick<ScreenNavigation, 'dispatch'>;
  /** Outside an event. */
  isAppLevelLogin?: boolean;
};

function PersonAvatar() {
  const { photo, firstName, lastName } = useStoreSelector(getShownPerson);
  return <Avatar imageUrl={photo} firstName={firstName} lastName={lastName} size={32} />;
}

/** Opens the side menu: a menu sign outside an event, the person's picture inside. */
export function HeaderLeft({ navigation, isAppLevelLogin = false }: Props) {
  function openMenu() {
    Keyboard.dismiss();
    navigation.dispatch(DrawerActions.openDrawer());
    setPreviousTopLevelStackName(
      isAppLevelLogin ? STACKS_NAMES.events : STACKS_NAMES.selectedEvent,
    );
  }

  return (
    <TertiaryButtonVesk
      name={isAppLevelLogin ? 'menu-line-vesk' : undefined}
      aria-label={glyphButtonName('menu-line-vesk')}
      isAppLevelLogin={isAppLevelLogin}
      marginLeft={0}
      onPress={openMenu}
    >
      {isAppLevelLogin ? null : <PersonAvatar />}
    </TertiaryButtonVesk>
  );
}
