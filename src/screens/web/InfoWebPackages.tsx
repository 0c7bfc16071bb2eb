/*
 * Gives SiteWebPage the title and path of the packages page.
 */
import { SiteWebPage } from './SiteWebPage';

export const InfoWebPackages = () => (
  <SiteWebPage pageTitle="lift_packages" path="/landing/packages" withLanguage />
);
