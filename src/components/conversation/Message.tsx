/*
 * Draws a message as a bubble on the left or right, with its author, its text and a foot for the
 * time, the thread and a failed sending. The fill is chosen first, from the colour mode and the
 * direction, because the link colour has to be readable on it. The parts without content are left
 * out, so a bubble holds only what it was given. Sending again and opening the thread are the
 * caller's functions.
 */
import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { findLinks } from '@/components/browser/findLinks';
import { TarvoLinkVesk } from '@/components/browser/TarvoLinkVesk';
import { chat } from '@/foundation/texts';
import { filledWith, inColor } from '@/foundation/theme/colorStyles';
import { ERROR_COLOR, GREY_700, SEPARATOR_COLOR_CURRENT, WHITE } from '@/foundation/theme/colors';
import { readableOn } from '@/foundation/theme/colorTools';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T70, T71, T80, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getDateIndicator, useToday } from '@/foundation/time/messageTimes';
import { splitName } from '@/foundation/utilities/names';
import { Box, Press, Words } from '@/platform/listElements';

type Props = {
  /**
   * Picks the fill and, as a key into the styles, the squared corner.
   */
  type?: 'incoming' | 'outgoing';
  /** Milliseconds since the epoch. */
  timestamp?: number;
  content?: string | number;
  /** The theme's, unless the caller has others. */
  mainColor?: string;
  mainTextColor?: string;
  /** Who wrote it, where more than two people talk. */
  author?: { name: string; photoUrl?: string | null; isHost?: boolean };
  /** Leads to the answers. */
  thread?: { label: string; open: () => void };
  /** It could not be sent. Says so, and sends it again. */
  retry?: () => void;
};

/** One message of a conversation, in a bubble. */
export function Message({
  type = 'incoming',
  timestamp,
  content = '',
  author,
  thread,
  retry,
  ...own
}: Props) {
  // Renders the message again on a new day, since the text of its time depends on what today is.
  useToday();
  const { colors, colorMode } = useTheme();
  const isDark = colorMode === 'dark';
  // Both fills are looked up by type, so a new type needs an entry in each of these tables and in
  // the styles.
  const fill = isDark
    ? { incoming: colors.backgroundCardsColor, outgoing: GREY_700 }[type]
    : { incoming: WHITE, outgoing: SEPARATOR_COLOR_CURRENT }[type];
  // What is left in own are the two colours a caller may set. They are kept under that name so as
  // not to clash with the theme's.
  const textColor = own.mainTextColor ?? colors.mainTextColor;
  const linkColor = readableOn(fill, own.mainColor ?? colors.mainColor, textColor, 4.5);
  // On dark, the outgoing bubble is itself GREY_700, and a note in that grey would vanish, so the
  // text colour is used there.
  const note = inColor(isDark ? textColor : GREY_700);
  // A content of 0 becomes "0" and is shown. An empty string stays falsy, and no text is drawn.
  const text = String(content);
  const words = <Words look={[T71, styles.text, inColor(textColor)]}>{text}</Words>;
  // The same words are shown either way; TarvoLinkVesk is only put around them when findLinks
  // returns more than one entry.
  const withLinks =
    findLinks(text).length > 1 ? (
      <TarvoLinkVesk mainTextColor={linkColor}>{words}</TarvoLinkVesk>
    ) : (
      words
    );
  const time = getDateIndicator(timestamp);

  // The foot is left out when it has neither time, thread nor retry, as an empty box would still
  // add the bubble's gap below the text.
  return (
    <Box look={[styles.row, type === 'outgoing' && styles.ownRow]}>
      {author ? (
        <Avatar {...splitName(author.name)} imageUrl={author.photoUrl} size={PICTURE} />
      ) : null}
      <Box look={[styles.bubble, styles[type], filledWith(fill)]}>
        {author ? (
          <Box look={styles.author}>
            <Words numberOfLines={1} look={[T70, inColor(textColor)]}>
              {author.name}
            </Words>
            {author.isHost ? <Words look={[T80, note]}>{chat.host}</Words> : null}
          </Box>
        ) : null}
        {text ? withLinks : null}
        {time || thread || retry ? (
          <Box look={styles.foot}>
            {time ? <Words look={[T81, note]}>{time}</Words> : null}
            {thread ? (
              <Press isSmall onPress={thread.open} look={styles.action}>
                <Words look={[T80, inColor(linkColor)]}>{thread.label}</Words>
              </Press>
            ) : null}
            {retry ? (
              <Press isSmall onPress={retry} look={styles.action}>
                <Words look={[T80, inColor(ERROR_COLOR)]}>{chat.notSent}</Words>
              </Press>
            ) : null}
          </Box>
        ) : null}
      </Box>
    </Box>
  );
}

/** Of the screen's width, on the side of the other person. */
const FREE = 4 * HORIZONTAL_SCREEN_MARGIN_CURRENT;
/**
 * Width and height of the author's picture, which is only drawn when an author is given.
 */
const PICTURE = 36;

/**
 * An incoming row has one screen margin on the left and four on the right, and ownRow swaps them.
 * The corner styles follow the bubble in the list, so their 0 replaces its radius of 16 at the top
 * corner on the writer's side. The cast lets unicodeBidi past the style types.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingTop: 8,
    paddingLeft: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingRight: FREE,
  },
  ownRow: {
    justifyContent: 'flex-end',
    paddingLeft: FREE,
    paddingRight: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  bubble: {
    flexShrink: 1,
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
  },
  incoming: { borderTopLeftRadius: 0 },
  outgoing: { borderTopRightRadius: 0 },
  /** Each message reads from its own side; phones find that out by themselves. */
  text: { lineHeight: 20, unicodeBidi: 'plaintext' } as object,
  author: { flexDirection: 'row', gap: 8 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  action: { paddingVertical: 2 },
});
