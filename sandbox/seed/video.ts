/** A video of an advert, with a photo as its preview. The preview has no host, since the sandbox's address may change. */
export const videoWith = (cover: string) => ({
  thumbnail_url: `/tavlo/BoardImages/640x480/${cover}`,
  video_url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
});
