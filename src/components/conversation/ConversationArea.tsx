import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/foundation/theme/useTheme';

/** The screen of a conversation: its messages and their input stay above the keyboard. */
export function ConversationArea({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The keyboard covers the free space at the bottom too.
      keyboardVerticalOffset={headerHeight - bottom}
      style={[styles.area, { backgroundColor: colors.backgroundSkinColor }]}
    >
      <View style={[styles.area, { paddingBottom: bottom }]}>{children}</View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
