/*
 * Shows a page in an `iframe`, with a spinner until the first load. Messages from the frame do the
 * rest: a reported address goes into `visited` and to `onNavigate`, and status 401 leads to
 * `onUnauthorized`. `goBack` relies on the same list.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { settings } from './settings';
import type { WebViewProps } from './WebView';

/**
 * A browser's page can neither read a frame of another origin nor set its cookies. The sandbox's pages therefore report
 * their address, and get the cookie and the script in a message.
 */
export function WebView({
  address,
  title,
  cookie,
  script,
  isPrivate,
  onNavigate,
  onUnauthorized,
  testID,
  ref,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Oldest address first, the current one last.
  const visited = useRef<string[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  // `replace` adds no entry to the browser's history.
  const load = (url: string) => frame.current?.contentWindow?.location.replace(url);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      // With A and B visited, B is dropped and A loaded. When A reports itself again, it equals
      // the last entry and isn't added twice.
      visited.current.pop();
      const previous = visited.current.at(-1);
      if (previous) load(previous);
    },
    stopLoading: () => load('about:blank'),
  }));

  useEffect(() => {
    const receive = ({ source, origin, data }: MessageEvent) => {
      // Other windows can post messages here too, so the sender must be this frame.
      const url = source === frame.current?.contentWindow && data?.openedPage;
      if (!url) return;
      // the script holds the user's token
      if (origin === new URL(settings.SANDBOX_URL).origin) {
        // The second argument makes the browser drop the message if the frame has moved to another
        // origin meanwhile.
        frame.current?.contentWindow?.postMessage({ cookie, script }, origin);
      }
      if (visited.current.at(-1) !== url) visited.current.push(url);
      onNavigate?.({ url, canGoBack: visited.current.length > 1 });
      if (data.status === 401) onUnauthorized?.();
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [cookie, script, onNavigate, onUnauthorized]);

  return (
    <View style={StyleSheet.absoluteFill} testID={testID}>
      <iframe
        ref={frame}
        src={address || undefined}
        title={title}
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={() => setIsLoading(false)}
        {...(isPrivate && { credentialless: '' })}
      />
      {isLoading && !!address && (
        <ActivityIndicator aria-label={title} style={StyleSheet.absoluteFill} size="large" />
      )}
    </View>
  );
}
