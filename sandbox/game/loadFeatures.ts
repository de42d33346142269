import { readdir } from 'node:fs/promises';
import type { AnyFeature } from './FeatureIndex';

const folder = new URL('../features/', import.meta.url);

/** Every file in `features/`: there is no list to keep. */
export async function loadFeatures(): Promise<AnyFeature[]> {
  const files = (await readdir(folder)).filter((file) => /^\w+\.ts$/.test(file)).sort();
  return Promise.all(
    files.map(async (file) => {
      const module = await import(/* @vite-ignore */ new URL(file, folder).href);
      if (!module.default?.module) throw new Error(`sandbox/features/${file} exports no feature as its default`);
      return module.default;
    }),
  );
}
