import { PlainScreen } from '@/components/screen/PlainScreen';
import { filters } from '@/foundation/texts';

export const FiltersAgendaVesk = () => <PlainScreen title={filters.filtersTitle} />;
