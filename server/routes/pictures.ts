/*
 * Serves pictures by request path and lets clients keep them for a day.
 */
import { Answer, notFound } from '../http/answer';
import { open, type Routes } from '../http/routes';
import { findPicture } from '../pictures/findPicture';

const aDay = { 'cache-control': 'public, max-age=86400' };

export const pictures: Routes = {
  'GET /pictures/*': open(({ world, path }) => {
    // Uploads are stored under their full path and win over `findPicture`.
    const picture = world.uploads[path] ?? findPicture(path);
    if (!picture) throw notFound(`picture ${path}`);
    return new Answer(200, picture.body, { 'content-type': picture.type, ...aDay });
  }),
};
