import { drawIllustration, drawPoster } from './scenes.ts';

type Poster = [title: string, line: string, theme: string];

/** Pictures with a title and a line of text, by the beginning of the file's name. */
const POSTERS: Record<string, Poster> = {
  'referral-storefront-tile': ['Invite a friend', 'You both get a reward', 'Gift Cards'],
  'credit-builder-storefront-tile': ['Raise your limit', 'See what helps next', 'dial'],
  'pay-over-3-tile': ['Pay over 3 months', 'At hundreds of shops', 'calendar'],
};

/** The posters of the guide videos. */
const GUIDES: Record<string, Poster> = {
  how_to_make_a_purchase_online: ['Shop online', 'From unlock to delivery', 'phone'],
  how_to_use_rewards: ['Use your rewards', 'On any purchase', 'Gift Cards'],
  getting_your_refund_after_a_return: ['Get your refund', 'After a return', 'Marketplace'],
  tips_to_ensure_your_purchase_is_successful: ['Shop with success', 'Three quick tips', 'card'],
};

const GUIDE_HEIGHT = 571;

const ILLUSTRATIONS: Record<string, string> = {
  'refer_and_earn-': 'Gift Cards',
  add_debit_card_error: 'card',
  'product-varbo-sprout': 'sprout',
  'product-varbo-keystone': 'arch',
  'snooze-unlocked': 'moon',
  open_banking_connect_account: 'bank',
  open_banking_credit_increase: 'dial',
  open_banking_error: 'bank',
  'ecj-education': 'phone',
  'decline-insufficient-funds': 'card',
  'how-to-enable-your-varbo-card': 'card',
  how_to_make_a_payment: 'phone',
  coffee: 'Food & Drink',
  movie: 'TV & Home Cinema',
  'leg-up': 'dial',
};

/** The app writes an amount over the left half of this picture, so the drawing stands on the right. */
const COVERED_AT_LEFT = 'open_banking_credit_increase';

const findByStart = <T>(file: string, named: Record<string, T>): T | undefined =>
  Object.entries(named).find(([start]) => file.startsWith(start))?.[1];

/** The pictures that the app asks for by name. Whatever its ending says, each is an SVG. */
export function drawNamedPicture(file: string): string | undefined {
  const guide = findByStart(file, GUIDES);
  const poster = guide ?? findByStart(file, POSTERS);
  if (poster) {
    const [title, line, theme] = poster;
    return drawPoster(title, line, [theme], guide && GUIDE_HEIGHT);
  }
  const theme = findByStart(file, ILLUSTRATIONS);
  return theme && drawIllustration(file, [theme], file.startsWith(COVERED_AT_LEFT) ? 384 : undefined);
}
