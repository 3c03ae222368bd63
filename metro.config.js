const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The reader of QR codes is a WebAssembly file, bundled so that it never comes from a remote host.
config.resolver.assetExts.push('wasm');

// Settings are compiled in, so a bundle cached under other settings is a different bundle.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

module.exports = config;
