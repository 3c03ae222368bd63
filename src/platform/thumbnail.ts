/** Pixels. A whole photo would not fit into the storage, whose entries some phones can't read above 2 MB. */
export const THUMBNAIL_SIDE = 320;
