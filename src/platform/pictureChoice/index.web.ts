import type { ChoosePicture, PictureSource } from './types';

/**
 * Phones lead from here to their camera, other computers to their files. An iPhone tells of the
 * choice only while the input stands in the page.
 */
const chooseFile = (source: PictureSource) =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'user';
    input.hidden = true;
    const end = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.onchange = end;
    input.oncancel = end;
    document.body.append(input);
    input.click();
  });

/** As the camera was held: browsers turn it by what the file says. Fails for what is no picture. */
async function readPicture(file: File) {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  try {
    await picture.decode();
    return picture;
  } finally {
    URL.revokeObjectURL(picture.src);
  }
}

/** The largest square in its middle, on white where it is clear. */
function cutSquare(picture: HTMLImageElement, size: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser gives no canvas');
  const scale = size / Math.min(picture.naturalWidth, picture.naturalHeight);
  const [width, height] = [picture.naturalWidth * scale, picture.naturalHeight * scale];
  context.fillStyle = '#fff';
  context.fillRect(0, 0, size, size);
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, (size - width) / 2, (size - height) / 2, width, height);
  return new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The picture could not be cut'))),
      'image/jpeg',
      0.92,
    ),
  );
}

export const choosePicture: ChoosePicture = async (source, size) => {
  const file = await chooseFile(source);
  if (!file) return 'cancelled';
  const square = await cutSquare(await readPicture(file), size);
  return {
    uri: URL.createObjectURL(square), // lasts as long as the page, which may go on showing it
    fileName: file.name.replace(/(\.\w+)?$/, '.jpg'),
    type: square.type,
  };
};
