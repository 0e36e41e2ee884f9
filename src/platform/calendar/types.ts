export type CalendarEntry = {
  /** What it is made from, such as `session-12`. In a browser, adding it again replaces it. */
  id: string;
  title: string;
  /** Instants in milliseconds. A calendar shows them on its own clock. */
  start: number;
  end: number;
  location: string;
  notes: string;
};

/** 'denied': just now. 'blocked': only `openAppSettings` leads to a yes. */
export type AddedOrNot = 'added' | 'cancelled' | 'denied' | 'blocked';

export type Calendar = {
  /**
   * Opens the device's own dialog with a new entry, after asking for the permission. Fails where no
   * dialog opens. Android doesn't tell what the person did there, and counts as 'added'. A browser
   * hands over a file that calendars open.
   */
  addEvent(entry: CalendarEntry): Promise<AddedOrNot>;
};
