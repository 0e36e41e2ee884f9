import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { ChoiceSheet } from '@/components/inputs/ChoiceSheet';
import { general } from '@/foundation/texts';
import { ChoiceList } from '@/platform/choiceList';

type Props = {
  /** What screen readers call it. */
  label: string;
  value: string;
  options: string[];
  isDisabled?: boolean;
  /** A choice can be taken back, and one that was not confirmed is forgotten. */
  isOptional?: boolean;
  /** An empty text when the choice was taken back. */
  onChoose: (option: string) => void;
  /** The field that shows the choice. */
  children: ReactNode;
};

/** Makes a field open the list that the device offers for one choice of several. */
export function ChoicePicker({
  options,
  isDisabled = false,
  isOptional,
  children,
  ...choice
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const choices = [
    { label: general.select, value: '' },
    ...options.map((option) => ({ label: option, value: option })),
  ];
  if (ChoiceList) {
    return (
      <View>
        <View aria-hidden>{children}</View>
        <ChoiceList {...choice} choices={choices} isDisabled={isDisabled} />
      </View>
    );
  }
  return (
    <>
      <PressArea
        aria-label={choice.label}
        accessibilityValue={{ text: choice.value }}
        disabled={isDisabled}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </PressArea>
      <ChoiceSheet
        {...choice}
        choices={choices}
        isOptional={isOptional}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
