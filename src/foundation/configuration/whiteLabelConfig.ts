import type { GroupSettings } from '@/api/records/eventGroups';
import { buildSettings, type WhiteLabelData } from '@/foundation/configuration/buildSettings';
import { reachableHost } from '@/platform/localHost';

const { app, environment } = buildSettings;

/** The group settings of an organiser's build; none where they can't be read. */
export function readGroupConfig(build: WhiteLabelData): {
  config: Partial<GroupSettings>;
  error?: unknown;
} {
  if (!build.isWL) return { config: {} };
  try {
    // Its pictures may lie on the local platform.
    const text = build.eventGroupConfigAsString?.replace(
      /(:\/\/)([^/"]+)/g,
      (_, before, host) => before + reachableHost(host),
    );
    return { config: JSON.parse(text ?? '') };
  } catch (error) {
    return { config: {}, error };
  }
}

export function readWhiteLabelConfig(build: WhiteLabelData = {}) {
  const { config, error } = readGroupConfig(build);
  return {
    isWL: Boolean(build.isWL),
    WLConfigId: build.WLConfigId || null,
    iosStoreId: app.iosStoreId,
    appName: app.name,
    androidPackageName: app.androidPackageName,
    clientId: 'tarvolo',
    clientSecret: environment.clientSecret,
    wlBuildTimeEventGroupConfig: config,
    /** Why the group settings above are empty. The app reports it once it runs. */
    groupConfigError: error,
  };
}

export const WhiteLabelConfig = readWhiteLabelConfig(buildSettings.whiteLabel);
