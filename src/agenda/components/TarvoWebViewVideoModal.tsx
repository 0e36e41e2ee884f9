/** The full-screen video of a session. Nothing opens it before sessions have videos. */
export const TarvoWebViewVideoModal = () => null;
