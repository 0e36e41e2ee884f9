const ICONS = './src/assets/icons/appicons.ttf';
const STYLES = { 400: 'Regular', 500: 'Medium', 600: 'SemiBold', 700: 'Bold' };

/** A family has every weight that a style names: any text may be set bolder than its own style. */
const family = (name) => ({
  fontFamily: name,
  fontDefinitions: Object.entries(STYLES).map(([weight, style]) => ({
    path: `@expo-google-fonts/${name.toLowerCase()}/${weight}${style}/${name}_${weight}${style}.ttf`,
    weight: Number(weight),
  })),
});

// Outfit is the open stand-in for the titles' face. A licensed one takes its place here and in
// `src/platform/fonts`.
const families = [family('Inter'), family('Outfit')];

/**
 * The fonts that are built into the phone apps. iOS reads families and weights from the files,
 * Android has to be told.
 * @type {import('expo-font/plugin/build/withFonts').FontProps}
 */
const fonts = {
  fonts: [ICONS],
  android: { fonts: families },
  ios: {
    fonts: families.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)),
  },
};

module.exports = { fonts };
