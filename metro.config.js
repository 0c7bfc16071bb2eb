const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so that the start pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

/** What libraries name in their lists of exports, but this app never calls. */
const unused = [
  // recording of browser sessions, and the reporter's own feedback window
  /@sentry-internal\/(replay|replay-canvas|feedback)\//,
  // watching servers and language models
  /@sentry\/core\/build\/esm\/(tracing\/(anthropic-ai|google-genai|langchain|langgraph|openai|vercel-ai)|integrations\/(mcp-server|supabase))/,
  // answering queries: the app only writes and reads them
  /\/graphql\/(execution|subscription|type|utilities|validation|graphql\.m?js)/,
];

config.resolver.resolveRequest = (context, name, platform) => {
  // the reporter's packages come in two formats, and half of them ask for the other one
  const isReporter = name.startsWith('@sentry');
  const found = context.resolveRequest(
    isReporter ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );
  // development builds of the libraries do call some of these
  const isUnused = !context.dev && unused.some((path) => path.test(found.filePath));
  return isUnused ? { type: 'empty' } : found;
};

module.exports = config;
