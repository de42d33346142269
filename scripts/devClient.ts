import type { Server } from 'node:http';
import { createServer } from 'vite';
import type { ServeClient } from '#sandbox/startWorld';

/** The client straight from its sources, inside the world's own server; a saved change reaches the page by itself. */
export function devClient(server: Server): Promise<ServeClient> {
  return serveSources(server, 'development', true);
}

/** The client and the samples as the sources are now. */
export function sampleClient(server: Server): Promise<ServeClient> {
  return serveSources(server, 'e2e', false);
}

async function serveSources(server: Server, mode: string, isLive: boolean): Promise<ServeClient> {
  const vite = await createServer({
    mode,
    appType: 'mpa',
    server: { middlewareMode: true, hmr: isLive && { server }, watch: isLive ? {} : null },
  });
  server.once('close', () => void vite.close());
  return (request, response) => vite.middlewares(request, response);
}
