import { Checkbox } from '@/components/form/Checkbox';
import type { OptionRowProps } from '@/components/form/types';

export const OptionCheckbox = ({ value, selected, onSelect, textColor }: OptionRowProps) => (
  <Checkbox
    value={selected.includes(value)}
    label={value}
    textColor={textColor}
    onChange={() => onSelect(value)}
    inputStyle={{ paddingVertical: 12 }}
  />
);
