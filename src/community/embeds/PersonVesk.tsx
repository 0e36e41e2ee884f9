/*
 * Builds a person's page from buttons that stay in place, a scroll view with the picture behind it
 * and the like button on top, and the details, links and tweets that scroll. Whose page it is
 * decides what is added: editing for a user profile, tweets for a speaker, a preview button for
 * somebody looking at themselves. The person's data comes in through props, and `person` may still
 * be missing when the page is drawn. The one state kept here holds the page still while a finger
 * is on the tweets.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PreviewCardButton } from '@/community/components/contactCard/PreviewCardButton';
import { LikeButton, type Likes } from '@/community/embeds/person/LikeButton';
import { MainImage } from '@/community/embeds/person/MainImage';
import { PersonDetails } from '@/community/embeds/person/PersonDetails';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import type { ShownPerson } from '@/community/embeds/person/types';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { WebsiteLink } from '@/components/browser/WebsiteLink';
import { type AnalyticsCallbacks, SocialBar } from '@/components/buttons/SocialBar';
import { AboutCardVesk } from '@/components/cards/AboutCardVesk';
import {
  ParallaxScrollView,
  type RenderScrollComponent,
} from '@/components/screen/ParallaxScrollView';
import { TweetsWidget } from '@/engagement/embeds/TweetsWidget';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Whose page it is. */
export const types = {
  USER_PROFILE: 'USER_PROFILE',
  ATTENDEE: 'ATTENDEE',
  SPEAKER: 'SPEAKER',
} as const;

/**
 * Whatever the component doesn't name among its parameters ends up in `likes` and goes to
 * LikeButton, so a new prop that isn't about likes has to be named there too.
 */
type Props = Likes & {
  /**
   * While it is null or missing, the details are left out and the bio is empty; the picture
   * depends on `thumbnailUrl` instead.
   */
  person?: ShownPerson | null;
  /**
   * Counts as an attendee when left out. It is independent of `isMe`: the edit button depends on
   * this one, the like and preview buttons on the other.
   */
  type?: keyof typeof types;
  goBack: () => void;
  /** The person looks at their own page. */
  isMe?: boolean;
  thumbnailUrl?: string | null;
  /**
   * An empty string counts as none, here and for the two below, so no link or bar is drawn for it.
   */
  website?: string | null;
  linkedinUrl?: string | null;
  /**
   * Used twice: in the social bar for whoever has one, and for the tweets of a speaker.
   */
  twitterHandle?: string | null;
  aboutTitle?: string;
  analyticsCallbacks?: AnalyticsCallbacks;
  /** The open event. A profile can be edited only while there is one. */
  eventId?: number | null;
  renderScrollComponent?: RenderScrollComponent;
  /** What follows the links. */
  children?: ReactNode;
  /**
   * Comes last in the page's styles, so it wins even over the theme's background.
   */
  style?: StyleProp<ViewStyle>;
};

/** The page of a person: a large picture, and all about them sliding over it. */
export function PersonVesk({
  person,
  type = types.ATTENDEE,
  goBack,
  isMe = false,
  thumbnailUrl,
  website,
  linkedinUrl,
  twitterHandle,
  aboutTitle,
  analyticsCallbacks,
  eventId,
  renderScrollComponent,
  children,
  style,
  ...likes
}: Props) {
  const { backgroundSkinColor: backgroundColor, mainTextColor } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  // The header's height has to fit the picture, which is moved down by the top inset. Held
  // upright, with a width of 390, an inset of 47 and IS_IPHONE_X true, the picture reaches from 47
  // to 437 and the header is 437 high, so the text begins right at its lower edge.
  const picture = usePictureSize();
  // Off from the touch on the tweets until the finger lifts, so that a drag there doesn't move the
  // page as well. The two handlers belong together: without the second, the page would stay still
  // after the first touch.
  const [canScroll, setCanScroll] = useState(true);
  // Also sets the room at the end to three margins instead of one, whether or not there is a
  // handle to show tweets for.
  const isSpeaker = type === types.SPEAKER;

  return (
    <View style={[styles.page, { backgroundColor }, style]}>
      <PersonPageButtons
        goBack={goBack}
        canEdit={type === types.USER_PROFILE && Boolean(eventId)}
      />
      <ParallaxScrollView
        scrollEnabled={canScroll}
        renderScrollComponent={renderScrollComponent}
        headerHeight={picture.headerHeight}
        background={
          <View style={{ top }}>
            <MainImage person={person} thumbnailUrl={thumbnailUrl} />
          </View>
        }
        foreground={
          !isMe && likes.likePerson ? (
            <View style={[styles.onPicture, { width: picture.width }]}>
              <LikeButton {...likes} />
            </View>
          ) : null
        }
      >
        <PersonDetails person={person} color={mainTextColor} />
        <AboutCardVesk title={aboutTitle} description={person?.bio ?? ''} style={styles.about} />
        {website ? (
          <WebsiteLink
            website={website}
            color={mainTextColor}
            onOpen={analyticsCallbacks?.viewWebsite}
            style={styles.website}
          />
        ) : null}
        {linkedinUrl || twitterHandle ? (
          <SocialBar
            linkedinUrl={linkedinUrl}
            twitterHandle={twitterHandle}
            analyticsCallbacks={analyticsCallbacks}
            style={styles.social}
          />
        ) : null}
        {children}
        {isSpeaker && twitterHandle ? (
          <TweetsWidget
            shouldHideOnError
            twitterHandle={twitterHandle}
            containerStyle={styles.tweets}
            onTouchStart={() => setCanScroll(false)}
            onTouchEnd={() => setCanScroll(true)}
          />
        ) : null}
        <View style={{ height: VERTICAL_MARGIN_CURRENT * (isSpeaker ? 3 : 1) }} />
      </ParallaxScrollView>
      {isMe ? <PreviewCardButton /> : null}
    </View>
  );
}

/**
 * `onPicture` gets the picture's width and is centred, because the like button is placed
 * absolutely within it: in landscape the picture is narrower than the screen, and the button has
 * to keep to the picture's corner.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  onPicture: { flex: 1, alignSelf: 'center' },
  about: {
    marginTop: VERTICAL_MARGIN_CURRENT * 1.5,
    marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  website: { marginTop: VERTICAL_MARGIN_CURRENT },
  social: { marginBottom: VERTICAL_MARGIN_CURRENT },
  tweets: { height: 400, marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
