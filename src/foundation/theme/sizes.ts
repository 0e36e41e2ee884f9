/*
 * Gives the app's views their common measures, corners, shadows and chip styles. The corners,
 * borders and shadows are fragments to spread into a larger style, where a field written after the
 * spread wins. The constants are fixed when the module loads, while the functions near the end
 * reckon from the width, height or colours that the caller hands them, so they can follow a window
 * that changes.
 */
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { IS_IOS } from '@/foundation/constants';
import { GREY_400, GREY_600, OFF_WHITE_200 } from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import type { ThemeColors } from '@/foundation/theme/types';
import { device } from '@/platform/device';

// Spacing and layout

export const VERTICAL_MARGIN_CURRENT = 16;
/**
 * Taken off twice by `cardContentWidthCurrent`, once for each side, so one more unit here narrows
 * cards and login buttons by two.
 */
export const HORIZONTAL_SCREEN_MARGIN_CURRENT = 16;
export const ICON_HORIZONTAL_MARGIN = 12;
/** Fractions of the width at hand. */
export const CARD_CONTENT_WIDTH_IN_PERCENT = 0.8;
export const STICKY_BAR_BUTTON_WIDTH_COEFFICIENT = 0.584;
export const TAB_BAR_HEIGHT_CURRENT = 56;
export const HEADER_BUTTONS_CONTAINER_HEIGHT = 56;
export const MAX_HEADER_LOGO_WIDTH = 120;
export const MENU_ITEM_HEIGHT = 61;
export const SEARCH_BOX_HEIGHT = 42;
/** In a wide window the browser app stands in one column, as on a phone. A tablet is all app. */
export const WIDEST_APP = Platform.select({ web: 600 });
/** A wider card would only stretch its buttons on a tablet. */
export const WIDEST_POPUP = 480;
export const MIN_BANNER_BG_HEIGHT = 200;
export const MAP_HEIGHT_CURRENT = 190;
export const SESSION_CARD_IMAGE_HEIGHT = 152;
export const LOGIN_CENTRAL_GROUP_HEIGHT = 238;
export const BRAND_LOGO_SIZE = { maxWidth: 180, maxHeight: 60 };
export const ATTENDEE_ITEM_HEIGHT = 105;
export const SHIMMER_TEXT_HEIGHT = 20;
export const BADGE_SIZE = 20;
export const TAG_HEIGHT = 32;
export const TAG_MARGIN = 4;

// Icons, pictures and buttons

export const BIG_ICON_SIZE_CURRENT = 40;
export const ICON_SIZE_CURRENT = 24;
export const SECONDARY_ICON_SIZE_CURRENT = 20;
export const ICON_SMALL_SIZE_CURRENT = 16;
export const SPEAKER_THUMB_SIZE = 72;
export const ATTENDEE_THUMB_SIZE = 60;
export const AVATAR_IMAGE_SIZE = 60;
export const MATCHMAKING_COMMUNITY_AVATAR_IMAGE_SIZE = 56;
export const SPEAKER_IMAGE_NO_NOTCH_RATIO = 0.84;
export const BUTTON_HEIGHT = 44;
export const PRIMARY_BOTTOM_HEIGHT = 44;
export const BUTTON_SMALL_HEIGHT = 36;
export const TIMESLOT_BUTTON_HEIGHT = 48;
export const NEW_MEETING_INPUT_HEIGHT = 72;
export const BUTTON_ICON_HORIZONTAL_MARGIN = 4;

/**
 * The same reach on all four sides. With 10, an icon of 24 takes touches over 10 + 24 + 10 = 44
 * across, which is also `BUTTON_HEIGHT`.
 */
const touchArea = (size: number) => ({ top: size, bottom: size, left: size, right: size });
export const BUTTON_TOUCH_AREA_CURRENT = touchArea(10);
export const BUTTON_TOUCH_AREA_CURRENT_2X = touchArea(20);

// Corners, borders and shadows

const corners = (borderRadius: number): ViewStyle => ({
  borderRadius,
  overflow: IS_IOS ? 'hidden' : 'visible',
});
/**
 * More than half of `BUTTON_HEIGHT` (22), so a button of that height gets fully round ends. A
 * button higher than 72 would show straight sides between its corners.
 */
export const BUTTON_BORDER_RADIUS = corners(36);
export const CARD_BORDER_BANNER = corners(20);
export const MEDIUM_BORDER = corners(20);
export const CARD_BORDER_CURRENT = corners(16);
export const SECONDARY_BORDER_RADIUS = corners(16);
export const CARD_BORDER_MEDIUM_CURRENT = corners(12);
export const TERTIARY_BORDER_RADIUS = corners(11);
export const MEDIUM_SMALL_BORDER = corners(8);
export const CARD_BORDER_SMALL_CURRENT = corners(4);
export const SMALL_BORDER = corners(4);
/**
 * Not made by `corners`, because its overflow stays visible on iOS too.
 */
export const INPUT_BORDER_CURRENT: ViewStyle = {
  borderRadius: 8,
  overflow: 'visible',
  borderColor: GREY_400,
  borderWidth: 1,
};
export const BOTTOM_CARD_BORDER: ViewStyle = {
  borderBottomColor: OFF_WHITE_200,
  borderBottomWidth: 8,
};

/**
 * iOS draws the shadow fields and Android goes by `elevation`, so a change of depth has to be made
 * in both. Passed through `drawnShadow`, this record becomes "0px 14px 28px rgba(0, 0, 0, 0.12)".
 */
export const BASIC_SHADOW_STYLES_CURRENT: ViewStyle = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 14 },
  shadowRadius: 14,
  shadowOpacity: 0.12,
  elevation: 10,
};
export const FOOTER_TOP_SHADOW: ViewStyle = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 8 },
  shadowRadius: 4,
  shadowOpacity: 0.1,
  elevation: 4,
};
/**
 * The radius of 16 has to follow the spread, or the 14 of the basic shadow would win. Colour,
 * offset, opacity and elevation come along unchanged, so a change to the basic shadow shows on
 * popups too.
 */
export const POPUP_BORDER: ViewStyle = {
  ...BASIC_SHADOW_STYLES_CURRENT,
  shadowRadius: 16,
  borderRadius: 16,
};

// What depends on the device. Read once; turning the phone changes nothing here. So what the
// system's bars cover comes from `useSafeAreaInsets`.

export const TAGS_BOX_HEIGHT = IS_IOS ? 96 : 92;

// Styles made of the above

export const ChipsStyle: Record<'optionsContainer' | 'labelWrapper', ViewStyle> & {
  /**
   * Typed apart from the other two, since a font and a text colour have no place in a `ViewStyle`.
   */
  label: TextStyle;
} = {
  optionsContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  labelWrapper: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginBottom: 8,
  },
  label: { ...T71, color: GREY_600 },
};

/**
 * The border radius of 6 stands after the spread and replaces the 8 of `MEDIUM_SMALL_BORDER`; what
 * the spread still adds is the overflow for the platform.
 */
export const ChipStyle = StyleSheet.create({
  chipWrap: {
    ...MEDIUM_SMALL_BORDER,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
  },
  chip: T71,
});

/**
 * A window 390 wide leaves 390 - 2 * 16 = 358 for the card.
 */
export const cardContentWidthCurrent = (width: number) =>
  width - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT;
/**
 * The same function under a second name: a new rule for cards changes the login button as well.
 */
export const loginButtonWidth = cardContentWidthCurrent;
export const sideMenuWidthCurrent = (width: number) => width * 0.613;
/**
 * Without a notch the picture is cut to 84 percent of the height: 300 becomes 252.
 */
export const personImageHeight = (height: number) =>
  device.hasNotch ? height : height * SPEAKER_IMAGE_NO_NOTCH_RATIO;

/** The last card of a page ends in free space, the others in a broad line. */
export const getCardBottomBorderStyle = (isLast: boolean): ViewStyle =>
  isLast
    ? { borderBottomWidth: 0, paddingBottom: 3 * VERTICAL_MARGIN_CURRENT }
    : { ...BOTTOM_CARD_BORDER, paddingBottom: 1.5 * VERTICAL_MARGIN_CURRENT };

/**
 * Only the exact word "dark" takes the first branch; a missing or empty mode gets the group's own
 * colours. In the dark, those colours are not read at all.
 */
export function deriveTagsColors(selected: boolean, colors: ThemeColors, colorMode?: string) {
  if (colorMode === 'dark') {
    // The last two digits of the eight are opacity: 20 is 32 of 255, about an eighth, and 50 is 80
    // of 255, under a third. Of fill and border one is transparent at a time, so a chosen tag is a
    // filled patch and the others are outlines.
    return {
      textColor: '#FFFFFF',
      fillColor: selected ? '#FFFFFF20' : 'transparent',
      borderColor: selected ? 'transparent' : '#FFFFFF50',
    };
  }
  // A chosen tag is turned inside out: its text takes the colour of the page and its fill that of
  // the titles. The border stays the same in both states.
  return {
    textColor: selected ? colors.backgroundSkinColor : colors.mainTextColor,
    fillColor: selected ? colors.mainTitleColor : 'transparent',
    borderColor: colors.mainTextColor,
  };
}
