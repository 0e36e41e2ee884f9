import type { ChoosePicture, NoPicture } from '@/platform/pictureChoice/types';

let choice: NoPicture | Error | undefined;

/** What comes of the next choices: a picture, unless told otherwise. An error stands for a bad file. */
export function answerPictureChoice(next?: NoPicture | Error) {
  choice = next;
}

export const choosePicture: ChoosePicture = async (source) => {
  if (choice instanceof Error) throw choice;
  return choice ?? { uri: `file:///${source}.jpg`, fileName: `${source}.jpg`, type: 'image/jpeg' };
};
