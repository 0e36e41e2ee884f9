import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/api/pushRegistration';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { isStayConnectedVisibleSelector } from '@/foundation/popup/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { writeClipboard } from '@/platform/clipboard';

/** Empty until the device has one. It waits for the person's answer to the question for alerts. */
function useToken(ask?: () => Promise<string | null>) {
  const [token, setToken] = useState('');
  const isAsked = useStoreSelector(isStayConnectedVisibleSelector);
  useEffect(() => {
    if (!isAsked)
      ask?.().then(
        (found) => setToken(found ?? ''),
        () => {},
      );
  }, [isAsked, ask]);
  return token;
}

const TokenRow = ({ name, token }: { name: string; token: string }) => (
  <View>
    <View style={styles.title}>
      <Text style={T60}>{name}</Text>
      <TertiaryButtonVesk
        name="clipboard-line"
        aria-label={`Copy ${name}`}
        size={16}
        buttonTextColor={T71.color as string}
        onPress={() => writeClipboard(token)}
      />
    </View>
    <Text selectable style={T71}>
      {token}
    </Text>
  </View>
);

/** By which a push can be sent to this very device. */
export function PushTokens() {
  const token = useToken(push.getToken);
  const appleToken = useToken(push.getAppleToken);
  return (
    <View style={styles.tokens}>
      <TokenRow name="FCM push token" token={token} />
      {push.getAppleToken ? <TokenRow name="APN push token" token={appleToken} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tokens: { marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  title: { flexDirection: 'row', alignItems: 'center' },
});
