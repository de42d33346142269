import { readdir } from 'node:fs/promises';
import { packTables, type TableSample } from '#tables/core/TableWriter';

const folder = new URL('./tables/', import.meta.url);

let packed: Promise<Uint8Array> | undefined;

/** The config tables that the client downloads, packed from the sample rows in `tables/` at the first call. */
export function tableArchive(): Promise<Uint8Array> {
  packed ??= tableSamples().then((samples) => packTables(samples));
  return packed;
}

export async function tableSamples(): Promise<TableSample[]> {
  const files = (await readdir(folder, { recursive: true })).filter((file) => /\wLO\.ts$/.test(file)).sort();
  return Promise.all(
    files.map(async (file) => {
      const module: { default: TableSample } = await import(/* @vite-ignore */ new URL(file, folder).href);
      return module.default;
    }),
  );
}
