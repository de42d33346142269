import { readdir } from 'node:fs/promises';

const tables = new URL('./tables/', import.meta.url);

/** The modules that the owners of tables have under this name: `tables/<owner>/<name>.ts`. */
export async function loadOwned<Module>(name: string): Promise<Module[]> {
  const files = (await readdir(tables, { recursive: true })).map((file) => file.replaceAll('\\', '/'));
  const owned = files.filter((file) => file.split('/').length === 2 && file.endsWith(`/${name}.ts`)).sort();
  return Promise.all(owned.map((file) => import(/* @vite-ignore */ new URL(file, tables).href)));
}
