import {post} from '../client';
import {Paths} from '../paths';

export const contactApi = {
  contact: () => post<{tel: string; fax: string; email: string}>(Paths.contact.callcenter),
};
