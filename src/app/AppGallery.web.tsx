/// <reference types="expo/types/metro-require" />
import { ApolloProvider } from '@apollo/client';
import { createApolloClient } from '@/api/client/createApolloClient';
import type { GalleryEntry } from '@/components/gallery/entry';
import { Gallery } from '@/components/gallery/Gallery';

// every `X.gallery.tsx` beside a screen's components exports an `entry`. Metro caches the list of
// files: if a new one is missing, start with `npx expo start --clear`
const files = require.context('..', true, /\.gallery\.tsx$/);
const entries = files.keys().map((name) => (files(name) as { entry: GalleryEntry }).entry);
const client = createApolloClient();

/** The gallery with the components that stand above the UI kit. */
export const AppGallery = () => (
  <ApolloProvider client={client}>
    <Gallery entries={entries} />
  </ApolloProvider>
);
