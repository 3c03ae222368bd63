import type {CodeFiles} from './codeFiles.types';

type Load = (path: string) => Promise<void>;
/** After this the user gets a say. A file that comes even later still counts. */
const PATIENCE = 30_000;

const inTime = (path: string, loading: Promise<void>) =>
  new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${path} does not arrive`)), PATIENCE);
    loading.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/**
 * The bundler's loader takes whatever answers for a file, and never fetches it again: a hotel's sign-in page would stand
 * in for it until the client is closed. It is only asked for code that is missing, so whoever asks again needs a new
 * copy, also from the browser's own store.
 */
const fetchingAnew = (load: Load): Load => {
  const running = new Map<string, Promise<void>>();
  const tries = new Map<string, number>();
  return path => {
    const known = running.get(path);
    if (known) return known;
    const before = tries.get(path) ?? 0;
    tries.set(path, before + 1);
    const copy = `${path}${path.includes('?') ? '&' : '?'}try=${before + 1}`;
    const loading = inTime(path, load(before === 0 ? path : copy)).finally(() => running.delete(path));
    running.set(path, loading);
    return loading;
  };
};

// The name by which bundled code asks for the rest of it.
const bundler: typeof globalThis & {__loadBundleAsync?: Load} = globalThis;
if (bundler.__loadBundleAsync) bundler.__loadBundleAsync = fetchingAnew(bundler.__loadBundleAsync);

export const codeFiles: CodeFiles = {
  canReload: () =>
    fetch(location.href, {method: 'HEAD', cache: 'no-store'}).then(
      ({ok}) => ok,
      () => false,
    ),
  reload: () => location.reload(),
};
