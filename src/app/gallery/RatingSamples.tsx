/*
 * Shows the rating of a session and its popup. The first section keeps state, so a rating can be
 * edited, saved or dropped; the second draws the popup's card alone, with a handler that does
 * nothing.
 */
import { useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { RatingCard } from '@/engagement/components/RatingCard';
import { RateSessionVesk } from '@/engagement/embeds/RateSessionVesk';
import type { RatingChange } from '@/engagement/types';

const LONG =
  'I came for the trains and stayed for the timetables. The speaker showed a map on which every line is late by the same four minutes, and explained why that is the best thing that ever happened to the people on the platform. '.repeat(
    3,
  );

const unrated = { ratingIndex: 0, ratingText: '' };

/** Keeps a rating as the page of a session does. */
function Rating({ isDisabled = false, saved: first = unrated }) {
  const [saved, setSaved] = useState(first);
  // Runs ahead of saved while a rating is being changed: with 4 saved and 2 picked, saving makes
  // both 2, and cancelling takes this back to 4.
  const [edited, setEdited] = useState(first);
  const [isRating, setIsRating] = useState(false);

  function rateSession(change: RatingChange) {
    // An edit returns here, so the popup stays open; only a save or a cancel gets to the last
    // line.
    if ('ratingIndex' in change) return setEdited(change);
    if ('save' in change) setSaved(edited);
    else setEdited(saved);
    setIsRating(false);
  }
  return (
    <RateSessionVesk
      {...edited}
      {...{ rateSession, isRating, isDisabled }}
      openRatePopup={() => setIsRating(true)}
    />
  );
}

/**
 * Spread first into the cards, so the last sample can override isDisabled with true.
 */
const still = { rateSession: () => {}, isDisabled: false };

export const RatingSamples = () => (
  <>
    <Samples
      title="RateSessionVesk"
      samples={{
        'not rated': <Rating />,
        rated: <Rating saved={{ ratingIndex: 4, ratingText: 'Good coffee' }} />,
        'too early': <Rating isDisabled />,
      }}
    />
    <Samples
      width="card"
      title="Its popup"
      samples={{
        'not rated': <RatingCard {...still} {...unrated} />,
        'rated, long text': <RatingCard {...still} ratingIndex={4} ratingText={LONG} />,
        'too early': <RatingCard {...still} {...unrated} isDisabled />,
      }}
    />
  </>
);
