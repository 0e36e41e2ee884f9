import type { ComponentProps } from 'react';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';

type Props = Omit<ComponentProps<typeof Notice>, 'isCentred'> & { isLoading: boolean };

/** In place of rows: they are on their way, or there are none. */
export const EmptyList = ({ isLoading, ...notice }: Props) =>
  isLoading ? <FirstLoad /> : <Notice isCentred {...notice} />;
