import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { InputField } from '@/components/inputs/InputField';
import { Text } from '@/components/text/Text';
import {
  builtInHosts,
  CHOSEN_HOSTS,
  restartWithHosts,
  type ServerHosts,
} from '@/foundation/configuration/serverHosts';
import { onError } from '@/foundation/errors/onError';
import { asyncStorageSafeGet } from '@/foundation/storage/safeStorage';
import { OFF_WHITE_200 } from '@/foundation/theme/colors';
import { T50, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Field = keyof ServerHosts;

const labels: Record<Field, string> = {
  serverName: 'API',
  accounts: 'Accounts',
  eventsUrl: 'Events',
  timelineUrl: 'Timeline',
};
const fields = Object.keys(labels) as Field[];

const withoutScheme = (typed: string) => typed.replace(/^.*https?:\/\//, '');

/** Leads the app to other servers. */
export function EnvConfigForm() {
  const { colors } = useTheme();
  const [hosts, setHosts] = useState(builtInHosts);
  const [missing, setMissing] = useState<Field[]>([]);

  useEffect(() => {
    asyncStorageSafeGet(CHOSEN_HOSTS).then((chosen) =>
      setHosts((shown) => ({ ...shown, ...(chosen as Partial<ServerHosts> | null) })),
    );
  }, []);

  function update(chosen: ServerHosts) {
    const empty = fields.filter((field) => !chosen[field]);
    setMissing(empty);
    if (empty.length > 0) return;
    const bare = fields.map((field) => [field, withoutScheme(chosen[field])]);
    restartWithHosts(Object.fromEntries(bare)).catch((error) => onError({ error }));
  }

  const text = [T71, styles.text, { color: colors.mainTextColor }];
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
      <Text role="heading" style={[T50, { color: colors.mainTitleColor }]}>
        Environment Config
      </Text>
      <Text style={text}>* environment should has public access or device VPN should be on</Text>
      {fields.map((field) => (
        <InputField
          key={field}
          label={labels[field]}
          value={hosts[field]}
          onChangeText={(typed) => setHosts({ ...hosts, [field]: typed })}
          isError={missing.includes(field)}
          errorMessage="field is required"
          placeholder="your-domain"
          borderColor={OFF_WHITE_200}
          maxLength={500}
          minHeight={42}
          showResetIcon
        />
      ))}
      <Text style={text}>Updating environment will trigger global state cleanup!</Text>
      <View style={styles.buttons}>
        <VeskPrimaryButton text="Update" onPress={() => update(hosts)} />
        <VeskPrimaryButton text="Reset To Defaults" onPress={() => update(builtInHosts)} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { alignItems: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 16 },
});
