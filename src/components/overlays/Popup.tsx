import type { ReactNode } from 'react';
import type { ModalProps, StyleProp, ViewStyle } from 'react-native';
import { PopupCard, type PopupCardProps } from '@/components/overlays/PopupCard';
import { Backdrop, PopupLayer } from '@/components/overlays/PopupLayer';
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
  /** The hardware back button, and Escape in a browser. Left out: closes what `openPopup` opened. */
  onBack?: () => void;
};

/** The app's dialog. No press closes it: whoever opened it does that in the callbacks. */
export function Popup<ContentProps extends object>({
  showPopup = false,
  type = TYPES.alert,
  animationType,
  component,
  componentProps,
  style,
  onBack,
  ...card
}: Props<ContentProps>) {
  const dispatch = useStoreDispatch();
  const content = component?.(componentProps ?? ({} as ContentProps));
  return (
    <PopupLayer
      isShown={showPopup}
      title={card.title}
      animationType={animationType}
      onBack={onBack ?? (() => dispatch(closePopup()))}
      style={style}
    >
      {type === TYPES.fullscreen ? (
        content
      ) : (
        <>
          <PopupCard {...card} type={type} component={content} />
          <Backdrop onPress={card.onPressOut ?? card.onDecline} />
        </>
      )}
    </PopupLayer>
  );
}
