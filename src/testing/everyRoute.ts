import { ScreenNamesEnum as Route } from '../config/screenNames';

const homes = [Route.MAIN_TABS, Route.HOME_TAB, Route.HOME, Route.MAINTENANCE_WORKS];
/** They go on to what their address names, and home again at once without one. */
const passages = [Route.NOT_FOUND_BY_LINKS, Route.DEEPLINK_NAVIGATION];

/** All that opens over the home screen. */
export const everyRoute = Object.values(Route).filter((name) => ![...homes, ...passages].includes(name));
