/*
 * Gives SiteWebPage the title and path of the booster page.
 */
import { SiteWebPage } from './SiteWebPage';

export const InfoWebBooster = () => (
  <SiteWebPage pageTitle="booster" path="/booster" withLanguage closesAtCabinet />
);
