/*
 * Looks up a session's sponsors in the store by their ids and lists them under a title, or draws
 * nothing if none is known. The store also says whether a follow or an offer is loading, and the
 * rows are told so.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/agenda/components/session/SectionTitle';
import type { DecoratedSession } from '@/agenda/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { openSpecialOfferPopup } from '@/partners/actions';
import { PartnersListItemVesk } from '@/partners/embeds/PartnersListItemVesk';
import { getSponsorsById } from '@/partners/selectors';
import type { Partner } from '@/partners/types';

/** Who pays for a session. */
export const SessionSponsorsVesk = memo(({ session }: { session: DecoratedSession }) => {
  const dispatch = useStoreDispatch();
  const known = useStoreSelector(getSponsorsById);
  const { isLoadingFollowOrOffer, loadingFollowOrOfferType } = useStoreSelector(
    (state) => state.partners,
  );
  // React calls the outer function once and keeps the inner one as the state, so the rows get the
  // same openOffer on each render.
  const [openOffer] = useState(
    () => (partner: Partner) => dispatch(openSpecialOfferPopup(partner)),
  );
  // Keeps the session's order and drops ids that the store doesn't know. With ids 3 and 8 and just
  // 3 in the store, one row is left.
  const sponsors = session.sponsors.flatMap((id) => known[id] ?? []);
  if (sponsors.length === 0) return null;

  // isLast is reckoned from the sponsors found, so an unknown id at the end doesn't take the mark
  // from the last visible row.
  return (
    <View style={styles.section}>
      <SectionTitle style={styles.title}>
        {session.sponsorsTitle || agenda.sponsoredBy}
      </SectionTitle>
      {sponsors.map((partner, index) => (
        <PartnersListItemVesk
          key={partner.id}
          data={partner}
          isLast={index === sponsors.length - 1}
          isLoadingFollowOrOffer={isLoadingFollowOrOffer}
          loadingFollowOrOfferType={loadingFollowOrOfferType}
          openSpecialOfferPopup={openOffer}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    marginVertical: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  title: { marginVertical: VERTICAL_MARGIN_CURRENT / 2 },
});
