import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { Backdrop, PopupLayer } from '@/components/overlays/PopupLayer';
import { RatingCard } from '@/engagement/components/RatingCard';
import type { RatingChange } from '@/engagement/types';
import { agenda } from '@/foundation/texts';
import { POPUP_BACKGROUND_OPACITY } from '@/foundation/theme/colors';

type Props = {
  /** What the person is about to send: 1 to 5 stars or 0 for none, and a feedback. */
  ratingIndex: number;
  ratingText: string;
  openRatePopup: () => void;
  /** The popup is about to open. */
  isReading?: boolean;
  rateSession: (change: RatingChange) => void;
  isRating: boolean;
  /** It is too early: the popup only says so. */
  isDisabled: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The button that offers to rate a session, and the popup for it. The page keeps what it holds. */
export function RateSessionVesk({ openRatePopup, isReading, isRating, style, ...rating }: Props) {
  const cancel = () => rating.rateSession({ cancel: true });
  return (
    <>
      <PrimaryAccessibilityButton
        text={agenda.rate}
        icon={rating.ratingIndex > 0 ? 'star-fill-vesk' : 'star-line-vesk'}
        isLoading={isReading}
        disabled={isReading}
        onPress={openRatePopup}
        style={style}
      />
      <PopupLayer isShown={isRating} title={agenda.rateSession} onBack={cancel} style={darkened}>
        <RatingCard {...rating} />
        <Backdrop onPress={cancel} />
      </PopupLayer>
    </>
  );
}

const darkened = { backgroundColor: `rgba(0, 0, 0, ${POPUP_BACKGROUND_OPACITY})` };
