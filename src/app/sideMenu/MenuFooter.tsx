/*
 * Draws the lower end of the side menu: a help link, the buttons, then branding and version. Texts
 * and colours come from the foundation modules, the feedback address from the event group's
 * settings in the store, and the person and the way to the settings from the parent. Feedback and
 * rating need a connection and pass through networkValidator first, whereas help and settings open
 * directly.
 */
import { StyleSheet, View } from 'react-native';
import { rateApp } from '@/app/openStorePage';
import { feedbackMail, type Sender } from '@/app/sideMenu/feedbackMail';
import type { GlyphName } from '@/assets/icons/glyphs';
import { AppVersion } from '@/components/branding/AppVersion';
import { PoweredByTarvolo } from '@/components/branding/PoweredByTarvolo';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { sendEmail } from '@/foundation/links/sendEmail';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventGroupStrings, sideMenu } from '@/foundation/texts';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T80 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { leadingOnly } from '@/foundation/utilities/leadingOnly';
import { openDontSeePopup } from '@/login/popups/actions';

/**
 * Wrapped once for the whole module, so that whatever leadingOnly keeps between two taps outlives
 * a render. Wrapped inside the component, it would begin anew each time.
 */
const openHelp = leadingOnly(openDontSeePopup, 200);

/**
 * The text may be cut to one line, but aria-label still gives a screen reader all of it. The touch
 * area grows by 6 above and below, so two neighbours fill the gap of 12 in styles.buttons exactly;
 * whoever changes one number must change the other, or the areas overlap.
 */
function FooterButton(props: { icon: GlyphName; text: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <VeskSecondaryButton
      aria-label={props.text}
      iconName={props.icon}
      textColor={colors.mainTextColor}
      onPress={props.onPress}
      hitSlop={{ top: 6, bottom: 6 }} // as far as the next button's area
      style={[styles.button, { backgroundColor: colors.backgroundSkinColor }]}
    >
      <Text numberOfLines={1} style={[T80, styles.text, { color: colors.mainTextColor }]}>
        {props.text}
      </Text>
    </VeskSecondaryButton>
  );
}

type Props = { person: Sender; navigation: RootNavigation; openSettings: () => void };

export function MenuFooter({ person, navigation, openSettings }: Props) {
  const { colors } = useTheme();
  // Without emailFeedbackTo there is nobody to write to, and the feedback button is left out. The
  // mail itself is put together only on the tap, from the person and group of the latest render.
  const group = useStoreSelector((state) => state.eventGroupConfig);

  return (
    <View>
      <LinkVesk
        text={eventGroupStrings.dontSee}
        onPress={() => openHelp(navigation, false)}
        style={styles.button}
      />
      <View style={styles.buttons}>
        <FooterButton icon="settings-3-line-vesk" text={sideMenu.settings} onPress={openSettings} />
        {group.emailFeedbackTo ? (
          <FooterButton
            icon="feedback-line-vesk"
            text={sideMenu.feedback}
            onPress={() => networkValidator(() => sendEmail(feedbackMail(person, group)))}
          />
        ) : null}
        <FooterButton
          icon="star-line-vesk"
          text={sideMenu.rateUs}
          onPress={() => networkValidator(rateApp)}
        />
      </View>
      <View style={styles.branding}>
        <PoweredByTarvolo />
      </View>
      <View style={styles.version}>
        <AppVersion textStyle={{ color: colors.mainTextColor }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Its icon stands under the others of the menu; only what lights up reaches further. */
  button: { alignSelf: 'flex-start', marginLeft: -8, maxWidth: '110%' },
  buttons: { marginTop: VERTICAL_MARGIN_CURRENT, gap: 12 },
  text: { flexShrink: 1 },
  /** Keeps its distance also where there is none. */
  branding: { minHeight: VERTICAL_MARGIN_CURRENT },
  version: { flexDirection: 'row', marginLeft: 24 },
});
