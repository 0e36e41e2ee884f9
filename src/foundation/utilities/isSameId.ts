type Id = number | string | null;

/** Ids come as numbers from the server and from pushes, and as texts from links and the device. */
export const isSameId = (one?: Id, other?: Id) => String(one) === String(other);
