/**
 * Loads the address directly in an `iframe`, which screen readers announce by its `title`.
 */
export const VideoPlayer = ({ address, title }: { address: string; title: string }) => (
  <iframe
    title={title}
    src={address}
    allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture; fullscreen"
    style={{ border: 0, width: '100%', height: '100%' }}
  />
);
