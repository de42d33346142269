import { existsSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { LOType } from '#tables/core/LOType';
import { packTables, type TableSample } from '#tables/core/TableWriter';

const folder = new URL('./tables/', import.meta.url);
const declarations = new URL('../src/tables/', import.meta.url);

let packed: Promise<Uint8Array> | undefined;

/** The config tables that the client downloads, packed from the sample rows in `tables/` at the first call. */
export function tableArchive(): Promise<Uint8Array> {
  packed ??= tableSamples().then((samples) => packTables(samples));
  return packed;
}

/** One sample for each table, with the rows of its owner first. */
export async function tableSamples(): Promise<TableSample[]> {
  const found = (await readdir(folder, { recursive: true })).map((file) => file.replaceAll('\\', '/'));
  const files = found.filter((file) => /\wLO\.ts$/.test(file)).sort();
  const isOwners = (file: string) => Number(existsSync(new URL(file, declarations)));
  const loading = files
    .sort((a, b) => isOwners(b) - isOwners(a))
    .map(async (file): Promise<[string, TableSample]> => {
      const module: { default: TableSample } = await import(/* @vite-ignore */ new URL(file, folder).href);
      return [file, module.default];
    });
  return joinSamples(await Promise.all(loading));
}

/** Joins what several files give to one table. Throws when an id, or a constant, is given twice. */
export function joinSamples(samples: readonly (readonly [file: string, sample: TableSample])[]): TableSample[] {
  const joined = new Map<TableSample['table'], TableSample['records']>();
  const givers = new Map<string, string>();
  for (const [file, { table, records }] of samples) {
    const hasRows = table.type === LOType.TYPENORMAL;
    for (const id of hasRows ? records.map((record) => record['id']) : records.flatMap(Object.keys)) {
      const key = `${table.sheetName} ${id}`;
      if (givers.has(key)) throw new Error(`Sandbox: ${key} is given by ${givers.get(key)} and by ${file}`);
      givers.set(key, file);
    }
    const all = [...(joined.get(table) ?? []), ...records];
    joined.set(table, hasRows ? all : [Object.assign({}, ...all)]);
  }
  return Array.from(joined, ([table, records]) => ({ table, records }));
}
