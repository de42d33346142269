import { AssetManager } from '#engine/assets/AssetManager';
import { OutageError } from '#engine/host/OutageError';
import { App } from '../App';
import { AssetBundleRes } from './AssetBundleRes';
import { LoadDedup, type Loaded } from './LoadDedup';
import { LoaderConfig } from './LoaderConfig';
import type { ResBase } from './ResBase';

/** Loads each bundle once, together with the bundles that it needs. */
export class BundleLoader {
  private readonly bundles = new LoadDedup<AssetBundleRes>();
  /** The wrappers of every asset, by path. */
  readonly assets = new LoadDedup<ResBase>();

  /** Without `force`, only bundles in the table are loaded. */
  load(name: string, force: boolean, done: Loaded<AssetBundleRes>): void {
    if (!force && !LoaderConfig.hasBundle(name)) {
      done(null);
      return;
    }
    if (!this.bundles.start(name, done)) return;
    const codeBundle = LoaderConfig.getCodeBundle(name);
    if (codeBundle) {
      this.bundles.end(name, new AssetBundleRes(name, codeBundle, this.assets));
      return;
    }
    AssetManager.loadBundle(name, (error, bundle) => {
      if (error || !bundle) {
        App.log.warn(`Bundle "${name}" cannot be loaded`, error?.message);
        this.bundles.end(name, null, error instanceof OutageError);
        return;
      }
      if (bundle.name !== name) App.log.nx('AB->bundleName != bundle.name');
      const res = new AssetBundleRes(name, bundle, this.assets);
      this.loadDependencies([...bundle.deps], () => this.bundles.end(name, res));
    });
  }

  /** Checks every loaded bundle for unused assets. */
  sweep(): void {
    for (const [name, res] of [...this.bundles.all()]) {
      const paths = LoaderConfig.getABAssetPaths(name);
      if (paths) res.sweep(paths, () => this.remove(name, res));
    }
  }

  private remove(name: string, res: AssetBundleRes): void {
    AssetManager.removeBundle(res.bundle);
    res.bundle.releaseAll();
    // Forgotten, so that the next request loads the bundle again.
    this.bundles.forget(name);
  }

  private loadDependencies(names: string[], done: () => void): void {
    const next = names.shift();
    if (next === undefined) done();
    else this.load(next, true, () => this.loadDependencies(names, done));
  }
}
