/*
 * Floats a back button at the upper left and, where the parent allows it, an edit button at the
 * upper right. The parent also says what going back does, while the way to the profile's editor is
 * fixed here. Having come from the side menu changes only the icon of the first button, not what a
 * press does.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { FloatVesk } from '@/components/screen/FloatVesk';
import { Text } from '@/components/text/Text';
import { useAppNavigation, useAppRoute } from '@/foundation/navigation/hooks';
import { userProfile } from '@/foundation/texts';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  goBack: () => void;
  canEdit: boolean;
  /** Whoever has come from the side menu gets a cross. */
  canClose?: boolean;
  /** Below the status bar when left out. */
  top?: number;
};

/** What stands over the picture of a person's page, however far it is scrolled. */
export function PersonPageButtons({ goBack, canEdit, canClose = true, top }: Props) {
  const { mainColor, buttonTextColor } = useTheme().colors;
  const navigation = useAppNavigation();
  const { params } = useAppRoute();
  // An inset of 47 puts the buttons at 65. It is used only when `top` is null or undefined, so a
  // `top` of 0 holds.
  const belowStatusBar = 18 + useSafeAreaInsets().top;
  // Params can be missing, and a route's params need not have this key, so both are checked before
  // it is read. The `in` also lets TypeScript accept the access.
  const isFromSideMenu = Boolean(params && 'fromSideMenu' in params && params.fromSideMenu);
  // Shared so that the two buttons look alike. It is spread first, so a prop written after it on
  // one button would win.
  const look = {
    buttonTextColor,
    backgroundColor: mainColor,
    activeBackgroundColor: derivePressedColor(mainColor),
    marginLeft: 0,
    marginRight: 0,
  };
  return (
    <>
      <FloatVesk position={{ top: top ?? belowStatusBar, left: 20 }}>
        <TertiaryButtonVesk
          {...look}
          name={canClose && isFromSideMenu ? 'close-line-vesk' : 'arrow-left-line-vesk'}
          pressedBackgroundOffset={6}
          onPress={goBack}
        />
      </FloatVesk>
      {canEdit ? (
        <FloatVesk position={{ top: top ?? belowStatusBar, right: 28 }}>
          <TertiaryButtonVesk
            {...look}
            pressedBackgroundOffset={18}
            pressedBackgroundYOffset={6}
            onPress={() => navigation.navigate('MainStack', { screen: 'EditProfile' })}
          >
            <Text style={[T60, { color: buttonTextColor }]}>{userProfile.edit}</Text>
          </TertiaryButtonVesk>
        </FloatVesk>
      ) : null}
    </>
  );
}
