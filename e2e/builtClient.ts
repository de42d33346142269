import { extname } from 'node:path';
import { build, type Rolldown } from 'vite';
import type { ServeClient } from '#sandbox/startWorld';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.woff2': 'font/woff2',
};

/**
 * The client as it is published, with the samples beside it unless they are left out. Nothing is written to the disk.
 * Unminified, its errors can be read.
 */
export async function builtClient({ isMinified = true, hasSamples = true } = {}): Promise<ServeClient> {
  const { output } = (await build({
    mode: hasSamples ? 'e2e' : 'production',
    logLevel: 'warn',
    build: { write: false, minify: isMinified, reportCompressedSize: false },
  })) as Rolldown.RolldownOutput;
  const files = new Map(output.map((file) => [file.fileName, file.type === 'chunk' ? file.code : file.source]));
  return (request, response) => {
    const path = decodeURIComponent((request.url ?? '').split('?')[0]).slice(1) || 'index.html';
    const body = files.get(path);
    if (body === undefined) response.writeHead(404).end();
    else response.writeHead(200, { 'content-type': TYPES[extname(path)] ?? 'application/octet-stream' }).end(body);
  };
}
