import { PressArea } from '@/components/buttons/PressArea';
import { ValueField, type ValueFieldProps } from '@/components/form/ValueField';

type Props = ValueFieldProps & {
  /** Pressed, wherever. */
  onChange?: () => void;
  /** Whether what a press opens is open. */
  isExpanded?: boolean;
};

/** A field to press, in place of one to type into. */
export const DisabledInput = ({ onChange, isExpanded, ...field }: Props) => (
  <PressArea aria-expanded={isExpanded} disabled={field.isDisabled} onPress={() => onChange?.()}>
    <ValueField {...field} />
  </PressArea>
);
