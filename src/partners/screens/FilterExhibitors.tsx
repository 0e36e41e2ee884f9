import { PlainScreen } from '@/components/PlainScreen';
import { tags } from '@/foundation/texts';

export const FilterExhibitors = () => <PlainScreen title={tags.tags} />;
