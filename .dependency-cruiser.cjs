// Imports go down this list, never up and never in a circle.
const rooms = [
  'app',
  'navigation',
  'screens',
  'older',
  'ownAdverts',
  'paidServices',
  'search',
  'map',
  'sellers',
  'adverts',
  'chat',
  'account',
  'components',
  'illustrations',
  'hooks',
  'graphql',
  'api',
  'analytics',
  'state',
  'theme',
  'i18n',
  'routes',
  'config',
  'platform',
];

/**
 * The first room gets no rule, since nothing lies above it. After `slice(1)` the index is one
 * behind the place in `rooms`, so `slice(0, i + 1)` holds exactly the rooms above: for `screens`,
 * `i` is 1 and the forbidden path is `^src/(app|navigation)/`. A new folder under `src` has to be
 * put into the list, or it gets no such rule. Tests may import upwards.
 */
const onlyDown = rooms.slice(1).map((room, i) => ({
  name: `${room}-imports-only-down`,
  severity: 'error',
  from: { path: `^src/${room}/`, pathNot: '\\.test\\.tsx?$' },
  to: { path: `^src/(${rooms.slice(0, i + 1).join('|')})/` },
}));

// `onlyDown` compares rooms, so a circle between two files of one room is left to `no-circles`. In
// `no-screen-imports-another`, `$1` stands for the folder captured in `from`, which lets a screen
// import its own files. `tsPreCompilationDeps` also counts imports that vanish when types are
// stripped; hence the list's rule has to exempt `type-only` ones by itself.
module.exports = {
  forbidden: [
    ...onlyDown,
    {
      name: 'no-screen-imports-another',
      comment: 'What a second screen needs moves down into the room of the thing that both are about.',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'testing-for-tests-only',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.tsx?$|/testing/' },
      to: { path: '^src/testing/' },
    },
    {
      name: 'lists-keep-their-cells-in-order',
      comment: "The library's own list is drawn by `src/platform/FlashList` alone.",
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/platform/FlashList' },
      to: { path: '@shopify/flash-list', dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'pictures-are-retried',
      comment: "A server's picture is drawn by `RemoteImage`, which loads it again after a failure.",
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/(components/pictures/RemoteImage|platform|screens/stories)' },
      to: { path: 'node_modules/expo-image/' },
    },
    {
      name: 'one-lazy-script',
      comment: 'Take `lazyPart`: what two lazy scripts share would be moved into the start.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/app/Root' },
      to: { path: '^src/', dynamic: true },
    },
    {
      name: 'no-circles',
      severity: 'error',
      from: { path: '^(src|sandbox|tools|e2e)/' },
      to: { circular: true },
    },
    {
      name: 'sandbox-stands-alone',
      comment: 'The stand-in services know the app only by its schema, which they read as a file.',
      severity: 'error',
      from: { path: '^sandbox/', pathNot: '\\.test\\.ts$' },
      to: { path: '^src/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'] },
  },
};
