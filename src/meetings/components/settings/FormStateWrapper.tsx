/*
 * Shows the settings form or, in its place, the first reason that applies: still loading, nothing
 * received, or an event that is over. It reads retry from the shared form, so it throws when
 * rendered outside SettingsFormProvider.
 */
import type { ReactNode } from 'react';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { meetingSettings } from '@/foundation/texts';
import { useSharedSettingsForm } from '@/meetings/components/settings/useSettingsForm';

type Props = {
  isLoading: boolean;
  isEmpty: boolean;
  hasEventEnded?: boolean;
  children: ReactNode;
};

/** The settings, or why there is nothing to set. */
export function FormStateWrapper({ isLoading, isEmpty, hasEventEnded = false, children }: Props) {
  const { retry } = useSharedSettingsForm();
  if (isLoading) return <FirstLoad />;
  // Comes before the check for an ended event, so empty settings offer a retry even then.
  if (isEmpty) {
    const { settingsEmptyTitle, settingsEmptyDesc } = meetingSettings;
    return <RetryNotice title={settingsEmptyTitle} text={settingsEmptyDesc} onRetry={retry} />;
  }
  if (hasEventEnded) return <Notice isCentred title={meetingSettings.eventHasEnded} />;
  return children;
}
