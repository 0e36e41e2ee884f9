import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { requestCommunityJoin, resetError } from '@/community/services/classicMembership';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { InputField } from '@/components/inputs/InputField';
import { TarvoToast } from '@/components/overlays/TarvoToast';
import { Text } from '@/components/text/Text';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useShake } from '@/foundation/hooks/useShake';
import { useTimeout } from '@/foundation/hooks/useTimeout';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  code: string;
  setCode: (code: string) => void;
  join: () => void;
  isLoading: boolean;
  isDisabled: boolean;
};

/** Milliseconds for which a refused code is called invalid. */
const COMPLAINT = 1500;

/** The way into a private community. Who has no code asks the organiser. */
export function JoinWithCode({ code, setCode, join, isLoading, isDisabled }: Props) {
  const dispatch = useStoreDispatch();
  const { colors, colorMode } = useTheme();
  const eventId = useStoreSelector(eventIdSelector);
  const { isError, isJoinRequested, isRequestingToJoin } = useStoreSelector(
    (state) => state.community,
  );
  const [hasAsked, setHasAsked] = useState(false);
  const shake = useShake(isError, COMPLAINT);
  useTimeout(() => dispatch(resetError()), isError ? COMPLAINT : null);

  const { mainColor, mainTitleColor, mainTextColor, backgroundSkinColor, buttonTextColor } = colors;
  const askToJoin = async () => setHasAsked(await dispatch(requestCommunityJoin(eventId)));

  return (
    <View style={styles.form}>
      <Text role="heading" style={[T40, styles.text, { color: mainTitleColor }]}>
        {`${community.joinPrivateTitleStart}\n${community.joinPrivateTitleEnd}`}
      </Text>
      <Text style={[T71, styles.text, { color: mainTextColor }]}>
        {community.joinPrivateExplanation}
      </Text>
      <Animated.View style={[styles.wide, shake]}>
        <InputField
          value={code}
          onChangeText={setCode}
          onSubmitEditing={join}
          returnKeyType="go"
          placeholder={community.enterCode}
          isError={isError}
          errorMessage={community.errorJoinPrivateCommunity}
          borderColor={colorMode === 'dark' ? OFF_WHITE_100 : OFF_WHITE_600}
          inputStyle={{
            backgroundColor: deriveInputBgColor({
              colorMode,
              backgroundColor: backgroundSkinColor,
            }),
          }}
          inputTextColor={mainTitleColor}
          selectionColor={mainColor}
          placeholderTextColor={mainTextColor}
          width="100%"
        />
      </Animated.View>
      <VeskPrimaryButton
        text={community.join}
        isLoading={isLoading}
        wheelSpinner
        disabled={isDisabled}
        backgroundColor={mainColor}
        borderColor={mainColor}
        buttonTextColor={buttonTextColor}
        onPress={join}
        style={styles.wide}
      />
      <View style={styles.request}>
        {isJoinRequested ? null : (
          <LinkVesk
            text={community.requestToJoinCommunity}
            disabled={isRequestingToJoin}
            onPress={askToJoin}
          />
        )}
        {hasAsked ? (
          <TarvoToast
            isAnimated
            iconName="checkbox-circle-line-vesk"
            message={community.requestToJoinCommunityIsSent}
            style={styles.toast}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {
    alignItems: 'center',
    gap: 2 * VERTICAL_MARGIN_CURRENT,
    width: '100%',
    maxWidth: 448,
    paddingHorizontal: 1.5 * HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  text: { textAlign: 'center' },
  wide: { width: '100%' },
  /** The answer takes the link's place, and moves nothing. */
  request: { justifyContent: 'center', height: 48 },
  toast: { pointerEvents: 'none' }, // it stays there once it can't be seen
});
