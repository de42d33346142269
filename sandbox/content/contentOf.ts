import { reportFile } from '../battles/battleReport';
import { world } from '../game/acceptPlayer';
import { bundleRecord, bundleTable } from './bundles';
import { dataFiles } from './dataFiles';
import { channels, gameConfig, REMOTE_PICTURES, versions } from './launchFiles';
import { madeFile } from './madeFiles';
import { serverList } from './serverList';

export interface Content {
  /** Media type of the body. */
  type: string;
  body: string | Uint8Array;
}

const TYPES: Record<string, string> = {
  svg: 'image/svg+xml',
  json: 'application/json',
  wav: 'audio/wav',
  txt: 'text/plain; charset=utf-8',
  atlas: 'text/plain; charset=utf-8',
};

/**
 * What the content server answers at an address below its base, or null when it has no such file. A path
 * is only ever looked up or read as a name, never opened. `stages` are those that the asking page's address names.
 */
export async function contentOf(address: URL, stages: readonly string[] = []): Promise<Content | null> {
  const path = decodeURIComponent(address.pathname).replace(/^\/+/, '');
  switch (path) {
    case 'ver.json':
      return json(await versions());
    case 'config/channel.json':
      return json(channels);
    case 'config/gameConfig.json':
      return json(gameConfig);
    case 'config/ABConfig.json':
      return json(bundleTable);
    case 'config/serverlist.json':
      return json(serverList(address.host, address.searchParams.get('userId') || 'player', stages));
  }
  const [folder, ...rest] = path.split('/');
  if (folder === 'Data' || folder === 'ProjectData') return dataFile(rest.join('/'));
  if (folder === 'remote' && rest.length > 1) return bundleFile(rest[0], rest.slice(1).join('/'));
  const picture = REMOTE_PICTURES.find((name) => path === `remoteRes/${name}.jpg`);
  if (picture) return bundleFile('art', `${picture}.svg`);
  const report = reportFile(world, path);
  return report ? { type: typeOf('bin'), body: report } : null;
}

async function dataFile(file: string): Promise<Content | null> {
  const [, name, extension] = /^(\w+)\.(\w+)$/.exec(file) ?? [];
  const found = name ? (await dataFiles()).get(name) : undefined;
  if (!extension || found?.extension !== extension) return null;
  return { type: typeOf(extension), body: await found.content() };
}

/** A file of a bundle: its record, or whatever bears the name, drawn or composed from it. */
export async function bundleFile(bundle: string, file: string): Promise<Content | null> {
  if (file === 'config.json') {
    const record = bundleRecord(bundle);
    return record ? json(record) : null;
  }
  const [, name, extension] = /^(.+)\.(\w+)$/.exec(file) ?? [];
  if (!name || !extension) return null;
  const body = await madeFile(bundle, name, extension);
  return body === null ? null : { type: typeOf(extension), body };
}

const json = (value: unknown): Content => ({ type: TYPES.json, body: JSON.stringify(value) });
const typeOf = (extension: string) => TYPES[extension] ?? 'application/octet-stream';
