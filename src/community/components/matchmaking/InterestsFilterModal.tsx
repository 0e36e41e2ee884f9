import { StyleSheet } from 'react-native';
import { InterestsFilter } from '@/community/components/matchmaking/InterestsFilter';
import { usePopupInFront } from '@/community/components/matchmaking/usePopupInFront';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { Notice } from '@/components/lists/Notice';
import { isPopupVisibleSelector } from '@/foundation/popup/selectors';
import type { PopupDescription } from '@/foundation/popup/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { matchmaking } from '@/foundation/texts';

const onboarding: PopupDescription = {
  type: 'fullscreen',
  title: matchmaking.interestsTitle, // for screen readers
  component: <InterestsFilter />,
};

/** Asks for interests, and draws nothing itself until somebody goes back from that question. */
export function InterestsFilterModal() {
  const open = usePopupInFront(onboarding);
  if (useStoreSelector(isPopupVisibleSelector)) return null;
  return (
    <Notice hasPicture title={matchmaking.interestsTitle} text={matchmaking.interestsDescription}>
      <PrimaryAccessibilityButton text={matchmaking.next} onPress={open} style={styles.next} />
    </Notice>
  );
}

const styles = StyleSheet.create({ next: { minWidth: 180, marginTop: 16 } });
