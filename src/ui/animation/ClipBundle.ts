import { AnimationClip, type ClipContent } from '#engine/animation/AnimationClip';
import type { Asset } from '#engine/assets/Asset';
import type { Done } from '#engine/assets/Downloader';
import { LoaderConfig } from '#framework/LoaderConfig';
import type { CodeBundle } from '#framework/loader/CodeBundle';

const FOLDER = 'clips/';

/** The bundle of every clip that is written in code. The loader counts them like files. */
export class ClipBundle implements CodeBundle {
  static readonly ins = new ClipBundle();
  readonly name = 'clips';
  readonly deps = [];
  private readonly contents = new Map<string, ClipContent>();

  /** A name that is taken throws. */
  define(name: string, content: ClipContent): void {
    if (this.contents.has(name)) throw new Error(`Two animation clips are called "${name}". Rename one of them.`);
    this.contents.set(name, content);
  }

  /** A new clip of a defined name; each node has its own, with its own speed. */
  create(name: string): AnimationClip {
    const content = this.contents.get(name);
    if (!content) throw new Error(`There is no animation clip "${name}". Write it with defineClip('${name}', …).`);
    return new AnimationClip(name, content);
  }

  get paths(): string[] {
    return [...this.contents.keys()].map((name) => FOLDER + name);
  }

  pathOf(nameOrPath: string): string | undefined {
    const name = this.nameOf(nameOrPath);
    return this.contents.has(name) ? FOLDER + name : undefined;
  }

  nameOf(path: string): string {
    return path.startsWith(FOLDER) ? path.slice(FOLDER.length) : path;
  }

  load(path: string, _type: unknown, done: Done<Asset>): void {
    done(null, this.create(this.nameOf(path)));
  }

  /** Clips hold nothing that could be freed. */
  releaseAll(): void {}
}

LoaderConfig.addCodeBundle(ClipBundle.ins);
