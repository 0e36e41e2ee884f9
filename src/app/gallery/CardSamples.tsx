/*
 * Shows the cards and the smaller pieces that go into cards, each in the states that strain its
 * layout: very long and very short text, nobody to picture, a large number. Apart from Dots, which
 * remembers its page, everything is fixed data.
 */
import { useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { JoinCommunityImages } from '@/components/avatars/JoinCommunityImages';
import { CopyButton } from '@/components/buttons/CopyButton';
import { AboutCardVesk } from '@/components/cards/AboutCardVesk';
import { AdditionalButtonsCardVesk } from '@/components/cards/AdditionalButtonsCardVesk';
import { AuthoredPlaceholder } from '@/components/cards/AuthoredPlaceholder';
import { ContactInfoCardVesk } from '@/components/cards/ContactInfoCardVesk';
import { IndexIndicatorsVesk } from '@/components/lists/IndexIndicatorsVesk';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';

/**
 * Long enough to be cut, since its sample limits the description to three lines; the short sample
 * beside it sets no limit.
 */
const LONG =
  'Three days by the water for people who build things that last: talks that end on time, workshops where you use your hands, and one very long dinner table. There is always a quiet room, always something to eat, and nobody will ask you what you do before they ask you how you are.';
/**
 * Long on purpose, and shared by the contact card and the copy button.
 */
const email = 'the-whole-organising-committee@longwave-conference.example';

function Dots() {
  // onChoose is the setter itself, so the index that the indicators report is the one they get
  // back as selected. The sample opens on index 1 of four indicators.
  const [page, setPage] = useState(1);
  return (
    <IndexIndicatorsVesk
      name="Page"
      numOfIndicators={4}
      selectedIndicatorIndex={page}
      onChoose={setPage}
    />
  );
}

/**
 * Holds no state, so choosing a page redraws Dots alone and leaves the other samples as they are.
 */
export const CardSamples = () => (
  <>
    <Samples
      width="card"
      title="Cards"
      samples={{
        'About, long': (
          <AboutCardVesk title="About Longwave" description={LONG} numberOfLines={3} />
        ),
        'About, short': <AboutCardVesk description="One evening, one table." />,
        Buttons: (
          <AdditionalButtonsCardVesk
            buttons={[
              { name: 'What’s for Lunch?', url: '/menu' },
              { name: 'Last Boats Home, and How to Get There Without Getting Wet', url: '/boats' },
            ]}
          />
        ),
        'A message to come': <AuthoredPlaceholder />,
        Contact: <ContactInfoCardVesk email={email} website="https://longwave.example" />,
      }}
    />
    <Samples
      title="Pieces of cards"
      samples={{
        'Nobody yet': <JoinCommunityImages peopleWithImages={[]} />,
        'Many members': <JoinCommunityImages total={12_345} peopleWithImages={[]} />,
        Running: <BroadcastingNowVesk />,
        Copy: <CopyButton text={email} name="Email" />,
        Pages: <Dots />,
      }}
    />
  </>
);
