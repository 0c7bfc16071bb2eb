/*
 * Serves small HTML advertisements over HTTP, chosen by the category number inside the requested
 * zone name. The handler takes the number out of the name, checks it against the catalogue and
 * fills the page template with one of the fixed banners. No state is kept, so a zone shows the
 * same banner on each request.
 */
import { categoryById } from '../catalogue/catalogue.ts';
import { restService } from '../server/routes.ts';

type Banner = { brand: string; text: string; color: string };

const banners: Banner[] = [
  { brand: 'Cafea Lunca', text: 'Prăjită ieri, la tine mâine', color: '#7a4a2b' },
  { brand: 'Pasul Mic', text: 'Încălțăminte pentru copii, −20 %', color: '#d8572a' },
  { brand: 'Optica Clar', text: 'Control gratuit al vederii', color: '#1f7a8c' },
  { brand: 'Grădina Verde', text: 'Răsaduri și livrare în aceeași zi', color: '#3c7d3f' },
];

const page = ({ brand, text, color }: Banner) => `<!doctype html>
<html lang="ro">
<meta charset="utf-8">
<title>${brand}</title>
<style>
  body { margin: 0; width: 300px; height: 250px; display: grid; align-content: end; box-sizing: border-box; padding: 20px;
    font: 18px/1.35 system-ui, sans-serif; color: #fff; background: linear-gradient(160deg, ${color}, #111 160%) }
  b { font-size: 30px; line-height: 1.1; margin-bottom: 8px }
</style>
<b>${brand}</b>${text}
</html>`;

/** Banners of an outside advertising network, 300 × 250, one for each zone in the catalogue. */
export const adNetwork = restService('ad-network', {
  'GET /:zone': ({ params }) => {
    // "ios-list-6" gives 6. A name of another shape gives Number(undefined), which is NaN.
    const category = categoryById(Number(/^(?:ios|android)-(?:list|ad)-(\d+)$/.exec(params.zone ?? '')?.[1]));
    if (!category) return { status: 404, json: {} };
    // The remainder keeps the index in range: with four banners, category 6 gets index 2.
    return { type: 'text/html; charset=utf-8', body: page(banners[category.id % banners.length]!) };
  },
});
