/*
 * Plays a video in a native web view, by wrapping its address in a small page with one full-size
 * `iframe`.
 */
import { WebView } from 'react-native-webview';

/**
 * A plain quote in the address would end the `src` attribute, so it becomes `%22`.
 */
const document = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { margin: 0; width: 100%; height: 100%; border: 0 }</style>
<iframe src="${address.replaceAll('"', '%22')}" allowfullscreen
  allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture"></iframe>`;

/** The player of a video site, which works only in an `iframe`. */
export const VideoPlayer = ({ address }: { address: string; title: string }) => (
  <WebView
    source={{ html: document(address), baseUrl: new URL(address).origin }}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
  />
);
