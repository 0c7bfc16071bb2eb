/*
 * Answers a campaign code with the full address it stands for, taken from a fixed table.
 */
import { restService } from '../server/routes.ts';
import { siteAddress } from '../store/site.ts';

const links: Record<string, string> = {
  cars: `${siteAddress}/ro/category/transport`,
  blog: `${siteAddress}/ro/blog/23`,
  rules: `${siteAddress}/info/rules`,
};

/** Resolves the short links of campaigns. */
export const dynamicLinks = restService('dynamic-links', {
  'GET /:code': ({ params }) => {
    // A code outside the table gives undefined and so a 404.
    const url = links[params.code ?? ''];
    return url ? { json: { url } } : { status: 404, json: {} };
  },
});
