/*
 * Serves a company's page and a search for companies by name. A company is no record of its own:
 * it is an account with its business field set, so both routes and companyById pick companies out
 * of the accounts on each request. The page joins that account with its public adverts and with
 * the visitor's own subscription to the company.
 */
import { isPublic, priceOf } from '../../store/search.ts';
import type { Account, Business, State, Text } from '../../store/types.ts';
import { categoriesView, listItem } from './listItem.ts';
import { notFound, pageOf, publicRoute, type Routes } from './route.ts';

type Company = Account & { business: Business };

const companiesOf = ({ accounts }: State) =>
  Object.values(accounts).filter((account): account is Company => !!account.business);

/**
 * The id is the one inside business, while adverts are matched by the id of the account that owns
 * them.
 */
export const companyById = (state: State, id: string) =>
  companiesOf(state).find(({ business }) => business.id === id);

/**
 * Filtering gives a new array first, so the sort leaves the order in the state alone.
 */
const advertsOf = (state: State, { id }: Company) =>
  Object.values(state.adverts)
    .filter((advert) => advert.ownerId === id && isPublic(advert))
    .sort((a, b) => b.reseted - a.reseted);

/**
 * Without a price salary is null, although price from listItem is -1 then.
 */
const companyAdvert = (state: State, lang: keyof Text) => (advert: State['adverts'][string]) => ({
  ...listItem(advert, state, lang),
  categories: categoriesView(advert, lang),
  // the company's page reads the price from this field
  salary: priceOf(advert)?.value ?? null,
});

export const companyRoutes: Routes = {
  'GET /company': publicRoute(({ state, query, lang, account }) => {
    const company = companyById(state, query.get('company_id') ?? '');
    if (!company) return notFound;
    const { business, login, id } = company;
    const adverts = advertsOf(state, company);
    // A guest has no account, so the comparison with undefined finds no subscription.
    const subscription = state.companySubscriptions.find(
      ({ accountId, companyId }) => accountId === account?.id && companyId === business.id,
    );
    return {
      json: {
        company: {
          _id: business.id,
          name: business.name,
          logo: business.logo,
          site: business.site,
          description: business.description[lang],
          owner_id: id,
          owner_login: login,
          status: 'active',
          users: [id],
          ...(query.get('ads') === '1' && {
            ads: {
              total_counter: adverts.length,
              ads: pageOf(adverts, query, 10).items.map(companyAdvert(state, lang)),
            },
          }),
        },
        is_subscribed: !!subscription,
        subscription_status: !!subscription?.notifications,
        ...(subscription && { subscription_id: subscription.id }),
      },
    };
  }),

  'GET /company/autocomplete': publicRoute(({ state, query }) => {
    const wanted = (query.get('query') ?? '').toLowerCase();
    // Each name includes an empty string, so without the check of wanted an empty query would
    // return all companies.
    const found = companiesOf(state).filter(
      ({ business }) => wanted && business.name.toLowerCase().includes(wanted),
    );
    return {
      json: { companies: found.map(({ business: { id, name, logo } }) => ({ _id: id, name, logo })) },
    };
  }),
};
