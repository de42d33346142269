import type { Server } from 'node:http';
import { createServer } from 'vite';
import type { ServeClient } from '#sandbox/startWorld';

/** The client straight from its sources, inside the world's own server; a saved change reaches the page by itself. */
export async function devClient(server: Server): Promise<ServeClient> {
  const vite = await createServer({ appType: 'mpa', server: { middlewareMode: true, hmr: { server } } });
  server.once('close', () => void vite.close());
  return (request, response) => {
    // Until the first bundle is ready the server knows only this name, and answers it with a page that waits.
    request.url = request.url?.replace(/^\/(?=\?|$)/, '/index.html');
    vite.middlewares(request, response);
  };
}
