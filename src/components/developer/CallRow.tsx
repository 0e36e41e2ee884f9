import { StyleSheet, View } from 'react-native';
import type { ApiCallTrace } from '@/api/callTracing';
import { PressArea } from '@/components/buttons/PressArea';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { INDICATOR_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T80, T81 } from '@/foundation/theme/textStyles';
import { writeClipboard } from '@/platform/clipboard';

const SHORT: (keyof ApiCallTrace)[] = ['isError', 'url', 'method', 'requestData', 'status'];

const shorten = (trace: ApiCallTrace) => {
  const fields = [...SHORT];
  if (trace.isError) fields.push('responseData', 'code');
  if (trace.responseUrl !== trace.url) fields.push('responseUrl');
  return Object.fromEntries(fields.map((field) => [field, trace[field]]));
};

/** Field by field; what has no value is left out. */
export const CallFields = ({ fields }: { fields: Partial<ApiCallTrace> }) =>
  Object.entries(fields)
    .filter(([, value]) => value)
    .map(([name, value]) =>
      name === 'isError' ? (
        <Text key={name} style={[T80, { color: INDICATOR_COLOR_CURRENT }]}>
          Error
        </Text>
      ) : (
        <Text key={name} selectable style={T81}>
          {`${name}: ${JSON.stringify(value)}`}
        </Text>
      ),
    );

/** One call in short. A press opens all of it. */
export const CallRow = ({ trace, onOpen }: { trace: ApiCallTrace; onOpen: () => void }) => (
  <View style={styles.row}>
    <PressArea aria-label={`${trace.method} ${trace.url}`} style={styles.fields} onPress={onOpen}>
      <CallFields fields={shorten(trace)} />
    </PressArea>
    <TertiaryButtonVesk
      name="clipboard-line"
      aria-label="Copy"
      size={16}
      buttonTextColor={T81.color as string}
      onPress={() => writeClipboard(JSON.stringify(trace))}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 4 },
  fields: { flex: 1 },
});
