import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { createSandbox, isServed } from './createSandbox.ts';
import type { Answer } from './http/answers.ts';
import { LostAnswer } from './http/faults.ts';
import { describePeople } from './people/describePeople.ts';
import { FIRST_SIGN_IN } from './people/firstSignIn.ts';
import { serveApp } from './serveApp.ts';
import { serveVideo } from './serveVideo.ts';

const PORT = Number(process.env.PORT ?? 4400);
/**
 * How many milliseconds an idle connection stays open. Android reuses one without a check if it was idle for less than
 * ten seconds. Had the server closed it by then, a payment would be lost, since payments are sent only once.
 */
const KEPT_OPEN = 65_000;
const sandbox = createSandbox({ now: () => new Date() });

const server = createServer({ keepAliveTimeout: KEPT_OPEN }, async (request, response) => {
  try {
    send(response, await answer(request), corsFor(request));
  } catch (error) {
    if (error instanceof LostAnswer) return breakOff(response, corsFor(request));
    console.error(request.method, request.url, error);
    request.socket.destroy();
  }
});

async function answer(request: IncomingMessage): Promise<Answer> {
  const { method = 'GET', headers } = request;
  const url = new URL(request.url ?? '/', `http://${headers.host}`);
  if (method === 'OPTIONS') return { status: 204, headers: {}, body: '' };
  if (url.pathname.endsWith('.mp4')) return serveVideo(headers.range);
  if (!isServed(url.pathname)) return serveApp(url.pathname, String(headers['accept-encoding']));
  return sandbox.handle({
    method,
    url: url.href,
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)])),
    body: await read(request),
  });
}

async function read(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks).toString();
}

/** Lets pages of other origins call the back end: the app on the development server, and the bank's pages in frames. */
const corsFor = ({ headers }: IncomingMessage): Record<string, string> => ({
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH',
  'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
  'access-control-max-age': '600',
});

function send(response: ServerResponse, { status, headers, body }: Answer, cors: Record<string, string>) {
  const length = { 'content-length': Buffer.byteLength(body) };
  response.writeHead(status, { 'cache-control': 'no-store', ...headers, ...cors, ...length }).end(body);
}

/** Breaks off in the middle of an answer: if none had begun, a browser would send the request again by itself. */
function breakOff(response: ServerResponse, cors: Record<string, string>) {
  response.writeHead(200, { 'content-type': 'application/json', 'content-length': 100, ...cors });
  response.write('{', () => response.destroy());
}

/** No host is given, so that phones on the same network can reach the server too. */
server.listen(PORT, () => {
  const { port } = server.address() as AddressInfo;
  const onPhones = Object.values(networkInterfaces())
    .flatMap((cards) => cards ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `On a phone in this network: http://${address}:${port}`);
  const { GREETING = [`Varbo runs at http://localhost:${port}`, ...onPhones].join('\n') } = process.env;
  console.log([describePeople(), GREETING, FIRST_SIGN_IN].join('\n\n'));
});
