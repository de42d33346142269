import { uncompress } from 'snappyjs';
import type { BufferAsset } from '#engine/assets/BufferAsset';
import { App } from '../App';
import { Byte } from '../core/Byte';
import { readList } from './readList';

/** Reads the entries of an unpacked file, each with a path and its content. */
export type ReadEntries = (bytes: Uint8Array) => Iterable<[path: string, content: unknown]>;

/** Reads a JSON list of pairs. */
export const readJsonEntries: ReadEntries = (bytes) => readList(bytes);

/** Reads a count, then for each file its path, length and bytes. */
export const readBinaryEntries: ReadEntries = function* (bytes) {
  const reader = new Byte(bytes);
  for (let left = reader.readUint32(); left > 0; left--) {
    yield [reader.readVariable(), reader.readArrayBuffer(reader.readUint32())];
  }
};

/** One large file with many small ones. If it is missing or damaged, the cache stays empty. */
export class MergedFile {
  private readonly cache = new Map<string, unknown>();

  constructor(
    readonly name: string,
    private readonly read: ReadEntries,
  ) {}

  get isPublished(): boolean {
    return this.address !== null;
  }

  async load(): Promise<void> {
    const file = await App.loader.loadRemote(this.address, true);
    if (!file) return;
    try {
      const packed = new Uint8Array((file as BufferAsset).buffer);
      for (const [path, content] of this.read(uncompress(packed))) {
        this.cache.set(path, content);
        this.cache.set(App.config.cdn + path, content);
      }
    } catch (error) {
      App.log.error(`The merged file "${this.name}" is damaged; its files are fetched one by one`, error);
    }
    file.destroy();
    file.decRef();
  }

  get(key: string): unknown {
    return this.cache.get(key);
  }

  private get address(): string | null {
    return App.config.getDataFilePath(this.name, 'bin');
  }
}
