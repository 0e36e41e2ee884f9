import { PlainScreen } from '@/components/PlainScreen';
import { agenda } from '@/foundation/texts';

export const SelectAgendaTicketsVesk = () => <PlainScreen title={agenda.ticketSelectionTitle} />;
