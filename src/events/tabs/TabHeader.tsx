/*
 * Chooses what stands in the header of a tab: a logo, a title or neither in the middle, and on the
 * left either a way back to the More list or the usual left part. The tab's type decides on the
 * logo, while isListed decides on the back button and has a say in the title.
 */
import { memo } from 'react';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader } from '@/components/headers/CustomHeader';
import { HeaderLeft } from '@/events/embeds/HeaderLeft';
import { HeaderLogo } from '@/events/embeds/HeaderLogo';
import { TabHeaderRight } from '@/events/embeds/TabHeaderRight';
import { backToMore } from '@/events/tabs/backToMore';
import { tabTitle } from '@/events/tabs/shareOut';
import type { NamedTab } from '@/foundation/event/types';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

/**
 * Typed as plain strings so that includes accepts whatever type a tab has.
 */
const WITH_LOGO: string[] = [TAB_TYPES.HOME, TAB_TYPES.MORE];
/** These name themselves on their page. */
const UNTITLED: string[] = [
  TAB_TYPES.TWEETS,
  TAB_TYPES.EXHIBITORS,
  TAB_TYPES.SPONSORS,
  TAB_TYPES.AGENDA,
];

export type TabHeaderProps = {
  tab: NamedTab;
  /** It was opened from the More list, and leads back there. */
  isListed: boolean;
};

/** Stays as it is while the person goes from tab to tab. */
export const TabHeader = memo(function TabHeader({ tab, isListed }: TabHeaderProps) {
  const dispatch = useStoreDispatch();
  const navigation = useScreenNavigation();
  // A listed polls tab shows its title, a listed agenda tab an empty one, and a tab with its own
  // place in the bar an empty one too.
  const hasTitle = isListed && !UNTITLED.includes(tab.type);
  return (
    <CustomHeader
      title={hasTitle ? tabTitle(tab) : ''}
      headerTitle={WITH_LOGO.includes(tab.type) ? () => <HeaderLogo /> : undefined}
      headerLeft={() =>
        isListed ? (
          <BackButton onPress={() => backToMore(navigation, dispatch)} />
        ) : (
          <HeaderLeft navigation={navigation} />
        )
      }
      headerRight={() => <TabHeaderRight tab={tab} />}
    />
  );
});
