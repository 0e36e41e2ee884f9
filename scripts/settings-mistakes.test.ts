/*
 * Spoils a valid organiser's settings and looks at which mistakes mistakesIn reports. The first
 * test makes many mistakes at once, to show that none hides another; the second spoils the group
 * settings as a whole and expects a single line.
 */
import organiser from '../builds/qrd-events.json';
import { mistakesIn } from './settings-mistakes';

const { whiteLabel } = organiser;
const group = JSON.parse(whiteLabel.eventGroupConfigAsString);

test('a settings file is told each of its mistakes', () => {
  // Destructuring takes out one required key here and one from the group below.
  const { saltKey, ...environment } = organiser.environment;
  const { backgroundSkinColor, ...settings } = group;
  // The spoilt values fail in different ways: a wrong type, a wrong form, misspelt keys, and an id
  // that is well formed but not the group's.
  const mistakes = mistakesIn({
    app: {
      ...organiser.app,
      version: 2,
      iosBundleId: 'QRD Events',
      images: 'src/assets',
      bacground: '#fff',
      buildnumber: 3,
    },
    whiteLabel: {
      ...whiteLabel,
      WLConfigId: '12',
      eventGroupConfigAsString: JSON.stringify({
        ...settings,
        mainColor: 'salmon',
        darkmodeEnabled: 'yes',
      }),
    },
    environment: {
      ...environment,
      serverName: 'https://events.example.com',
      supportEmail: 'events.example.com',
    },
  });
  // Only the path before the first space is compared, and sorting makes the order irrelevant.
  expect(mistakes.map((mistake) => mistake.split(' ')[0]).sort()).toEqual([
    'app.bacground',
    'app.buildnumber',
    'app.images',
    'app.iosBundleId',
    'app.version',
    'environment.saltKey',
    'environment.serverName',
    'environment.supportEmail',
    'whiteLabel.WLConfigId',
    'whiteLabel.eventGroupConfigAsString.backgroundSkinColor',
    'whiteLabel.eventGroupConfigAsString.darkmodeEnabled',
    'whiteLabel.eventGroupConfigAsString.mainColor',
  ]);
});

test.each([
  ['cut off', whiteLabel.eventGroupConfigAsString.slice(0, -9)],
  ['no text', group],
  ['missing', undefined],
])('group settings that are %s are one mistake', (_, eventGroupConfigAsString) => {
  // With no readable eventGroupId, the comparison with WLConfigId is skipped and adds no second
  // mistake.
  const settings = { ...organiser, whiteLabel: { ...whiteLabel, eventGroupConfigAsString } };
  expect(mistakesIn(settings)).toEqual([
    expect.stringMatching(/^whiteLabel\.eventGroupConfigAsString /),
  ]);
});
