import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { contentOf } from './content/contentOf';
import { VERSION } from './content/launchFiles';
import { acceptPlayer, world } from './game/acceptPlayer';

/** Answers for the client's own files. */
export type ServeClient = (request: IncomingMessage, response: ServerResponse) => void;

export interface World {
  /** Ends in "/". */
  address: string;
  server: Server;
  close(): Promise<void>;
}

const LOOPBACK = '127.0.0.1';
const TICK_MS = 250;

/**
 * Serves the client and its local world on one port of this machine, which nobody else can reach. Without a
 * port a free one is taken. `clientFor` gets the server first, so that a development server can share it.
 */
export async function startWorld(clientFor: (server: Server) => Promise<ServeClient>, port = 0): Promise<World> {
  const server = createServer((request, response) => void answer(request, response));
  const serveClient = await clientFor(server);

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    try {
      // The server list sends players back to the address they came by, which may be that of a server in front.
      const host = request.headers.host ?? `${LOOPBACK}:${(server.address() as AddressInfo).port}`;
      const address = readAddress(`http://${host}${request.url}`);
      if (!address) {
        response.writeHead(400).end();
        return;
      }
      if (address.pathname === '/' && !address.searchParams.has('gameid')) {
        address.searchParams.set('gameid', 'local');
        response.writeHead(302, { location: `/${address.search}` }).end();
        return;
      }
      const page = readAddress(request.headers.referer ?? '');
      const content = await contentOf(address, page?.searchParams.get('stage')?.split(','));
      if (!content) {
        serveClient(request, response);
        return;
      }
      // A new start is a new world with versions of its own: nothing else of it may stay in the browser's cache.
      const isKept = address.searchParams.get('v') === VERSION;
      const caching = isKept ? 'max-age=31536000, immutable' : 'no-store';
      response.writeHead(200, { 'content-type': content.type, 'cache-control': caching }).end(content.body);
    } catch (error) {
      console.error(`The local world failed at ${request.url}`, error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    }
  }

  const players = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    // The development server talks to its page over a protocol of its own.
    if (request.headers['sec-websocket-protocol']?.startsWith('vite')) return;
    if (!isOwnPage(request)) {
      socket.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n');
      return;
    }
    players.handleUpgrade(request, socket, head, (player) => acceptPlayer(player));
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error) => {
      // For the client's own server, which ends with this one.
      server.close();
      reject(error);
    });
    server.listen(port, LOOPBACK, resolve);
  });
  const ticking = setInterval(() => world.tick(), TICK_MS).unref();
  return {
    address: `http://${LOOPBACK}:${(server.address() as AddressInfo).port}/`,
    server,
    close: () =>
      new Promise((resolve) => {
        clearInterval(ticking);
        for (const player of players.clients) player.terminate();
        server.closeAllConnections();
        server.close(() => resolve());
      }),
  };
}

/** Browsers let any site open a web socket to this machine, and name the site. Other programs name none. */
function isOwnPage({ headers: { origin, host } }: IncomingMessage): boolean {
  return origin === undefined || readAddress(origin)?.host === host;
}

/** Null when the text is no address, or its path can't be decoded. */
function readAddress(text: string): URL | null {
  try {
    const address = new URL(text);
    decodeURIComponent(address.pathname);
    return address;
  } catch {
    return null;
  }
}
