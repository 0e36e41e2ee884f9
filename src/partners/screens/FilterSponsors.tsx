import { PlainScreen } from '@/components/PlainScreen';
import { tags } from '@/foundation/texts';

export const FilterSponsors = () => <PlainScreen title={tags.tags} />;
