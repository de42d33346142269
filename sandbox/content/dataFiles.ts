import { readdir } from 'node:fs/promises';

/** A data file of the content server. It stands in `data/<name>.ts` as that file's default. */
export interface DataFile {
  extension: string;
  content: () => string | Uint8Array | Promise<string | Uint8Array>;
}

const folder = new URL('../data/', import.meta.url);

let files: Promise<Map<string, DataFile>> | undefined;

/** Every data file by its name, as "ver.json" lists them. */
export function dataFiles(): Promise<Map<string, DataFile>> {
  files ??= load();
  return files;
}

async function load(): Promise<Map<string, DataFile>> {
  const names = (await readdir(folder)).filter((file) => file.endsWith('.ts')).map((file) => file.slice(0, -3));
  const entries = names.sort().map(async (name): Promise<[string, DataFile]> => {
    const module: { default: DataFile } = await import(/* @vite-ignore */ new URL(`${name}.ts`, folder).href);
    return [name, module.default];
  });
  return new Map(await Promise.all(entries));
}
