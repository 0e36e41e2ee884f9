export type TagRecord = {
  id: number | string;
  name: string;
  /** How many items carry the tag. */
  count?: number | null;
};

/** Reports a press. Whoever keeps the chosen ids adds or removes the tag. */
export type ToggleTag<Tag extends TagRecord = TagRecord> = (change: {
  value: Tag;
  isAdd: boolean;
}) => void;
