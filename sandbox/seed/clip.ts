/** A video of an advert. Its preview has no host, since the sandbox's address may change. */
export const clip = (cover: string) => ({
  thumbnail_url: `/tavlo/BoardImages/640x480/${cover}`,
  video_url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
});
