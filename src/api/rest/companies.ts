import { gql, type TypedDocumentNode } from '@apollo/client';

export type CompanyAd = {
  id: string;
  title: string | null;
  body: string | null;
  categories: unknown;
  currency: string | null;
  features: unknown;
  image: string | null;
  reseted: unknown;
  salary: unknown;
  type: string | null;
};

export type Company = {
  id: string;
  name: string | null;
  logo: string | null;
  site: string | null;
  description: string | null;
  ownerId: string | null;
  ownerLogin: string | null;
  status: unknown;
  users: unknown;
  /**
   * The total and the loaded adverts come together, and the inner list has the same name as its
   * parent, so the adverts are read from company.ads.ads.
   */
  ads: { totalCounter: number | null; ads: CompanyAd[] | null } | null;
};

export type CompanyResponse = {
  company: Company | null;
  /** Whether the notifications of the user's subscription are on. */
  subscriptionStatus: boolean | null;
  /**
   * The id that muting and unfollowing send as subscription_id. It is null again after the
   * subscription is deleted.
   */
  subscriptionId: string | null;
  isSubscribed: boolean | null;
};

export type CompanyHit = { id: string; name: string; logo: string | null };

/**
 * The defaults belong to the operation: a call with a companyId alone asks for ads=1, page_size=10
 * and page=1. The argument names, not the variable names, reach the query string, hence their
 * snake_case.
 */
export const GET_COMPANY: TypedDocumentNode<
  { companyResponse: CompanyResponse | null },
  { companyId: string; ads?: number; pageSize?: number; page?: number }
> = gql`
  query GetCompany($companyId: String!, $ads: Int = 1, $pageSize: Int = 10, $page: Int = 1) {
    companyResponse(company_id: $companyId, ads: $ads, page_size: $pageSize, page: $page)
      @rest(endpoint: "v3", type: "Company", path: "/company?{args}") {
      company {
        id: _id
        name
        logo
        site
        description
        ownerId: owner_id
        ownerLogin: owner_login
        status
        users
        ads {
          totalCounter: total_counter
          ads {
            id: _id
            title
            body
            categories
            currency
            features
            image
            reseted
            salary
            type
          }
        }
      }
      subscriptionStatus: subscription_status
      subscriptionId: subscription_id
      isSubscribed: is_subscribed
    }
  }
`;

export const SEARCH_COMPANIES: TypedDocumentNode<
  { searchCompaniesResponse: { companies: CompanyHit[] | null } },
  { query: string }
> = gql`
  query SearchCompanies($query: String!) {
    searchCompaniesResponse(query: $query)
      @rest(endpoint: "v3", type: "SearchCompanies", path: "/company/autocomplete?{args}") {
      companies {
        id: _id
        name
        logo
      }
    }
  }
`;
