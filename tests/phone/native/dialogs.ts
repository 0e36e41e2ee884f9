/*
 * Stands in for the native side of calendar, contacts, pictures and screen turns. Answers go
 * through the run, so they come in a later turn, and what the app hands over is kept on the device
 * for a test to read. A picture is not really edited: its steps are gathered and written to a file
 * in its place.
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Run } from '../run';
import type { Device } from './modules';

const PHOTO = { uri: 'file:///DCIM/IMG_1.HEIC', fileName: 'IMG_1.HEIC', width: 4000, height: 3000 };

/**
 * Three bytes long, so a test cuts off three before it parses the steps that follow.
 */
const JPEG = Buffer.from([0xff, 0xd8, 0xff]);

/** The system's dialogs, and a person who says yes to each. */
export function dialogs(run: Run, device: Device) {
  // The getters say no and the requests say yes, whatever was asked before, so the app has to ask.
  const said = (granted: boolean) => () => run.answer(() => ({ granted, canAskAgain: true }));
  const taken = () => run.answer(() => ({ canceled: false, assets: [PHOTO] }));

  /** Writes down what it was told in place of the picture. */
  function manipulate(uri: string) {
    const steps: unknown[] = [uri];
    const picture = {
      saveAsync: () =>
        run.answer(() => {
          // One name for all pictures: a later save overwrites the earlier one.
          const file = path.join(device.folder, 'cut.jpg');
          writeFileSync(file, Buffer.concat([JPEG, Buffer.from(JSON.stringify(steps))]));
          return { uri: pathToFileURL(file).href };
        }),
      release() {},
    };
    // Returns the same object, so steps can be chained and stay in the order of the calls.
    const note = (step: unknown) => {
      steps.push(step);
      return work;
    };
    const work = {
      crop: note,
      resize: note,
      renderAsync: () => run.answer(() => picture),
      release() {},
    };
    return work;
  }

  return {
    CalendarNext: {
      ExpoCalendar: class {},
      ExpoCalendarAttendee: class {},
      ExpoCalendarEvent: class {},
      ExpoCalendarReminder: class {},
      getCalendarPermissions: said(false),
      requestCalendarPermissions: said(true),
    },
    ExpoCalendar: {
      // The new length is at least 1, so the answer is the object after it.
      createEventInCalendarAsync: (entry: object) =>
        run.answer(() => device.calendar.push(entry) && { action: 'saved' }),
    },
    ExpoContactsNext: {
      // Without a method, Jest's preset takes it for a function and loses the rest.
      Contact: Object.assign(
        class {
          delete() {}
        },
        {
          presentCreateForm: (contact: Record<string, unknown>) =>
            run.answer(() => Boolean(device.contacts.push(contact))),
        },
      ),
    },
    ExponentImagePicker: {
      getCameraPermissionsAsync: said(false),
      requestCameraPermissionsAsync: said(true),
      launchCameraAsync: taken,
      launchImageLibraryAsync: taken,
    },
    ExpoImageManipulator: { Context: class {}, Image: class {}, manipulate },
    ExpoScreenOrientation: {
      lockAsync: (lock: number) => run.answer(() => void device.turns.push(lock)),
    },
  };
}
