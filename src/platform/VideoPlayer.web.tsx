export const VideoPlayer = ({ address }: { address: string }) => (
  <iframe
    title={address}
    src={address}
    allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture; fullscreen"
    style={{ border: 0, width: '100%', height: '100%' }}
  />
);
