import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {
  type ApiCallTrace,
  apiCalls,
  responses,
  TRACING_SWITCH,
  withNewest,
} from '@/api/callTracing';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { CallFields, CallRow } from '@/components/developer/CallRow';
import { TarvoModal } from '@/components/overlays/TarvoModal';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';
import { GREY_400, WHITE } from '@/foundation/theme/colors';
import { T60, T81 } from '@/foundation/theme/textStyles';
import { DraggableView } from '@/platform/draggable';

const Line = () => <View style={styles.line} />;

function Calls({ style, onClose }: { style?: StyleProp<ViewStyle>; onClose: () => void }) {
  const { SCREEN_WIDTH, SCREEN_HEIGHT } = useOrientationChange();
  const [traces, setTraces] = useState(responses);
  const [chosen, setChosen] = useState<ApiCallTrace>();
  const list = useRef<FlatList>(null);

  useEffect(
    () => apiCalls.watch((trace) => setTraces((earlier) => withNewest(earlier, trace))),
    [],
  );

  return (
    <DraggableView
      minPointers={2}
      style={[styles.box, { width: SCREEN_WIDTH, height: SCREEN_HEIGHT / 2 }, style]}
    >
      <Text style={T60}>Drag with two fingers</Text>
      <Text style={T81}>(options + shift + click on iOS Simulator)</Text>
      <FlatList
        ref={list}
        data={[...traces].reverse()}
        renderItem={({ item }) => <CallRow trace={item} onOpen={() => setChosen(item)} />}
        ItemSeparatorComponent={Line}
        onContentSizeChange={() => list.current?.scrollToOffset({ offset: 0 })}
        style={styles.list}
      />
      <View style={styles.buttons}>
        <VeskSecondaryButton text="Clear" onPress={() => setTraces([])} />
        <VeskSecondaryButton text="Close" onPress={onClose} />
      </View>
      <TarvoModal isVisible={Boolean(chosen)} closeModal={() => setChosen(undefined)}>
        <ScrollView style={styles.page} contentContainerStyle={styles.details}>
          <CallFields fields={chosen ?? {}} />
        </ScrollView>
      </TarvoModal>
    </DraggableView>
  );
}

/** The app's calls to the server in a box over the screen, for a developer who switched it on. */
export function ApiCallTracing({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    asyncStorageSafeGet(TRACING_SWITCH).then((stored) => setIsOn(Boolean(stored)));
  }, []);

  function close() {
    setIsOn(false);
    asyncStorageSafeSet(TRACING_SWITCH, false);
  }
  return isOn ? <Calls style={style} onClose={close} /> : null;
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 100,
    flex: 0,
    borderWidth: 1,
    borderColor: 'black',
    backgroundColor: WHITE,
  },
  list: { alignSelf: 'stretch', paddingHorizontal: 8 },
  line: { height: 1, backgroundColor: GREY_400 },
  buttons: { flexDirection: 'row', gap: 16, padding: 8 },
  page: { backgroundColor: WHITE },
  details: { padding: 16 },
});
