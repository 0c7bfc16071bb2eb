/**
 * Gives `LaterParts` the exports of `./later` by merging the interface.
 */
type Parts = typeof import('./later');

declare module '@/platform/laterParts' {
  interface LaterParts extends Parts {}
}

export {};
