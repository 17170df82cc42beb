const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('node:path');

/** As a new project has it: whatever a file imports runs when the client starts. */
const config = getDefaultConfig(join(__dirname, '../..'));
config.cacheVersion = 'empty-client';

module.exports = config;
