/*
 * Lists an email address and a website, each with a button to copy it and a button to act on it.
 * ContactInfo only lays out the two rows and calls the actions it is given. ContactInfoCardVesk
 * supplies those actions: it starts an email or opens the website in a web view, and tracks either
 * press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { TarvoWebViewModal } from '@/components/browser/TarvoWebViewModal';
import { CopyButton } from '@/components/buttons/CopyButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { CardTitle } from '@/components/cards/CardTitle';
import { Text } from '@/components/text/Text';
import { sendEmail } from '@/foundation/links/sendEmail';
import { eventHome } from '@/foundation/texts';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { BUTTON_SMALL_HEIGHT, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71_MEDIUM } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';

type RowProps = {
  label: string;
  value?: string;
  /** What the toast says was copied. */
  copied: string;
  icon: GlyphName;
  action: string;
  onPress: () => void;
};

/**
 * One line of the list: label and value on the left with the copy button, and the round action
 * button on the right.
 */
function Row({ label, value, copied, icon, action, onPress }: RowProps) {
  const { colors } = useTheme();
  // A missing or empty value removes the whole row, so an action can only be pressed when there is
  // something to act on.
  if (!value) return null;
  // Fills the disc behind the glyph and is also what its pressed colour is derived from.
  const { mainColor } = colors;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={[T71_MEDIUM, styles.label, { color: colors.mainTextColor }]}>{label}: </Text>
        <View style={styles.value}>
          <Text
            numberOfLines={1}
            style={[T71_MEDIUM, styles.address, { color: colors.mainTitleColor }]}
          >
            {value}
          </Text>
          <CopyButton text={value} name={copied} />
        </View>
      </View>
      <TertiaryButtonVesk
        aria-label={action}
        name={icon}
        size={ICON_SMALL_SIZE_CURRENT}
        buttonTextColor={colors.buttonTextColor}
        backgroundColor={mainColor}
        activeBackgroundColor={derivePressedColor(mainColor)}
        pressedBackgroundOffset={DISC_EDGE}
        marginLeft={DISC_EDGE}
        marginRight={DISC_EDGE}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Kept apart from the contact data, so that ContactInfoCardVesk can take the data alone and
 * provide the actions itself.
 */
type Actions = { emailAction: () => void; websiteAction: () => void };

/**
 * Exported without the card, for callers that have actions of their own. With one value missing
 * the other row stands alone, without a gap.
 */
export const ContactInfo = ({ email, website, emailAction, websiteAction }: Contact & Actions) => (
  <View style={styles.rows}>
    <Row
      label={eventHome.email}
      value={email}
      copied="Email"
      icon="mail-line-vesk"
      action="Write an email"
      onPress={emailAction}
    />
    <Row
      label={eventHome.webSite}
      value={website}
      copied="Website"
      icon="global-line-vesk"
      action="Open the website"
      onPress={websiteAction}
    />
  </View>
);

type Contact = { email?: string; website?: string };

/** How to reach an organiser or a partner. */
export function ContactInfoCardVesk({ email, website }: Contact) {
  const { colors } = useTheme();
  // The address itself is not kept in state: the modal always gets the current website, and this
  // only says whether it is shown.
  const [showWebView, setShowWebView] = useState(false);
  // Both buttons report the same type and differ only in the name.
  const track = (name: string) => trackButtonClick(buttonClickTypes.eventHomePageBtnType, name);
  return (
    <View style={styles.card}>
      <CardTitle text={eventHome.contactInfo} color={colors.mainTitleColor} />
      <ContactInfo
        email={email}
        website={website}
        emailAction={() => {
          // The row is only there when email is not empty, so there is an address by the time this
          // runs.
          sendEmail({ to: email });
          track(buttonClickTypes.organizerEmailName);
        }}
        websiteAction={() => {
          track(buttonClickTypes.organizerWebsiteName);
          setShowWebView(true);
        }}
      />
      <TarvoWebViewModal
        url={website}
        showWebView={showWebView}
        closeModal={() => setShowWebView(false)}
      />
    </View>
  );
}

/** From a glyph to the edge of the disc behind it. */
const DISC_EDGE = (BUTTON_SMALL_HEIGHT - ICON_SMALL_SIZE_CURRENT) / 2;

/**
 * The least height of a row equals the disc, which is the glyph plus DISC_EDGE on both sides. The
 * address may shrink, so a long one is cut and the copy button beside it stays visible.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: BUTTON_SMALL_HEIGHT },
  texts: { flex: 1, gap: 2 },
  label: { opacity: 0.7 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { flexShrink: 1 },
});
