import type { ComponentType } from 'react';
import { BrowserSamples } from '@/app/gallery/BrowserSamples';
import { ButtonSamples } from '@/app/gallery/ButtonSamples';
import { CardSamples } from '@/app/gallery/CardSamples';
import { ConversationSamples } from '@/app/gallery/ConversationSamples';
import { FormSamples } from '@/app/gallery/FormSamples';
import { InputSamples } from '@/app/gallery/InputSamples';
import { OverlaySamples } from '@/app/gallery/OverlaySamples';
import { PartnerSamples } from '@/app/gallery/PartnerSamples';
import { PeopleSamples } from '@/app/gallery/PeopleSamples';
import { PieceSamples } from '@/app/gallery/PieceSamples';
import { QuestionSamples } from '@/app/gallery/QuestionSamples';
import { RatingSamples } from '@/app/gallery/RatingSamples';
import { SearchSamples } from '@/app/gallery/SearchSamples';
import { SessionSamples } from '@/app/gallery/SessionSamples';
import { TagSamples } from '@/app/gallery/TagSamples';
import { TextSamples } from '@/app/gallery/TextSamples';

/** The pages of the gallery. A further family is one file that draws its samples, and one line here. */
export const families: Record<string, ComponentType> = {
  Browser: BrowserSamples,
  Buttons: ButtonSamples,
  Cards: CardSamples,
  Conversation: ConversationSamples,
  Form: FormSamples,
  Inputs: InputSamples,
  Overlays: OverlaySamples,
  Partners: PartnerSamples,
  People: PeopleSamples,
  Pieces: PieceSamples,
  Questions: QuestionSamples,
  Rating: RatingSamples,
  Search: SearchSamples,
  Sessions: SessionSamples,
  'Texts and pictures': TextSamples,
  Tags: TagSamples,
};
