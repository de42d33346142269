import { readdir } from 'node:fs/promises';

/** What the files of a folder tell of names, each by its default export. Every feature has a file of its own there. */
export async function loadNames<Value>(folder: URL): Promise<ReadonlyMap<string, Value>> {
  const files = (await readdir(folder)).filter((file) => /^\w+\.ts$/.test(file)).sort();
  const names = await Promise.all(files.map((file) => import(/* @vite-ignore */ new URL(file, folder).href)));
  return new Map(names.flatMap((module) => Object.entries(module.default as Record<string, Value>)));
}
