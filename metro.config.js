const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so that the start pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The error reports' recorder of browser sessions is never switched on, and is large.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@sentry-internal/replay' ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
