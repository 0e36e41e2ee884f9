import { FiltersPartners } from '@/partners/components/FiltersPartners';

export const FilterSponsors = () => <FiltersPartners contentType="sponsors" />;
