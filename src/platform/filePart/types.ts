/** A file on the device, by an address that the device's own pictures can show. */
export type UploadedFile = { uri: string; fileName: string; type: string };

/** Makes it a part of a form: `form.append('file', await filePart(file))`. */
export type FilePart = (file: UploadedFile) => Promise<Blob>;
