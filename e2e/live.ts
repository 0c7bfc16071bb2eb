/** With LIVE=1 the journeys use the app that `npm start` is running instead of a web build. */
export const isLive = !!process.env.LIVE;
