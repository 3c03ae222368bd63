const http = require('node:http');
const {getDefaultConfig} = require('expo/metro-config');

if (!process.env.EXPO_PUBLIC_BASIC_CREDENTIAL) {
  console.warn(
    'EXPO_PUBLIC_BASIC_CREDENTIAL is not set: a wallet server that asks for it will refuse this build. See docs/settings.md',
  );
}

const config = getDefaultConfig(__dirname);

// Fonts for browsers, and the reader of QR codes, bundled so that it never comes from a remote host.
config.resolver.assetExts.push('woff2', 'wasm', 'txt');

// A module runs when it is first used, so that the start waits for none that the first picture can do without. Expo's own
// comes first all the same: it sets up the fetching of code, which `src/platform/codeFiles.web.ts` builds on.
config.transformer.getTransformOptions = async (_, {platform}) => {
  if (platform !== 'web' && !process.env.EXPO_PUBLIC_SERVER_URL) {
    console.warn(`EXPO_PUBLIC_SERVER_URL is not set: this build can't start on ${platform}. See docs/settings.md`);
  }
  return {transform: {inlineRequires: true, nonInlinedRequires: ['expo', 'react', 'react/jsx-runtime']}};
};

// Settings are compiled in, so a bundle cached under other settings is a different bundle.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

// Settings come by the environment alone: the bundler would read them from `.env.local` once more, whatever it is told.
config.watcher.additionalExts = [];

// While developing, the wallet server is reached on the client's own origin, as in the built client.
const sandboxPort = process.env.SANDBOX_PORT;
if (sandboxPort) {
  config.server.enhanceMiddleware = middleware => (request, response, next) => {
    if (!/^\/(service|bookkeeping|sandbox|frame|tiles)\b/.test(request.url)) return middleware(request, response, next);
    const {method, headers, url: path} = request;
    const forwarded = http.request({host: '127.0.0.1', port: sandboxPort, method, path, headers}, answer => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    });
    forwarded.on('error', () => response.writeHead(502).end());
    request.pipe(forwarded);
  };
}

module.exports = config;
