import { type Answer, html, json, refuse } from '../http/answers.ts';
import type { Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { escapeText } from '../pictures/svg.ts';
import {
  ARTICLES_BY_ID,
  COLLECTIONS_BY_ID,
  findArticles,
  type listArticles,
  listArticlesOf,
} from './helpArticles.ts';
import { HOME, SITE_PAGES } from './sitePages.ts';

const NOT_ELIGIBLE = '1000000000001';

/** Pages that the app opens in a browser. */
export const siteRoutes: Routes = {
  'GET /help/{country}': ({ params, query }) => {
    const phrase = query.get('search') ?? '';
    const found = findArticles(phrase);
    return html(
      page(
        'How can we help?',
        `<form><label>Search <input type="search" name="search" value="${escapeText(phrase)}"></label></form>
        ${found.length > 0 ? links(found, `${params.country}/`) : paragraphs('We found nothing about that.')}`,
      ),
    );
  },
  'GET /help/{country}/articles/{id}': ({ params }) => showArticle(params.id),
  // For the search inside the app, which shows the results itself.
  'GET /help/articles': ({ query }) =>
    json(
      findArticles(query.get('search') ?? '').map(([id, { title, text }]) => ({
        id,
        title,
        summary: text[0],
      })),
    ),
  'GET /help/articles/{id}': ({ params }) => showArticle(params.id),
  'GET /help/collections/{id}': ({ params: { id = '' } }) => {
    const collection = COLLECTIONS_BY_ID.get(id);
    if (!collection) return refuse(404, 'unknown-collection', 'There is no such collection');
    return html(page(collection.title, links(listArticlesOf(collection))));
  },
  'GET /help/us/hc/en-us/articles/{name}': ({ params }) =>
    params.name?.startsWith(NOT_ELIGIBLE)
      ? html(
          page(
            'Who isn’t eligible for Varbo?',
            paragraphs(
              'Varbo is not offered to people under 18, nor in every state. We also look at how you have paid back what you borrowed before.',
            ),
          ),
        )
      : showArticle(params.name),

  'GET /site/{path*}': ({ params }) => {
    const name = params.path?.split('/').findLast((segment) => segment !== '');
    const { title, sections } = SITE_PAGES[name ?? ''] ?? HOME;
    return html(
      page(
        title,
        sections.map(([heading, text]) => `<h2>${escapeText(heading)}</h2>${paragraphs(text)}`).join(''),
      ),
    );
  },
};

function links(articles: ReturnType<typeof listArticles>, country = ''): string {
  const items = articles.map(
    ([id, { title }]) =>
      `<li><a href="/help/${escapeText(country)}articles/${id}">${escapeText(title)}</a></li>`,
  );
  return `<ul>${items.join('')}</ul>`;
}

function showArticle(id = ''): Answer {
  const article = ARTICLES_BY_ID.get(id);
  return article
    ? html(page(article.title, paragraphs(...article.text)))
    : refuse(404, 'unknown-article', 'There is no such article');
}
