/**
 * Builds the bundler's settings from Expo's defaults, with the client's asset types and cache
 * version, watching two folders up.
 */
const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');
const client = require('../../metro.config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, '../..')];
config.resolver.assetExts = client.resolver.assetExts;
config.cacheVersion = client.cacheVersion;
module.exports = config;
