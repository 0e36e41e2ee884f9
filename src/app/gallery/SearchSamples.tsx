/*
 * Shows the search header in two forms: one opened and closed by a button below it, and a one-line
 * form without that button. Term and open state live in the sample, so each form keeps its own.
 */
import { useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { SearchHeader } from '@/components/search/SearchHeader';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { cardContentWidthCurrent } from '@/foundation/theme/sizes';

function Search({ oneliner }: { oneliner?: boolean }) {
  // Samples adds no margin at screen width, so the header itself is held to the width of a card's
  // content.
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH);
  const [searchTerm, updateSearchTerm] = useState('');
  const [searchActive, setSearchActive] = useState(false);
  // Given to the header as well as to the button, so both switch the same state.
  const toggleSearch = () => setSearchActive(!searchActive);
  return (
    <>
      <SearchHeader
        {...{ searchTerm, updateSearchTerm, searchActive, toggleSearch, oneliner }}
        isHeaderShown
        hasNavigationHeader={!oneliner}
        style={{ width }}
      />
      {oneliner ? null : <TertiaryButtonVesk name="search-line-vesk" onPress={toggleSearch} />}
    </>
  );
}

export const SearchSamples = () => (
  <Samples
    width="screen"
    title="SearchHeader"
    samples={{ toggled: <Search />, 'always there': <Search oneliner /> }}
  />
);
