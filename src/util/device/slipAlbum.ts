import {album} from '@/platform/album';
import {capture} from '@/platform/capture';
import {Files} from '@/util/constants';
import {getCurrentDatetime} from '@/util/dates';

type CapturedView = Parameters<typeof capture.view>[0];

/** The pictures of slips and the album that keeps them. Every step rejects when it fails. */
export const FileUtils = {
  /** The view as a PNG in a data URI, to be shared. */
  snapshotDataUri: async (view: CapturedView) => `data:image/png;base64,${await capture.view(view)}`,
  /** The view as a PNG in Base64 text, to be saved. */
  snapshotFile: (view: CapturedView) => capture.view(view),
  createAlbumIfNotExist: () => album.prepare(),
  saveImage: (picture: string) => album.save(FileUtils.getDateTimeFileName(), picture),
  /** Bangkok's time to the minute. The album keeps a second picture of the same minute beside the first. */
  getDateTimeFileName: () => `${Files.image.name.prefix}-${getCurrentDatetime()}.${Files.image.name.suffix}`,
};
