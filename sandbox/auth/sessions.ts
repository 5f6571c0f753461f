import type { Customer, Device } from '../customers/customer.ts';
import { issue, type SandboxState, type Session } from '../state.ts';
import { addHours, type Time } from '../time.ts';

/** Seconds that an access token is good for. */
export const TOKEN_LIFETIME = 3600;

/** Signing in on a device ends the session that the device had. */
export function openSession(state: SandboxState, customerId: number, deviceToken?: string): Session {
  const session: Session = {
    customerId,
    refreshToken: issue(state, 'refresh token'),
    deviceToken,
    accessTokens: [],
  };
  state.sessions = state.sessions.filter((other) => !deviceToken || other.deviceToken !== deviceToken);
  state.sessions.push(session);
  return session;
}

export function issueAccessToken(state: SandboxState, session: Session, now: Time): string {
  const token = issue(state, 'access token');
  session.accessTokens.push({ token, expiresAt: addHours(now, TOKEN_LIFETIME / 3600) });
  return token;
}

export const findSession = (state: SandboxState, accessToken: string, now: Time): Session | undefined =>
  state.sessions.find(({ accessTokens }) =>
    accessTokens.some(({ token, expiresAt }) => token === accessToken && expiresAt > now),
  );

/** The customer's newest session. */
export const findSessionOf = (state: SandboxState, customerId: number): Session | undefined =>
  state.sessions.findLast((session) => session.customerId === customerId);

export function expireAccessTokens(state: SandboxState): void {
  for (const session of state.sessions) session.accessTokens = [];
}

export function closeSessions(state: SandboxState, customerId: number): void {
  state.sessions = state.sessions.filter((session) => session.customerId !== customerId);
}

/** Adds a device to those that the customer has confirmed, and ties the session to it. */
export function trustDevice(state: SandboxState, customer: Customer, session: Session, guid: string): Device {
  const device = { token: issue(state, 'device token'), guid };
  session.deviceToken = device.token;
  state.customers[customer.id] = { ...customer, devices: [...customer.devices, device] };
  return device;
}
