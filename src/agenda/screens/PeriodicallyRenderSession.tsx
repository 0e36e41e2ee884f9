import { MissingSession } from '@/agenda/components/session/MissingSession';
import { SessionVesk } from '@/agenda/components/session/SessionVesk';
import { useShownSession } from '@/agenda/components/session/useShownSession';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import type { OfRoute } from '@/foundation/navigation/types';
import { errors } from '@/foundation/texts';

/**
 * The keys remount the page when the session changes, so no local state passes from one session to
 * the next.
 */
function ShownSession({ isFromAgenda }: { isFromAgenda: boolean }) {
  const { sessionId, session } = useShownSession();
  return session ? (
    <SessionVesk key={session.id} session={session} isFromAgenda={isFromAgenda} />
  ) : (
    <MissingSession key={sessionId} />
  );
}

/** The page of one session: the one that was made the current one before the page opened. */
export const PeriodicallyRenderSession = ({ route }: OfRoute<'Session'>) => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <ShownSession isFromAgenda={route.params.isFromAgenda} />
  </ErrorBoundaryWithNavigation>
);
