import type { SandboxState } from '../state.ts';
import type { Time } from '../time.ts';
import type { Answer } from './answers.ts';
import type { Place } from './place.ts';

/** One request, as the route that serves it sees it. */
export interface Call extends Pick<Place, 'country' | 'vault'> {
  /** What the path has in place of the route's "{name}" segments, by name. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The request's headers, by lower-case name. */
  headers: Record<string, string>;
  body: unknown;
  /** The origin at which the request reached this server. Addresses in its answer begin with it. */
  origin: string;
  now: Time;
  state: SandboxState;
}

/** What serves each "METHOD /path". "{name}" stands for any one segment, "{name*}" for the rest of the path. */
export type Routes = Record<string, (call: Call) => Answer>;

interface Match {
  route: string;
  params: Record<string, string>;
  handle: (call: Call) => Answer;
}

/** Finds the route that serves a call. An exact path comes before one with "{name}" segments. */
export function createRouter(routes: Routes) {
  const patterns = Object.entries(routes).map(([route, handle]) => ({
    route,
    handle,
    regex: toRegex(route),
  }));
  return (method: string, path: string): Match | undefined => {
    const call = `${method} ${path}`;
    const handle = routes[call];
    if (handle) return { route: call, params: {}, handle };
    for (const pattern of patterns) {
      const match = pattern.regex.exec(call);
      if (match) return { ...pattern, params: decoded(match.groups) };
    }
  };
}

function toRegex(route: string): RegExp {
  const pattern = route
    .replaceAll('.', '\\.')
    .replace(/\{(\w+)\*\}/g, '(?<$1>.*)')
    .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return new RegExp(`^${pattern}$`);
}

function decoded(segments: Record<string, string> = {}): Record<string, string> {
  return Object.fromEntries(
    Object.entries(segments).map(([name, segment]) => [name, decodeURIComponent(segment)]),
  );
}
