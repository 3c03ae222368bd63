/*
 * Builds the object by which the client reaches Expo's native side. `expo` takes a phone, gets
 * classes bound to it from `network` and `files`, gathers them with fixed answers in one table of
 * modules by name, and copies each entry onto an emitter of its own. Requests really go out, but
 * the phone's clock is told of them, so its time can stand still until they are answered. Two
 * things come back to the phone: `kept` rises when a picture is saved, and `hasStarted` is set
 * when the splash screen is hidden.
 */
import {randomFillSync} from 'node:crypto';
import type {Phone} from './phone';

/**
 * Takes listeners and forgets them, so no event reaches the client by these modules. What
 * `addListener` returns still needs `remove`, which subscribers call when they are done.
 */
class EventEmitter {
  addListener() {
    return {remove: () => {}};
  }
  removeListener() {}
}
class SharedObject extends EventEmitter {
  release() {}
}

const granted = async () => ({status: 'granted', granted: true, canAskAgain: true, expires: 'never'});
const permissions = {
  getPermissionsAsync: granted,
  requestPermissionsAsync: granted,
  getCameraPermissionsAsync: granted,
  requestCameraPermissionsAsync: granted,
  getForegroundPermissionsAsync: granted,
  requestForegroundPermissionsAsync: granted,
};

/** Requests go to the server by the network of this machine. */
const network = ({clock}: Phone) => {
  // Empty until the request that holds it is answered: until then `status` is -1, the headers are
  // an empty list and `text()` gives undefined instead of a promise.
  class NativeResponse extends SharedObject {
    answer?: Response;
    get status() {
      return this.answer?.status ?? -1;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    text() {
      // `fetch` resolves before the body has been read, so the clock has to wait for the body
      // separately.
      return this.answer && clock.waitFor(this.answer.text());
    }
  }
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(address: string, {method, headers}: RequestInit, body?: Uint8Array<ArrayBuffer>) {
      // The answer goes into the response given to the constructor, so whoever holds that can read
      // it once `start` resolves. If `fetch` fails, `start` rejects and `answer` stays undefined.
      this.response.answer = await clock.waitFor(fetch(address, {method, headers, body}));
    }
    async cancel() {}
  }
  return {NativeRequest, NativeResponse};
};

const files = (phone: Phone) => {
  class FileSystemFile extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    create() {}
    write() {}
    delete() {}
  }
  class Asset extends SharedObject {
    static async create() {
      phone.kept += 1;
    }
  }
  class Album extends SharedObject {
    static async get() {
      return null;
    }
    /**
     * The same function as for an asset, so making an album raises `kept` by one too. It works on
     * either class because it takes `phone` from the closure and not from `this`.
     */
    static create = Asset.create;
  }
  return {FileSystemFile, FileSystemDirectory: FileSystemFile, Asset, Album};
};

/** Modules that have to be there, though the client asks nothing of them here. Errors name those that are missing. */
const SILENT = [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoImageManipulator',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
  'ExpoSharing',
  'ExponentImagePicker',
  'NotificationsServerRegistrationModule',
];

/** Expo's part of the phone: its modules, as far as the client asks them. */
export const expo = (phone: Phone) => {
  const {FileSystemFile, FileSystemDirectory, Asset, Album} = files(phone);
  // Entries below the silent ones would replace those of the same name. Several share
  // `permissions`, but its functions are copied onto separate emitters in the end.
  const modules: Record<string, object> = {
    ...Object.fromEntries(SILENT.map(name => [name, {}])),
    ExpoFetchModule: network(phone),
    ExpoNotificationsEmitter: {getLastNotificationResponse: () => null, clearLastNotificationResponse: () => {}},
    ExpoCryptoAES: {EncryptionKey: SharedObject, SealedData: SharedObject},
    ExponentConstants: {manifest: '{}'},
    ExpoApplication: {androidId: 'a1', getIosIdForVendorAsync: async () => 'i1'},
    ExpoAsset: {downloadAsync: async (address: string) => address},
    ExpoFontLoader: {getLoadedFonts: () => [], loadAsync: async () => {}},
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => {},
      hide: () => {
        phone.hasStarted = true;
      },
    },
    ExpoDevice: {isRootedExperimentalAsync: async () => false},
    ExpoCrypto: {getRandomValues: randomFillSync},
    ExpoNetwork: {getNetworkStateAsync: async () => ({isConnected: true}), getIpAddressAsync: async () => '10.0.0.7'},
    ExpoScreenOrientation: {lockAsync: async () => {}},
    ExpoSecureStore: {getValueWithKeyAsync: async () => null, deleteValueWithKeyAsync: async () => {}},
    ExpoLocalAuthentication: {isEnrolledAsync: async () => false},
    ExpoLocation: {...permissions, getLastKnownPositionAsync: async () => null},
    ExpoCamera: permissions,
    ExpoMediaLibrary: permissions,
    ExpoMediaLibraryNext: {...permissions, Asset, Album, Query: SharedObject},
    FileSystem: {FileSystemFile, FileSystemDirectory, cacheDirectory: 'file:///cache/'},
    ExpoNotificationPermissionsModule: permissions,
    ExpoPushTokenManager: {getDevicePushTokenAsync: async () => 'push-token'},
  };
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [name, Object.assign(new EventEmitter(), module)]),
    ),
    // The answer is the same for whichever view is asked. It leads the event `topBarcodeScanned`
    // to the property `onBarcodeScanned`.
    getViewConfig: () => ({
      validAttributes: {},
      directEventTypes: {topBarcodeScanned: {registrationName: 'onBarcodeScanned'}},
    }),
  };
};
