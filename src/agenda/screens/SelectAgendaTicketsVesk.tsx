import { PlainScreen } from '@/components/screen/PlainScreen';
import { agenda } from '@/foundation/texts';

export const SelectAgendaTicketsVesk = () => <PlainScreen title={agenda.ticketSelectionTitle} />;
