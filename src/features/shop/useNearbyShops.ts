/*
 * Finds the phone's position and asks the server for the branches around it, once when the page
 * appears and again through `find`. A position goes first into the state, then into the request
 * header, and only then is the request sent. Android and iOS differ in how they ask for permission
 * and in what follows a refusal: Android sends no request, while iOS sends one without a new
 * position and offers the settings.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch} from 'react-redux';
import {setCurrentLocationHeader} from '@/api/client';
import {useFront} from '@/navigation/useFront';
import {alert} from '@/platform/alert';
import type {Position} from '@/platform/geolocation';
import {system} from '@/platform/system';
import {ProgressActions} from '@/state/progress';
import {ShopActions} from '@/state/shop';
import {AlertUtils} from '@/util/device/alertUtils';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {Permissions, PermissionTypes} from '@/util/device/permissions';
import {PermissionsAndroid} from '@/util/device/permissionsAndroid';
import {useRequest} from '@/workflow/useRequest';

const {location} = PermissionTypes;

// The system's own questions around these are in the phone's language, and the service is at home in Thailand.
const texts = {
  reason: 'ที่อยู่ของคุณจะถูกระบุตำแหน่งบนแผนที่เพื่อค้นหาร้านค้าที่ใกล้ที่สุด',
  refused: 'คำร้องขอถูกปฎิเสธ',
  openSettings: 'ระบบไม่สามารถระบุตำแหน่งที่อยู่ของคุณได้ โปรดเปิดการตั้งค่า ในการระบุตำแหน่งปัจจุบันเพื่อค้นหาร้านค้าใกล้ที่สุด',
  ok: 'ตกลง',
  toSettings: 'ไปที่การตั้งค่า',
};

/** The name of the search for the user among what covers the screen. */
const SEARCH = 'position';

/**
 * `getLocation` gets the promise's own resolve and reject as its two callbacks.
 */
const readPosition = () => new Promise<Position>(DeviceInfo.getLocation);

/** Whether the user lets us know the position. Asks, unless the answer was a no for good. */
const askOnAndroid = async () => {
  if (!mayAsk(await Permissions.check(location))) return false;
  const isAllowed = await new Promise<boolean>(resolve =>
    PermissionsAndroid.requestLocation(
      texts.reason,
      () => resolve(true),
      () => resolve(false),
    ),
  );
  // A yes in the dialog isn't enough: the status is read again and must be "granted".
  return isAllowed && (await Permissions.check(location)) === 'granted';
};
const mayAsk = (status: string) => status !== 'blocked' && status !== 'limited';

const askOnIOS = async () => {
  const status = await Permissions.check(location);
  // The system's question is put only when the status is "unavailable"; other statuses are
  // compared with "granted" as they stand.
  return (status === 'unavailable' ? await Permissions.request(location) : status) === 'granted';
};

/** Finds the user, and asks the server for the branches around. `onFound` is told when they are in the store. */
export const useNearbyShops = (onFound: () => void) => {
  const dispatch = useDispatch();
  const {outcome, send} = useRequest(undefined, {fills: true});
  const [user, setUser] = useState<Position>();
  const uncover = () => dispatch(ProgressActions.progressStop(SEARCH));
  // Leaving the page takes the cover away, or a search still under way would go on covering the
  // next page.
  const isInFront = useFront({onLeave: uncover});

  const request = () =>
    send(ShopActions.shopRequest(), ({kind}) => {
      // A failed request doesn't move the map; the page learns of it from `outcome`.
      if (kind === 'done') onFound();
    });
  const requestAround = (position: Position) => {
    setUser(position);
    // Must come before the request, which carries the position in its headers and not in the
    // action.
    setCurrentLocationHeader(position.latitude, position.longitude);
    request();
  };

  const beginOnAndroid = async () => {
    if (!(await askOnAndroid())) return;
    // Whoever left while the permission was being asked for gets no cover: `onLeave` has run by
    // then and wouldn't remove it.
    if (isInFront()) dispatch(ProgressActions.progressStart(SEARCH));
    // After a failure the handler returns nothing, so `position` is undefined and no request
    // follows. The cover is taken away in both cases.
    const position = await readPosition().catch(({code, message}) => {
      if (isInFront()) alert.show('', `ERROR(${code}): ${message}`);
    });
    uncover();
    if (position) requestAround(position);
  };
  const findOnIOS = async () => {
    if (await askOnIOS()) {
      // The failure handler is the second argument of `then` and not a `catch`, so it hears only
      // of a position that couldn't be read, not of errors thrown by `requestAround`.
      await readPosition().then(requestAround, ({message}) => {
        if (isInFront()) AlertUtils.alertWithoutCancel(message);
      });
      return;
    }
    request();
    alert.show(texts.refused, texts.openSettings, [
      {text: texts.ok, style: 'cancel', onPress: () => void Permissions.request(location)},
      {text: texts.toSettings, onPress: () => void Permissions.openSettings()},
    ]);
  };
  const findOnAndroid = async () => {
    // Asks for no permission and shows neither cover nor message: if the position can't be read, a
    // press on the button changes nothing.
    if (mayAsk(await Permissions.check(location))) await readPosition().then(requestAround, () => {});
  };

  // An effect event sees the values of the latest render without being a dependency, so the search
  // starts when the page appears and not after each render.
  const begin = useEffectEvent(system.select({android: beginOnAndroid, ios: findOnIOS}));
  useEffect(() => void begin(), []);
  return {
    user,
    outcome,
    find: system.select({android: findOnAndroid, ios: findOnIOS}),
  };
};
