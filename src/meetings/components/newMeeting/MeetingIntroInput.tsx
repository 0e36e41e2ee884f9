/*
 * Joins a multiline text input with a collapsible row of greetings below it. Both the text and the
 * expanded state belong to the parent; typing, clearing and picking a greeting go up through
 * callbacks.
 */
import type { Ref } from 'react';
import type { TextInput, TextStyle } from 'react-native';
import { CollapsableContainer } from '@/components/screen/CollapsableContainer';
import { newMeeting } from '@/foundation/texts';
import { MeetingGreetings } from '@/meetings/components/newMeeting/MeetingGreetings';
import { NewMeetingInput } from '@/meetings/components/newMeeting/NewMeetingInput';

type Props = {
  value: string;
  isExpanded: boolean;
  onFocus: () => void;
  onChange: (text: string) => void;
  /**
   * Kept apart from onChange so that the parent can do more for a picked greeting than for a typed
   * letter, such as closing the row.
   */
  selectGreeting: (text: string) => void;
  ref?: Ref<TextInput>;
};

/** A few words to the guest. */
export const MeetingIntroInput = ({
  value,
  isExpanded,
  onFocus,
  onChange,
  selectGreeting,
  ref,
}: Props) => (
  <>
    <NewMeetingInput
      ref={ref}
      name="intro"
      iconName="message-2-line"
      placeholder={newMeeting.introInputPlaceholder}
      multiline
      maxLength={300}
      value={value}
      onChangeText={onChange}
      onFocus={onFocus}
      onClear={() => {
        onChange('');
        // An input that already has the focus sends no new focus event, so the callback is called
        // by hand to offer the greetings again once the text is gone.
        onFocus();
      }}
      style={area}
    />
    <CollapsableContainer isExpanded={isExpanded}>
      <MeetingGreetings selectGreeting={selectGreeting} />
    </CollapsableContainer>
  </>
);

/** Its first line stands beside the glyph, and it grows with its text in browsers too. */
const area = {
  paddingTop: 24,
  paddingBottom: 8,
  textAlignVertical: 'top',
  fieldSizing: 'content',
} as TextStyle;
