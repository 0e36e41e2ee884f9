/*
 * Shows a setting with its present choice and unfolds the list of options below it. It keeps no
 * state: the parent owns both the value and whether the list is open.
 */
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { CollapsableContainer } from '@/components/screen/CollapsableContainer';
import { MeetingsSettingsFormButton } from '@/meetings/components/settings/MeetingsSettingsFormButton';

/**
 * The value is also the React key, so it must be unique among the options.
 */
type Option = { label: string; value: number };

type Props = {
  title: string;
  value: Option;
  options: Option[];
  isExpanded?: boolean;
  /**
   * Should toggle isExpanded, since it is called both by the row and after a choice, to fold the
   * list again.
   */
  onPress: () => void;
  onValueChange: (value: number) => void;
};

/** A setting that unfolds into its choices. */
export const CollapsablePicker = ({
  title,
  value,
  options,
  isExpanded = false,
  onPress,
  onValueChange,
}: Props) => (
  <MeetingsSettingsFormButton
    title={title}
    subtitle={value.label}
    iconName={isExpanded ? 'arrow-up-s-line' : 'arrow-down-s-line'}
    isExpanded={isExpanded}
    onPress={onPress}
  >
    <CollapsableContainer isExpanded={isExpanded}>
      {options.map((option) => (
        <MenuLinkItem
          key={option.value}
          label={option.label}
          selected={option.value === value.value}
          onPress={() => {
            onValueChange(option.value);
            onPress();
          }}
        />
      ))}
    </CollapsableContainer>
  </MeetingsSettingsFormButton>
);
