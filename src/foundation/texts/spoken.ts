import type { GlyphName } from '@/assets/icons/glyphs';

/** What screen readers say where the screen shows no words. */
export const spoken = {
  loading: 'Loading',
  clear: 'Clear',
  unread: 'unread',
  refresh: 'Refresh',
  webPage: 'Web page',
  video: 'Video',
  profilePicture: 'Profile picture',
  openInTab: 'Open in a new tab',
  star: 'star',
  stars: 'stars',
  vote: 'Vote',
  timeIsTaken: 'You have other plans at this time',
};

/** What a button does that shows nothing but this glyph. */
const buttonNames: Partial<Record<GlyphName, string>> = {
  'arrow-left-line-vesk': 'Back',
  'arrow-left-s-line-vesk': 'Back',
  'arrow-right-line-vesk': 'Forward',
  'chat-3-line-vesk': 'Messages',
  'close-line-vesk': 'Close',
  'coupon-2-line-vesk': 'Tickets',
  'filter-3-line-vesk': 'Filters',
  'heart-3-fill-vesk': 'Favourite',
  'heart-3-line-vesk': 'Favourite',
  'logout-box-r-line-vesk': 'Leave',
  'more-fill-vesk': 'More',
  'more-line-vesk': 'More',
  'notification-3-line-vesk': 'Notifications',
  'question-line-vesk': 'Help',
  'question-mark-vesk': 'Help',
  'refresh-line-vesk': 'Reload',
  'send-plane-line': 'Send',
};

/** A glyph without a name of its own goes by the object that it shows: "search", "send plane". */
export const glyphButtonName = (glyph: GlyphName) =>
  buttonNames[glyph] ??
  glyph
    .replace(/(-\d+)?(-(line|fill))?(-vesk)?$/, '')
    .replace(/[-_]+/g, ' ')
    .replace(/^./, (first) => first.toUpperCase());

/** Whether what can be pressed is chosen. Browsers know the first of the two, phones the other. */
export const chosen = (isChosen: boolean) => ({
  'aria-pressed': isChosen,
  accessibilityState: { selected: isChosen },
});
