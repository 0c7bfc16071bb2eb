/** A video of an advert; the media host's address depends on where the sandbox runs, so only the path is kept. */
export const clip = (cover: string) => ({
  thumbnail_url: `/tavlo/BoardImages/640x480/${cover}`,
  video_url: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
});
