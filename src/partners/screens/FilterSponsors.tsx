import { PlainScreen } from '@/components/screen/PlainScreen';
import { tags } from '@/foundation/texts';

export const FilterSponsors = () => <PlainScreen title={tags.tags} />;
