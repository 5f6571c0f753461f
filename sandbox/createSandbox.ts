import { setTimeout as sleep } from 'node:timers/promises';
import { addressRoutes, lookupRoutes } from './addresses/addressRoutes.ts';
import { agreementRoutes } from './agreements/agreementRoutes.ts';
import { authRoutes } from './auth/authRoutes.ts';
import { deviceRoutes } from './auth/deviceRoutes.ts';
import { expireAccessTokens } from './auth/sessions.ts';
import { accountRoutes, renewalPages } from './banks/accountRoutes.ts';
import { bankRoutes } from './banks/bankRoutes.ts';
import { consentRoutes } from './banks/consentPages.ts';
import { linkingCompanyRoutes, linkingRoutes } from './banks/linkingRoutes.ts';
import { challengeRoutes } from './challenge/challengeRoutes.ts';
import { controlRoutes } from './control/controlRoutes.ts';
import { createState } from './createState.ts';
import { profileRoutes } from './customers/profileRoutes.ts';
import { PROMOTIONS } from './customers/promotion.ts';
import { settingRoutes } from './customers/settingRoutes.ts';
import { type Answer, json, Refusal, refuse } from './http/answers.ts';
import { LostAnswer, takeFault } from './http/faults.ts';
import { readPlace } from './http/place.ts';
import { createRouter, type Routes } from './http/routes.ts';
import { identityRoutes } from './identity/identityRoutes.ts';
import { checkoutRoutes } from './outside/checkoutRoutes.ts';
import { companyRoutes } from './outside/companyRoutes.ts';
import { messengerRoutes } from './outside/messengerRoutes.ts';
import { shopRoutes } from './outside/shopRoutes.ts';
import { siteRoutes } from './outside/siteRoutes.ts';
import { bankCheckRoutes } from './payments/bankChecks.ts';
import { cardRoutes } from './payments/cardRoutes.ts';
import { paymentRoutes } from './payments/paymentRoutes.ts';
import { pictureRoutes } from './pictures/pictureRoutes.ts';
import { approvalRoutes } from './purchases/approvalRoutes.ts';
import { purchaseRoutes } from './purchases/purchaseRoutes.ts';
import { returnRoutes } from './purchases/returnRoutes.ts';
import { snoozeRoutes } from './purchases/snoozeRoutes.ts';
import { registrationRoutes } from './registration/registrationRoutes.ts';
import { retailerRoutes } from './retailers/retailerRoutes.ts';
import { storefrontRoutes } from './retailers/storefrontRoutes.ts';
import { timeOf } from './time.ts';

export interface SandboxRequest {
  method: string;
  /** The whole address, including the origin. */
  url: string;
  headers?: Record<string, string>;
  body?: string;
}

const apiRoutes: Routes = {
  ...authRoutes,
  ...deviceRoutes,
  ...registrationRoutes,
  ...profileRoutes,
  ...settingRoutes,
  ...storefrontRoutes,
  ...retailerRoutes,
  ...purchaseRoutes,
  ...snoozeRoutes,
  ...returnRoutes,
  ...approvalRoutes,
  ...agreementRoutes,
  ...cardRoutes,
  ...paymentRoutes,
  ...bankRoutes,
  ...accountRoutes,
  ...linkingRoutes,
  ...identityRoutes,
  ...addressRoutes,
  'GET /customer-api/v2/meta/promo-info': ({ country }) => json(PROMOTIONS[country]),
};

/** Other companies' services, pages on the web, and the switches of this back end. */
const outsideRoutes: Routes = {
  ...companyRoutes,
  ...lookupRoutes,
  ...consentRoutes,
  ...renewalPages,
  ...linkingCompanyRoutes,
  ...bankCheckRoutes,
  ...shopRoutes,
  ...checkoutRoutes,
  ...siteRoutes,
  ...messengerRoutes,
  ...controlRoutes,
  ...challengeRoutes,
};

const routers = {
  api: createRouter(apiRoutes),
  assets: createRouter(pictureRoutes),
  outside: createRouter(outsideRoutes),
};
const outsideSegments = new Set(Object.keys(outsideRoutes).map((route) => route.split('/')[1]));

/** Whether the sandbox answers this path. All other paths belong to the app. */
export function isServed(pathname: string): boolean {
  const [, segment, next] = pathname.split('/');
  return readPlace(pathname).kind !== 'outside' || (next !== undefined && outsideSegments.has(segment));
}

/** The whole local back end, which tests can call without a network. */
export function createSandbox({ now }: { now: () => Date }) {
  const state = createState(timeOf(now()));
  return {
    state,
    /** Answers a request, or throws `LostAnswer` if a fault says that the answer gets lost. */
    async handle(request: SandboxRequest): Promise<Answer> {
      const { method, url } = request;
      const { origin, pathname, searchParams: query } = new URL(url);
      const { kind, path, ...place } = readPlace(pathname);
      const match = routers[kind](method, path);
      // The switches always work, or there would be no way back from a fault that strikes every call.
      const isSwitch = path.startsWith('/sandbox/');
      const fault = isSwitch ? undefined : takeFault(state.faults, `${method} ${path}`, match?.route);
      if (fault?.delay) await sleep(fault.delay);
      if (fault?.expireTokens) expireAccessTokens(state);
      if (fault?.status) return json(fault.body ?? FAILURE, fault.status);
      const answer = answerOrRefuse(() => {
        if (!match) return refuse(404, 'unknown-call', `The local back end does not know ${method} ${path}`);
        const { headers, body } = readRequest(request);
        if (kind === 'outside') refuseBearer(headers);
        const { params, handle } = match;
        return handle({ ...place, params, query, headers, body, origin, state, now: timeOf(now()) });
      });
      if (fault?.loseAnswer) throw new LostAnswer();
      return answer;
    },
  };
}

const FAILURE = { error: { errorCode: 'server-error', displayMessage: 'Something went wrong' } };

function answerOrRefuse(serve: () => Answer): Answer {
  try {
    return serve();
  } catch (error) {
    if (error instanceof Refusal) return error.answer;
    throw error;
  }
}

function readRequest({ headers = {}, body }: SandboxRequest) {
  const named: Record<string, string> = Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
  );
  if (!body) return { headers: named };
  if (!named['content-type']?.startsWith('application/json')) {
    refuse(415, 'invalid-request', 'A body has to come as application/json');
  }
  try {
    return { headers: named, body: JSON.parse(body) as unknown };
  } catch {
    return refuse(400, 'invalid-request', 'The body is not valid JSON');
  }
}

function refuseBearer({ authorization }: Record<string, string>): void {
  if (authorization) refuse(400, 'bearer-given-away', 'The bearer of a customer was sent to another company');
}
