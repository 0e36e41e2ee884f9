import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DynamicPersonDetails } from '@/community/components/contactCard/DynamicPersonDetails';
import { matchmakingContactSelector } from '@/community/matchmakingSelectors';
import { contactExchangeSelector } from '@/community/networkingSelectors';
import type { ContactCard } from '@/community/types';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { Avatar } from '@/components/avatars/Avatar';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Divider } from '@/components/lists/Divider';
import { Layer } from '@/components/overlays/Layer';
import { Text } from '@/components/text/Text';
import { IS_IOS } from '@/foundation/constants';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { contactExchangePreview } from '@/foundation/texts';
import { GREY_400, GREY_600 } from '@/foundation/theme/colors';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T70, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { splitName } from '@/foundation/utilities/names';

type Props = { visible: boolean; closeModal: () => void };

/** The person's own contact card, as somebody sees it who exchanges contacts with them. */
export const ContactExchangePreview = ({ visible, closeModal }: Props) => (
  <Layer
    isShown={visible}
    title={contactExchangePreview.previewCard}
    animationType="slide"
    onBack={closeModal}
  >
    <Sheet closeModal={closeModal} />
  </Layer>
);

function Sheet({ closeModal }: Pick<Props, 'closeModal'>) {
  const { colors, colorMode } = useTheme();
  const { top, bottom, left: marginLeft, right: marginRight } = useSafeAreaInsets();
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const { header, contact } = useStoreSelector(
    hasMatchmaking ? matchmakingContactSelector : contactExchangeSelector,
  );
  const marginTop = Math.max(VERTICAL_MARGIN_CURRENT * (IS_IOS ? 3 : 0.75), top);
  const place = { marginTop, marginLeft, marginRight };
  return (
    <View style={[styles.sheet, place, { backgroundColor: colors.mainColor }]}>
      <Header {...header} closeModal={closeModal} />
      <View style={[styles.body, { backgroundColor: colors.backgroundSkinColor }]}>
        <Text style={[T81, { color: colorMode === 'dark' ? GREY_400 : GREY_600 }]}>
          {contactExchangePreview.exchangeInfo.replace('{{name}}', () => header.name.trim())}
        </Text>
        <Divider style={styles.belowInfo} />
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          <DynamicPersonDetails person={contact} />
        </ScrollView>
      </View>
    </View>
  );
}

function Header({
  name,
  image,
  title,
  company,
  closeModal,
}: ContactCard['header'] & Pick<Props, 'closeModal'>) {
  const { buttonTextColor: color } = useTheme().colors;
  const small = [T81, { color }];
  return (
    <View style={styles.header}>
      <Avatar
        {...splitName(name)}
        imageUrl={image}
        size={63}
        style={[styles.picture, { borderColor: color }]}
      />
      <View style={styles.names}>
        <Text role="heading" numberOfLines={1} style={[T70, { color }]}>
          {name}
        </Text>
        <AttendeeShortBio
          title={title}
          company={company}
          titleTextStyle={small}
          companyTextStyle={small}
        />
      </View>
      <TertiaryButtonVesk name="close-line-vesk" buttonTextColor={color} onPress={closeModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'flex-start', padding: 24, paddingRight: 12 },
  picture: { marginRight: 12, borderWidth: 2 },
  names: { flex: 1 },
  body: {
    flex: 1,
    paddingTop: 24,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  belowInfo: { marginVertical: 12 },
});
