import { readdir } from 'node:fs/promises';

const folder = new URL('./names/', import.meta.url);

/** Every file in `names/`: what the pictures show whose own names don't tell it. */
export async function loadNames(): Promise<ReadonlyMap<string, string>> {
  const files = (await readdir(folder)).filter((file) => /^\w+\.ts$/.test(file)).sort();
  const names = await Promise.all(files.map((file) => import(/* @vite-ignore */ new URL(file, folder).href)));
  return new Map(names.flatMap((module) => Object.entries(module.default as Record<string, string>)));
}
