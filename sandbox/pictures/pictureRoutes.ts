import { INSTITUTIONS } from '../banks/institutions.ts';
import { type Answer, picture, refuse } from '../http/answers.ts';
import type { Call, Routes } from '../http/routes.ts';
import { CATEGORIES, findShop } from '../retailers/catalogue.ts';
import type { Shop } from '../retailers/createShop.ts';
import { drawCardFace } from './cardFace.ts';
import { drawLogo, drawWordmark } from './logo.ts';
import { drawNamedPicture } from './namedPictures.ts';
import { drawPoster, drawShopWindow, drawTile } from './scenes.ts';

const nothing = (): never => refuse(404, 'unknown-picture', 'There is no such picture');

const ofShop =
  (draw: (shop: Shop) => string) =>
  ({ params }: Call): Answer =>
    picture(draw(findShop(Number(params.id)) ?? nothing()));

const categories = CATEGORIES.flatMap(({ subcategories, ...category }) => [
  { ...category, themes: [category.name] },
  ...subcategories.map((each) => ({ ...each, themes: [each.name, category.name] })),
]);

/** The asset store. Everything in it is drawn when it is asked for. */
export const pictureRoutes: Routes = {
  'GET /shops/{id}/logo.svg': ofShop(({ name }) => drawLogo(name)),
  'GET /shops/{id}/window.svg': ofShop(drawShopWindow),
  'GET /shops/{id}/poster.svg': ofShop(({ name, subcategory, category }) =>
    drawPoster(name, subcategory, [subcategory, category]),
  ),
  'GET /categories/{id}.svg': ({ params }) =>
    picture(drawTile(categories.find(({ id }) => String(id) === params.id)?.themes ?? nothing())),
  'GET /banks/{id}.svg': ({ params }) => picture(drawLogo(INSTITUTIONS[params.id ?? ''] ?? nothing())),
  'GET /banks/{id}/wordmark.svg': ({ params }) =>
    picture(drawWordmark(INSTITUTIONS[params.id ?? ''] ?? nothing())),
  'GET /cards/varbo.svg': () => picture(drawCardFace()),
  'GET /{file}': ({ params }) => picture(drawNamedPicture(params.file ?? '') ?? nothing()),
};
