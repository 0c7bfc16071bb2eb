/*
 * Shows the site's `/info/ad` page under the booster title, with the interface language passed
 * along.
 */
import { SiteWebPage } from './SiteWebPage';

export const WebBoosterDetails = () => <SiteWebPage pageTitle="booster" path="/info/ad" withLanguage />;
