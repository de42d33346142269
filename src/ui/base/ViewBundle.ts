import type { Asset } from '#engine/assets/Asset';
import type { Done } from '#engine/assets/Downloader';
import { Prefab } from '#engine/assets/Prefab';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { LoaderConfig } from '#framework/LoaderConfig';
import type { CodeBundle } from '#framework/loader/CodeBundle';
import { createView, isView } from '../layout/bind';

const FOLDER = 'pages/';

/** The bundle of every view: its prefabs are made from the layouts, and the loader counts them like files. */
export class ViewBundle implements CodeBundle {
  static readonly ins = new ViewBundle();
  readonly name = 'UIAB_Prefabs';
  readonly deps = [];

  get paths(): string[] {
    return [...ClassRegistry.all()].filter(([, cls]) => isView(cls)).map(([name]) => FOLDER + name);
  }

  pathOf(nameOrPath: string): string | undefined {
    const name = this.nameOf(nameOrPath);
    const cls = ClassRegistry.byName(name);
    return cls && isView(cls) ? FOLDER + name : undefined;
  }

  nameOf(path: string): string {
    return path.startsWith(FOLDER) ? path.slice(FOLDER.length) : path;
  }

  load(path: string, _type: unknown, done: Done<Asset>): void {
    const name = this.nameOf(path);
    const cls = ClassRegistry.byName(name);
    if (cls && isView(cls)) done(null, new Prefab(name, () => createView(cls, name).node));
    else done(new Error(`No view is registered as "${name}"`));
  }

  /** Layouts hold nothing that could be freed. */
  releaseAll(): void {}
}

LoaderConfig.addCodeBundle(ViewBundle.ins);
