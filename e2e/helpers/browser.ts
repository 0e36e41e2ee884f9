if (!process.env.GENERAL_APP) {
  throw new Error('Journeys need a built app: start them with `npm test`, like `npm test seats`.');
}

/** Chromium calls home in many ways; none of them is answered where tests run. */
export const BROWSER_OPTIONS = {
  executablePath: process.env.BROWSER_PATH,
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--no-first-run',
    '--disable-quic',
    // Without them nobody is asked to allow them, which would lie over each event.
    '--disable-notifications',
  ],
};

/** The size of a common phone. */
export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true } as const;
