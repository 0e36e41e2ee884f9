import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { chat, errors, inbox } from '@/foundation/texts';
import { BIG_ICON_SIZE_CURRENT, HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';

type Props = {
  isSearch: boolean;
  isFirstLoadChats: boolean;
  mainTextColor: string;
  /** The conversations could not be loaded. Loads them again. */
  retry?: () => void;
};

/** In place of conversations. */
export function EmptyMessageList({
  isSearch,
  isFirstLoadChats,
  mainTextColor: color,
  retry,
}: Props) {
  const { isConnected } = useIsConnected();
  const line = (text: string, style = T60) => (
    <Text style={[style, styles.text, { color }]}>{text}</Text>
  );

  function content(): ReactNode {
    if (isFirstLoadChats && !isConnected) return line(errors.noConnection);
    if (isFirstLoadChats) return <Spinner loaderSize={{ width: 40, height: 40 }} />;
    if (retry && !isSearch) {
      return (
        <>
          {line(inbox.cannotLoad)}
          <LinkVesk text={chat.tryAgain} onPress={retry} />
        </>
      );
    }
    if (!isSearch) {
      return (
        <>
          {line(inbox.goAhead)}
          {line(inbox.yet)}
        </>
      );
    }
    return (
      <>
        <CustomIcon name="search-line-vesk" size={BIG_ICON_SIZE_CURRENT} color={color} />
        {line(inbox.noSearchResults)}
        {line(inbox.actionCallNoSearchResults, T71)}
      </>
    );
  }

  return (
    <View aria-live="polite" style={styles.space}>
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  space: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  text: { textAlign: 'center' },
});
