/*
 * Reads blog articles through plain GraphQL, as a list by pages or one by its id. Both queries
 * share a selection and return the same item type, so an article from the list and an opened one
 * can be shown by the same code.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

export type BlogItem = {
  id: string;
  url: string;
  title: { long: string | null; short: string | null } | null;
  description: { intro: string | null; long: string | null } | null;
  thumbnail: string | null;
  dates: { posted: string | null } | null;
  counters: { view: number | null; comment: number | null } | null;
};

/**
 * Uses $lang, so each query that includes it must declare that variable. The dollar signs in the
 * date format are ordinary text, since only a dollar followed by a brace inserts a value.
 */
const ITEM_SELECTION = `
  id
  url
  title {
    long
    short
  }
  description {
    intro
    long
  }
  thumbnail
  dates {
    posted(format: "2 $$January$$, 2006", lang: $lang, getDiff: true)
  }
  counters {
    view
    comment
  }
`;

/**
 * Without take and skip it returns the first 20 visible items. The third page of that size needs
 * skip 40.
 */
export const GET_CONTENT_LIST: TypedDocumentNode<
  { contents: BlogItem[] | null },
  {
    projectId: string;
    parentId?: string;
    visible?: boolean;
    lang: string;
    take?: number;
    skip?: number;
  }
> = gql`
  query getBlogList(
    $projectId: String!
    $parentId: String
    $visible: Boolean = true
    $lang: String!
    $take: Int = 20
    $skip: Int = 0
  ) {
    contents(
      project_id: $projectId
      parent_id: $parentId
      visible: $visible
      lang: $lang
      take: $take
      skip: $skip
    ) {
      ${ITEM_SELECTION}
    }
  }
`;

export const GET_CONTENT_ELEMENT: TypedDocumentNode<
  { content: BlogItem | null },
  { id: string; fullUrl?: string; projectId?: string; lang: string }
> = gql`
  query getBlogElement($id: String!, $fullUrl: String, $projectId: String, $lang: String!) {
    content(id: $id, full_url: $fullUrl, project_id: $projectId, lang: $lang) {
      ${ITEM_SELECTION}
    }
  }
`;
