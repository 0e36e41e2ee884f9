import { PlainScreen } from '@/components/PlainScreen';
import { filters } from '@/foundation/texts';

export const FiltersAgendaVesk = () => <PlainScreen title={filters.filtersTitle} />;
