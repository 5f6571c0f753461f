import { once } from 'node:events';
import { createServer } from 'node:net';

/** The port of the local back end. With `npm start` the app is served there too. */
export const BACK_END_PORT = Number(process.env.PORT ?? 4400);

async function isFree(port: number): Promise<boolean> {
  const server = createServer().listen(port);
  try {
    await once(server, 'listening');
    return true;
  } catch {
    return false;
  } finally {
    server.close();
  }
}

/** Ends the command at once if its port is taken. Otherwise it would fail only after minutes of building. */
export async function claimBackEndPort(command: string) {
  if (await isFree(BACK_END_PORT)) return;
  console.error(`Port ${BACK_END_PORT} is taken. To take another one: PORT=${BACK_END_PORT + 1} ${command}`);
  process.exit(1);
}

export async function findFreePort(from: number): Promise<number> {
  return (await isFree(from)) ? from : findFreePort(from + 1);
}
