/** A page is not installed. */
export const getInstallReferrer = async (): Promise<string | null> => null;
