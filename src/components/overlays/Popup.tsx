import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { PopupCard, type PopupCardProps } from '@/components/overlays/PopupCard';
import { closePopup } from '@/foundation/popup/actions';
import type { PopupType } from '@/foundation/popup/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

export const TYPES = { alert: 'alert', prompt: 'prompt', fullscreen: 'fullscreen' } as const;

type Props<ContentProps extends object> = Omit<PopupCardProps, 'component' | 'type'> & {
  showPopup?: boolean;
  type?: PopupType;
  animationType?: ModalProps['animationType'];
  /** In place of the message. Of a full-screen popup it is all there is. */
  component?: (props: ContentProps) => ReactNode;
  componentProps?: ContentProps;
  style?: StyleProp<ViewStyle>;
};

/**
 * The app's dialog. No press closes it: whoever opened it does that in the callbacks. Only the
 * hardware back button, and Escape in a browser, always close the app's popup.
 */
export function Popup<ContentProps extends object>({
  showPopup = false,
  type = TYPES.alert,
  animationType = 'fade',
  component,
  componentProps,
  style,
  ...card
}: Props<ContentProps>) {
  const dispatch = useStoreDispatch();
  const content = component?.(componentProps ?? ({} as ContentProps));
  return (
    <Modal
      aria-label={card.title}
      visible={showPopup}
      animationType={animationType}
      onRequestClose={() => dispatch(closePopup())}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
    >
      <KeyboardAvoidingView behavior="padding" style={[styles.layer, style]}>
        {type === TYPES.fullscreen ? (
          content
        ) : (
          <>
            <PopupCard {...card} type={type} component={content} />
            {/* Comes last, so that a screen reader and the keyboard start on the card. */}
            <Pressable
              testID="popup-backdrop"
              accessible={false}
              aria-hidden
              tabIndex={-1}
              onPress={card.onPressOut ?? card.onDecline}
              style={styles.backdrop}
            />
          </>
        )}
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 0 },
});
