/** LIVE=1 walks the journeys in the app that `npm start` is running, without a build. */
export const isLive = !!process.env.LIVE;
