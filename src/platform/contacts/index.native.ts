/*
 * Opens the system's form for a new contact, filled in with what is known. A picture is downloaded
 * first, made small and saved as a JPEG file, whose address goes into the form. If that fails, the
 * caller is told and the form opens without a picture.
 */
import { Contact } from 'expo-contacts';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '@/platform/files';
import { openSystemView } from '@/platform/systemView';
import type { AddContact } from './types';

/** Pixels. Android hands the picture over in a message that holds no large one. */
const PICTURE_WIDTH = 320;

/** The form takes files only. */
async function smallCopy(address: string) {
  const file = await files.download(address, 'tarvAttachment_contact');
  // With only the width given, the height follows in proportion.
  const work = ImageManipulator.manipulate(file).resize({ width: PICTURE_WIDTH });
  const picture = await work.renderAsync();
  const { uri } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
  // Both hold native memory, which is freed here without waiting for the garbage collector.
  work.release();
  picture.release();
  return uri;
}

export const addContact: AddContact = async (contact, onPictureFailure) => {
  const { firstName, lastName, email, phone, image } = contact;
  const form = {
    givenName: firstName,
    familyName: lastName,
    emails: email ? [{ label: 'work', address: email }] : undefined,
    phones: phone ? [{ label: 'mobile', number: phone }] : undefined,
    image: image ? ((await smallCopy(image).catch(onPictureFailure)) ?? undefined) : undefined,
  };
  await openSystemView(() => Contact.presentCreateForm(form));
};
