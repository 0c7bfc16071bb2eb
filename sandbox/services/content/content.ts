/*
 * Serves the blog through GraphQL and the information pages as ready HTML. Both blog queries find
 * positions in the articles list and pass them to contentView, which derives the id, texts, date
 * and counters from the position. Nothing is stored, so an article's figures stay the same between
 * requests and only its dates move with the clock.
 */
import { graphqlHandler } from '../../server/graphql.ts';
import { restService } from '../../server/routes.ts';
import { day, now } from '../../store/clock.ts';
import type { Text } from '../../store/types.ts';
import { type Article, articleHtml, articles } from './articles.ts';
import { infoPageHtml } from './infoPageHtml.ts';
import { infoPages } from './infoPages.ts';

const schema = `
  type Query {
    contents(project_id: String!, parent_id: String, visible: Boolean, lang: String!, take: Int, skip: Int): [Content!]
    content(id: String!, full_url: String, project_id: String, lang: String!): Content
  }
  type Content {
    id: String!
    url: String!
    title: Title!
    description: Description!
    thumbnail: String
    dates: Dates!
    counters: Counters!
  }
  type Title { long: String, short: String }
  type Description { intro: String, long: String }
  type Dates { posted(format: String!, lang: String!, getDiff: Boolean): String }
  type Counters { view: Int!, comment: Int! }
`;

const blogProject = '00000000-0000-0000-0000-000000000005';
/**
 * Article 20 gets an id ending in "000000000020"; the content query compares against this same
 * form.
 */
const idOf = ({ number }: Article) => `b10c0000-0000-4000-8000-${String(number).padStart(12, '0')}`;

/**
 * Position 1 is 10 days old, position 2 is 19: nine days apart, so dates fall down the list.
 */
const posted = (place: number, lang: keyof Text) => {
  if (place === 0) return lang === 'ru' ? 'вчера' : 'ieri';
  const date = new Date((now() - (place * 9 + 1) * day) * 1000);
  return date.toLocaleDateString(lang, { day: 'numeric', month: 'long', year: 'numeric' });
};

/**
 * A language other than "ru" is treated as Romanian. The place must be a valid index.
 */
const contentView = (place: number, language: string, origin: string) => {
  const lang = language === 'ru' ? 'ru' : 'ro';
  const article = articles[place]!;
  const media = `${origin}/media`;
  return {
    id: idOf(article),
    url: String(article.number),
    title: { long: article.title[lang], short: article.title[lang] },
    description: { intro: article.intro[lang], long: articleHtml(article, lang, media) },
    thumbnail: article.scene && `${media}/tavlo/BoardImages/320x240/${article.scene}-1-1.jpg`,
    dates: { posted: () => posted(place, lang) },
    counters: { view: 140 + place * 83, comment: (place * 7) % 12 },
  };
};

type Page = { project_id: string; lang: string; take?: number; skip?: number };
type One = { id: string; full_url?: string; lang: string };

const contentGraphql = graphqlHandler(schema, {
  // A skip past the end gives an empty list.
  contents: ({ project_id, lang, take = 20, skip = 0 }: Page, { request }) =>
    project_id === blogProject
      ? [...articles.keys()].slice(skip, skip + take).map((place) => contentView(place, lang, request.origin))
      : [],

  // links contain an article's number alone, its path or its full address
  content: ({ id, full_url: url, lang }: One, { request }) => {
    // "/ro/blog/20?from=1" and "20" both give "20". The address counts only if id is empty.
    const wanted = url?.split(/[?#]/)[0]?.split('/').at(-1);
    const place = articles.findIndex((article) =>
      id ? idOf(article) === id : String(article.number) === wanted,
    );
    return place < 0 ? null : contentView(place, lang, request.origin);
  },
});

export const content = restService('content', {
  'POST /new_graphql': contentGraphql,
  'GET /pages/:project/:lang/:path': ({ params }) => {
    const page = infoPages[params.path ?? ''];
    return page
      ? { type: 'text/html; charset=utf-8', body: infoPageHtml(page, params.lang === 'ru' ? 'ru' : 'ro') }
      : { status: 404, json: { error_message: 'Not found' } };
  },
});
