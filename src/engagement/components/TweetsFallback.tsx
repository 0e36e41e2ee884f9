import { StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { viewTwitterProfilePage } from '@/foundation/links/profileLinks';
import { tweets } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The way to an account on X whose posts the app can't show. */
export function TweetsFallback({ twitterHandle }: { twitterHandle: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <CustomIcon name="x-logo" size={48} color={colors.mainTextColor} />
      <Text style={[T71, { color: colors.mainTextColor }]}>{tweets.couldNotLoad}</Text>
      <VeskPrimaryButton
        text={tweets.browseOnX}
        backgroundColor={colors.mainColor}
        borderColor={colors.mainColor}
        buttonTextColor={colors.buttonTextColor}
        style={styles.button}
        onPress={() => viewTwitterProfilePage(null, twitterHandle)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  button: { width: 186 },
});
