import type {Branch, shopApi} from '@/api/services/shop';
import {type BranchMarker, ShopActions} from '@/state/shop';
import {toText} from '@/util/formatter';
import {worker} from '@/workflow/worker';

/** A branch whose position the server leaves out has one that is no number, and stands on no map. */
const markerOf = (branch: Partial<Branch>): BranchMarker => ({
  coordinate: {latitude: Number(branch.latitude), longitude: Number(branch.longitude)},
  title: toText(branch.brachName),
  phone: toText(branch.tel),
  address: toText(branch.address),
  serviceDay: toText(branch.serviceDay),
  serviceTime: toText(branch.serviceTime),
  fax: toText(branch.fax),
  image: toText(branch.image),
  direction: toText(branch.distance),
});

/** Asks for the branches near the phone, whose position stands in the headers of the request. */
export function* shop(api: typeof shopApi, action: ReturnType<typeof ShopActions.shopRequest>) {
  yield* worker(action, {
    send: () => api.shopList(),
    store: ({location = []}) => ShopActions.shopList(location.map(markerOf)),
    success: ShopActions.shopSuccess,
    error: ShopActions.shopError,
  });
}
