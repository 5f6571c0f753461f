import { done, javascript } from '../http/answers.ts';
import { oneOf, readBody } from '../http/readBody.ts';
import type { Routes } from '../http/routes.ts';
import { issue } from '../state.ts';
import { enforce } from './enforce.ts';

/** How a check for bots can end. */
export const BOT_CHECKS = ['pass', 'puzzle', 'error', 'silence'] as const;
export type BotCheck = (typeof BOT_CHECKS)[number];

export const challengeRoutes: Routes = {
  /** The vendor's script for a public key. Each time it is loaded it can hand over one token. */
  'GET /challenge/v2/{key}/api.js': ({ state }) => {
    const check = { outcome: state.botCheck, token: issue(state, 'bot token') };
    return javascript(`(${enforce})(${JSON.stringify(check)})`);
  },

  'POST /sandbox/bot-check': ({ state, body }) => {
    state.botCheck = readBody(body, { outcome: oneOf(...BOT_CHECKS) }).outcome;
    return done();
  },
};
