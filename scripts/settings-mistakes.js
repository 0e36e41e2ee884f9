/**
 * Checks the settings file of a build against a valibot schema and words each mistake as a
 * sentence. Small schemas for texts, colors, hosts and files are put together into records, and
 * mistakesIn runs the whole. Messages hold only the end of a sentence, because mistakesIn puts the
 * path of the setting before them. The general build's settings serve as the pattern for every
 * environment.
 */
const { existsSync } = require('node:fs');
const path = require('node:path');
const v = require('valibot');
const general = require('../builds/general.json');

/**
 * File names in the settings count from the root, wherever the command was started.
 */
const fromRoot = (...parts) => path.resolve(__dirname, '..', ...parts);

/**
 * Valibot reports an absent key as received `undefined`, which tells it from a value of the wrong
 * kind.
 */
const sayWhatIsWrong = ({ received }) =>
  received === 'undefined' ? 'is missing' : 'has to be a record';
/**
 * A key that isn't listed meets `never`, so a misspelt setting is reported and not ignored.
 */
const record = (entries) => v.objectWithRest(entries, v.never('is no setting'), sayWhatIsWrong);
const each = (names, schema) => Object.fromEntries(names.map((name) => [name, schema]));

/**
 * One wish serves both checks, so a number and a malformed text get the same message. Without a
 * pattern, one visible character is enough.
 */
function like(example, pattern = /\S/) {
  const wish = `has to be like "${example}"`;
  return v.pipe(v.string(wish), v.regex(pattern, wish));
}
const text = v.string('has to be a text');
const toggle = v.boolean('has to be true or false');
const digits = like('1000000001', /^\d+$/);
const color = like('#2c3271', /^#([\da-f]{3}|[\da-f]{6})$/i);
const host = like('events.example.com', /^[\w.-]+(:\d+)?$/);

const file = v.pipe(
  text,
  v.check(
    (name) => existsSync(fromRoot(name)),
    ({ input }) => `names no file: ${input}`,
  ),
);

const IMAGES = ['icon', 'adaptive-icon', 'splash-icon', 'notification-icon', 'favicon'];
/**
 * Gives the names and not just a verdict, since the message lists them.
 */
const missingImages = (folder) =>
  IMAGES.map((name) => `${name}.png`).filter((name) => !existsSync(fromRoot(folder, name)));
const images = v.pipe(
  text,
  v.check(
    (folder) => missingImages(folder).length === 0,
    ({ input }) => `lacks ${missingImages(input).join(', ')}: ${input}`,
  ),
);

const app = record({
  name: like('QRD Events'),
  slug: like('qrd-events', /^[a-z\d-]+$/),
  version: like('2.0.0', /^\d+(\.\d+){0,2}$/),
  buildNumber: v.custom((value) => Number.isInteger(value) && value > 0, 'has to be like 1'),
  shortLinkHosts: v.array(host, 'has to be a list'),
  iosBundleId: like('com.example.events', /^[a-z\d-]+(\.[a-z\d-]+)+$/i),
  androidPackageName: like('com.example.events', /^[a-z]\w*(\.[a-z]\w*)+$/i),
  iosStoreId: digits,
  images: v.optional(images),
  background: v.optional(color),
  backgroundDarkmode: v.optional(color),
  googleServices: v.optional(record({ ios: file, android: file })),
  developmentMode: v.optional(toggle),
});

/** The general app's settings show what each is like. The keys that are empty there may be so. */
function likeTheGeneral(value) {
  // The order counts: a value with `localhost` is taken for a host before its other marks are
  // looked at.
  if (value === '') return text;
  if (value.includes('localhost')) return host;
  if (value.includes('@')) return like(value, /^\S+@\S+\.\w+$/);
  return like(value, value.startsWith('https://') ? /^https:\/\/./ : undefined);
}
/**
 * Each key of the general environment is required here, so one added there has to be added to the
 * other builds too.
 */
const environment = record(
  Object.fromEntries(
    Object.entries(general.environment).map(([name, value]) => [name, likeTheGeneral(value)]),
  ),
);

const COLORS = ['mainTitle', 'mainText', 'buttonText', 'backgroundSkin', 'backgroundCards'];
/**
 * A plain object lets unknown keys pass, unlike `record`. The `nullish` ones may be null or
 * absent.
 */
const groupSettings = v.object(
  {
    eventGroupId: v.number('has to be a number'),
    mainColor: color,
    linkColor: color,
    ...each(
      COLORS.map((name) => `${name}Color`),
      color,
    ),
    ...each(
      COLORS.map((name) => `${name}ColorDarkmode`),
      v.nullish(color),
    ),
    ...each(['darkmodeEnabled', 'loginTicketIdEnabled', 'oneEventApp'], v.nullish(toggle)),
  },
  sayWhatIsWrong,
);

/**
 * The setting is JSON inside a text. Checking what was parsed in the same pipe gives paths such as
 * `whiteLabel.eventGroupConfigAsString.mainColor`.
 */
const groupSettingsAsText = v.pipe(
  text,
  v.rawTransform(({ dataset, addIssue, NEVER }) => {
    try {
      return JSON.parse(dataset.value);
    } catch (error) {
      addIssue({ message: `can't be read: ${error.message}` });
      // NEVER ends the pipe, so a text that can't be read isn't also blamed for missing settings.
      return NEVER;
    }
  }),
  groupSettings,
);

/**
 * partialCheck needs only these two values to be valid, so a wrong color elsewhere doesn't hide a
 * wrong id. `forward` puts the mistake at WLConfigId.
 */
const whiteLabel = v.pipe(
  record({
    isWL: v.literal(true, 'has to be true'),
    WLConfigId: digits,
    senderId: v.optional(text),
    env: v.optional(text),
    eventGroupConfigAsString: groupSettingsAsText,
  }),
  v.forward(
    v.partialCheck(
      [['WLConfigId'], ['eventGroupConfigAsString', 'eventGroupId']],
      ({ WLConfigId, eventGroupConfigAsString: { eventGroupId } }) =>
        WLConfigId === String(eventGroupId),
      'has to be the "eventGroupId" of the settings below it',
    ),
    ['WLConfigId'],
  ),
);

const Settings = record({ app, environment, whiteLabel: v.optional(whiteLabel) });

/** What is wrong in the settings of a build, a line for each mistake. */
function mistakesIn(settings) {
  // A valid file has no issues, hence the empty list. An issue without a path concerns the file as
  // a whole.
  const { issues = [] } = v.safeParse(Settings, settings);
  return issues.map((issue) => `${v.getDotPath(issue) ?? 'The file'} ${issue.message}.`);
}

module.exports = { mistakesIn };
