import { lazyPiece } from '@/components/screen/lazyScreen';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const FullScreenVideo = lazyPiece(
  async () => (await import('@/agenda/components/video/FullScreenVideo')).FullScreenVideo,
);

/** Lies over every screen, and shows nothing until a video asks for the whole of it. */
export const TarvoWebViewVideoModal = () =>
  useStoreSelector((state) => state.agenda.isVideoModalOpen) ? <FullScreenVideo /> : null;
