import { FiltersPartners } from '@/partners/components/FiltersPartners';

export const FilterExhibitors = () => <FiltersPartners contentType="exhibitors" />;
