/*
 * Tests the labelled form of the video button, status by status: which button a card offers, which
 * notes stand with it and what a press reports. The store is there for the components that read
 * from it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { SessionVideoButtonVesk } from '@/agenda/components/broadcast/SessionVideoButtonVesk';
import type { SessionStatus } from '@/agenda/sessionTimes';
import { agenda, video } from '@/foundation/texts';

/**
 * The note is drawn in three nested pieces but found as one text, so they are joined here.
 */
const SOON = agenda.broadcastBeginningSoon.join('');

type Row = {
  status: SessionStatus;
  isVirtual?: boolean;
  button?: string;
  notes?: string[];
  /** What a press asks for. */
  asks?: 'broadcast' | 'recording';
};

// A row without a button expects none at all. BEFORE_START has one but no asks, since it is
// disabled.
test.each<Row>([
  { status: 'BEFORE_START', button: agenda.broadcast, notes: [SOON] },
  { status: 'STARTING', button: agenda.joinBroadcast, notes: [SOON], asks: 'broadcast' },
  { status: 'ONGOING', button: agenda.joinBroadcast, asks: 'broadcast' },
  { status: 'ONGOING', isVirtual: false, button: agenda.joinNow, asks: 'broadcast' },
  { status: 'FINISHED', notes: [video.broadcastHasEnded] },
  { status: 'PREPARING_VOD', notes: [video.broadcastHasEnded, agenda.recordingPreparation] },
  { status: 'VOD_READY', button: agenda.watchRecording, asks: 'recording' },
])('a card offers $button and says $notes at $status', (row) => {
  const { status, isVirtual = true, button, notes = [], asks } = row;
  const onPress = jest.fn();
  render(
    <Provider store={storeWith()}>
      <SessionVideoButtonVesk
        sessionLifeCycleStatus={status}
        isVirtual={isVirtual}
        onPress={onPress}
        mainTitleColor="#000"
      />
    </Provider>,
  );
  for (const note of notes) expect(screen.getByText(note)).toBeTruthy();
  const buttons = screen.queryAllByRole('button');
  expect(buttons.map((one) => one.props['aria-label'] ?? one.props.accessibilityLabel)).toEqual(
    button ? [button] : [],
  );
  // A disabled button is pressed too, and must report nothing.
  for (const one of buttons) fireEvent.press(one);
  // The whole list of calls is compared: [[true]] for a recording, [[false]] for a broadcast, each
  // exactly once.
  expect(onPress.mock.calls).toEqual(asks ? [[asks === 'recording']] : []);
});
