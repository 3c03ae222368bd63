/*
 * Fetches the list of branches with one request.
 */
import {post} from '../client';
import {Paths} from '../paths';

export type Branch = {
  /**
   * May arrive as text, so convert it before calculating with it.
   */
  latitude: string | number;
  longitude: string | number;
  brachName: string;
  tel: string;
  address: string;
  serviceDay: string;
  serviceTime: string;
  fax: string;
  image: string;
  distance: string | number;
};

export const shopApi = {
  shopList: () => post<{location: Branch[]}>(Paths.users.shopList, {}),
};
