/*
 * Checks how a build's settings are read for the general app and for an organiser's own, including
 * settings that are not valid JSON.
 */
import { readWhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

test('the general app has names of its own, and never looks for group settings', () => {
  // The lone brace would fail to parse, so an undefined error shows that the text was never
  // parsed.
  expect(readWhiteLabelConfig({ eventGroupConfigAsString: '{' })).toMatchObject({
    isWL: false,
    WLConfigId: null,
    appName: 'Tarvolo',
    androidPackageName: 'com.tarvolo.client',
    wlBuildTimeEventGroupConfig: {},
    groupConfigError: undefined,
  });
});

test('an organiser’s app starts without group settings that can’t be read, and knows why', () => {
  const build = { isWL: true, WLConfigId: '7' };
  const read = (eventGroupConfigAsString: string) =>
    readWhiteLabelConfig({ ...build, eventGroupConfigAsString });
  expect(read('{"accountId":70}').wlBuildTimeEventGroupConfig).toEqual({ accountId: 70 });
  // Cut-off text must not throw, since the configuration is read while its module loads.
  expect(read('{"acc')).toMatchObject({
    wlBuildTimeEventGroupConfig: {},
    groupConfigError: expect.any(SyntaxError),
  });
});
