import {pictures} from '@/img/pictures';
import {capture} from '@/platform/capture';

/** Fetches what every receipt shows, while there is a connection. */
export const prepareReceipt = () =>
  capture.prepare([pictures.slipBackground, pictures.iconAcceptOrg, pictures.iconUnaccept]);
