import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The person at the other end. */
export function ChatTitle() {
  const { firstName = '', lastName = '' } = useStoreSelector((state) => state.chat.targetDetails);
  return <HeaderTitleVesk headerText={`${firstName} ${lastName}`.trim()} />;
}
