import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { joinCommunity, togglePeople } from '@/community/actions';
import { JoinWithCode } from '@/community/components/join/JoinWithCode';
import { JoinCommunityContentWrapper } from '@/community/embeds/JoinCommunityContentWrapper';
import { getEvent, useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** A shorter code is none. */
const SHORTEST_CODE = 2;

/** Takes people into the community: into a private one by the organiser's code. */
export function JoinStep1() {
  const dispatch = useStoreDispatch();
  const { id: eventId, privacy } = useStoreSelector(getEvent);
  const userId = useStoreSelector((state) => state.userProfile.userProfileData.id);
  const isVenue = useIsVenueCommunityEnabled();
  const isLoading = useStoreSelector(
    (state) => (isVenue ? state.people : state.community).isLoadingJoin,
  );
  const [code, setCode] = useState('');

  function join() {
    if (isLoading) return;
    Keyboard.dismiss();
    if (isVenue) dispatch(togglePeople({ eventId, isHidden: false }));
    else dispatch(joinCommunity({ userId, eventId, code: code.trim() }));
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {privacy === 'PUBLIC' ? (
          <JoinCommunityContentWrapper
            microcopy={community.joinCommunity}
            isLoading={isLoading}
            onPress={join}
          />
        ) : (
          <JoinWithCode
            code={code}
            setCode={setCode}
            join={join}
            isLoading={isLoading}
            isDisabled={!isVenue && code.length < SHORTEST_CODE}
          />
        )}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
