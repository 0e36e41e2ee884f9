/*
 * Gives the gallery its navigation: a list page called Components and one page for each family of
 * samples and each long list. One set of names drives the links, the menu and the routes, so an
 * entry added to families or lists appears in all three. Families are wrapped in a ScrollView,
 * while the lists are mounted directly. The colour mode belongs to Gallery, which passes in the
 * function that switches it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ScrollView } from 'react-native';
import { families } from '@/app/gallery/families';
import { LongConversation } from '@/app/gallery/LongConversation';
import { LongList } from '@/app/gallery/LongList';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BackButton } from '@/components/headers/BackButton';
import { withCustomHeader } from '@/components/headers/CustomHeader';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { useTheme } from '@/foundation/theme/useTheme';

const Stack = createNativeStackNavigator();
/** Pages that scroll by themselves. */
const lists = { 'List of 1,000': LongList, '1,000 messages': LongConversation };
/**
 * Names must be unique across both objects, because they serve as React keys and as route names.
 */
const names = [...Object.keys(families), ...Object.keys(lists)];

/**
 * Ties each page to a path, 'components/' plus its name. With initialRouteName, a page opened by
 * its path has the Components page beneath it.
 */
const linking = {
  prefixes: [],
  config: {
    initialRouteName: 'Components' as const,
    screens: {
      Components: 'components',
      ...Object.fromEntries(names.map((name) => [name, `components/${name}`])),
    },
  },
};

type Props = { switchColorMode: () => void };

export function GalleryPages({ switchColorMode }: Props) {
  // Gallery keys its wrapper by colour mode, so a switch mounts this tree anew with the new
  // colours.
  const { colors, colorMode } = useTheme();
  const backgroundColor = colors.backgroundSkinColor;
  return (
    <NavigationContainer linking={linking}>
      <Stack.Navigator
        screenOptions={({ navigation, route }) => ({
          ...withCustomHeader,
          title: route.name,
          contentStyle: { backgroundColor },
          // popTo returns to the list by name, not by one step. The list itself has nowhere to go
          // back to, hence null.
          headerLeft: () =>
            route.name === 'Components' ? null : (
              <BackButton onPress={() => navigation.popTo('Components')} />
            ),
          // The label names the mode that a press leads to, not the current one: in dark mode it
          // reads 'Light'.
          headerRight: () => (
            <TertiaryButtonVesk
              textButton={colorMode === 'dark' ? 'Light' : 'Dark'}
              marginRight={0}
              onPress={switchColorMode}
            />
          ),
        })}
      >
        <Stack.Screen name="Components">
          {({ navigation }) => (
            <ScrollView>
              {names.map((name) => (
                <MenuLinkItem key={name} label={name} onPress={() => navigation.navigate(name)} />
              ))}
            </ScrollView>
          )}
        </Stack.Screen>
        {Object.entries(families).map(([name, Family]) => (
          <Stack.Screen key={name} name={name}>
            {() => (
              <ScrollView>
                <Family />
              </ScrollView>
            )}
          </Stack.Screen>
        ))}
        {Object.entries(lists).map(([name, List]) => (
          <Stack.Screen key={name} name={name} component={List} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
