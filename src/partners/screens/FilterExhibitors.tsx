import { PlainScreen } from '@/components/screen/PlainScreen';
import { tags } from '@/foundation/texts';

export const FilterExhibitors = () => <PlainScreen title={tags.tags} />;
