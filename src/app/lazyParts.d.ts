/**
 * Gives `LazyParts` the exports of `./lazyExports`, so both stay in step.
 */
type Parts = typeof import('./lazyExports');

declare module '@/platform/lazyParts' {
  interface LazyParts extends Parts {}
}

export {};
