import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchBox } from '@/components/search/SearchBox';
import { TextButton } from '@/components/search/TextButton';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { general } from '@/foundation/texts';
import { OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import { SEARCH_BOX_HEIGHT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  searchTerm: string;
  updateSearchTerm: (term: string) => void;
  searchActive?: boolean;
  toggleSearch?: () => void;
  isHeaderShown: boolean;
  /** The box is always there, and the header knows by itself whether somebody searches. */
  oneliner?: boolean;
  /** The search takes the place of the screen's header. */
  hasNavigationHeader?: boolean;
  mainColor?: string;
  mainTitleColor?: string;
  mainTextColor?: string;
  backgroundSkinColor?: string;
  inputBackgroundColor?: string | null;
  inputBorderColor?: string | null;
  style?: StyleProp<ViewStyle>;
};

const HEIGHT = SEARCH_BOX_HEIGHT + VERTICAL_MARGIN_CURRENT;

/** The search above a list. It slides open, and "Cancel" ends it. */
export function SearchHeader({
  searchTerm,
  updateSearchTerm,
  isHeaderShown,
  oneliner = false,
  hasNavigationHeader = true,
  inputBackgroundColor,
  inputBorderColor,
  style,
  ...props
}: Props) {
  const navigation = useScreenNavigation();
  const { top } = useSafeAreaInsets();
  const { colors, colorMode } = useTheme();
  const { mainColor, mainTitleColor, mainTextColor, backgroundSkinColor } = { ...colors, ...props };
  const [isOneLineActive, setIsOneLineActive] = useState(false);
  const opening = useRef(new Animated.Value(oneliner ? 1 : 0)).current;

  const isActive = oneliner ? isOneLineActive : !!props.searchActive;
  const isOpen = isHeaderShown && (oneliner || isActive);
  const takesPlace = isHeaderShown && isActive && hasNavigationHeader;
  const toggle = oneliner ? () => setIsOneLineActive(!isActive) : props.toggleSearch;

  useEffect(() => {
    if (!takesPlace) return;
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation, takesPlace]);

  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    const slide = Animated.timing(opening, { toValue, duration: 150, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [opening, isOpen]);

  function cancel() {
    Keyboard.dismiss();
    updateSearchTerm('');
    toggle?.();
  }

  if (!isHeaderShown) return null;
  return (
    <Animated.View
      style={{
        backgroundColor: backgroundSkinColor,
        height: Animated.multiply(opening, HEIGHT),
        opacity: opening,
        marginTop: takesPlace ? top : 0,
      }}
    >
      {isOpen ? (
        <View style={[styles.row, style]}>
          <SearchBox
            {...{ searchTerm, updateSearchTerm, oneliner, mainColor }}
            waitsForPress={oneliner}
            hasGlyph={oneliner}
            searchActive={isActive}
            toggleSearch={toggle}
            textColor={mainTextColor}
            titleColor={mainTitleColor}
            backgroundColor={
              inputBackgroundColor ??
              deriveInputBgColor({ colorMode, backgroundColor: backgroundSkinColor })
            }
            borderColor={inputBorderColor ?? (colorMode === 'dark' ? OFF_WHITE_100 : OFF_WHITE_600)}
          />
          {isActive ? (
            <TextButton
              text={general.cancel}
              onPress={cancel}
              style={{ color: mainTextColor, marginLeft: VERTICAL_MARGIN_CURRENT }}
            />
          ) : null}
        </View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
});
