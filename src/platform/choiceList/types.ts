import type { ComponentType } from 'react';

export type ChoiceListProps = {
  /** What screen readers call it. */
  label: string;
  value: string;
  /** The first one stands for no choice. */
  choices: { label: string; value: string }[];
  isDisabled: boolean;
  onChoose: (value: string) => void;
};

/** The system's own list of choices. Unseen, it lies over the field that shows the choice. */
export type ChoiceListComponent = ComponentType<ChoiceListProps> | null;
