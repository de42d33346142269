import { readdir } from 'node:fs/promises';
import type { AnyFeature } from './FeatureIndex';

const sandbox = new URL('../', import.meta.url);

/** Loads every file in `features/` and `activities/`: there is no list to keep. */
export async function loadFeatures(): Promise<AnyFeature[]> {
  const files = await Promise.all(['features', 'activities'].map(filesIn));
  return Promise.all(
    files.flat().map(async (file) => {
      const module = await import(/* @vite-ignore */ new URL(file, sandbox).href);
      if (!module.default?.module) throw new Error(`sandbox/${file} exports no feature as its default`);
      return module.default;
    }),
  );
}

async function filesIn(folder: string): Promise<string[]> {
  const names = await readdir(new URL(`${folder}/`, sandbox));
  return names
    .filter((name) => /^\w+\.ts$/.test(name))
    .sort()
    .map((name) => `${folder}/${name}`);
}
