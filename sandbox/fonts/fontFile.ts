import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';

const FILES: Record<string, string> = {
  title: '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
};

/** The game's font files by name; null for any other name. */
export async function fontFile(name: string): Promise<Uint8Array | null> {
  const file = Object.hasOwn(FILES, name) ? FILES[name] : undefined;
  return file ? readFile(createRequire(import.meta.url).resolve(file)) : null;
}
