import { useContext } from 'react';
import { getEvaluatedFlags } from '@/foundation/flags/flagClient';
import { FlagsContext } from '@/foundation/flags/LaunchDarklyProvider';
import {
  type FlagKey,
  type FlagValue,
  featureFlagKeys,
  featureFlags,
} from '@/foundation/flags/registry';
import type { RootState } from '@/foundation/store/types';

export { featureFlagKeys, featureFlags };

/** A flag's current value, for screens. */
export function useFeatureFlag<Key extends FlagKey>(
  key: Key,
  defaultValue?: FlagValue<Key>,
): FlagValue<Key> {
  const { flags } = useContext(FlagsContext);
  return flags?.[key] ?? defaultValue ?? featureFlags[key].defaultVal;
}

/** A flag's last value, for code without a store at hand. */
export const getFeatureFlag = <Key extends FlagKey>(
  key: Key,
  defaultValue?: FlagValue<Key>,
): FlagValue<Key> => getEvaluatedFlags()[key] ?? defaultValue ?? featureFlags[key].defaultVal;

/** A flag's last value, past a restart too. */
export const getFeatureFlagFromStore = <Key extends FlagKey>(
  state: RootState,
  key: Key,
): FlagValue<Key> | false => state.featuresFlags[key] ?? false;
