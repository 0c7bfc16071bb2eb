/*
 * Gives SiteWebPage the title and path of the auto-republication page.
 */
import { SiteWebPage } from './SiteWebPage';

export const InfoWebRepublication = () => (
  <SiteWebPage pageTitle="about_auto_republication" path="/landing/autorepublisher" closesAtCabinet />
);
