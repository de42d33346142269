import { Asset } from '#engine/assets/Asset';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { Host } from '#engine/host/Host';
import { type AnyClass, ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { App } from '../App';
import type { AssetBundleRes } from './AssetBundleRes';
import { marksOf, type NXTypeDefinition } from './AssetMarks';
import { BundleLoader } from './BundleLoader';
import { HttpHelper } from './HttpHelper';
import { LateAssets, type LateViewer } from './LateAssets';
import type { Loaded } from './LoadDedup';
import { LoaderConfig } from './LoaderConfig';
import type { ResBase } from './ResBase';
import type { ResPrefab, ViewClass } from './ResPrefab';

type AssetClass<A extends Asset> = AnyClass<A>;
/** A node, none yet, or the constant for a view without a parent. */
export type ViewParent = Node | typeof NXTypeDefinition.EMPTY | null | undefined;

const VIEW_BUNDLE = 'UIAB_Prefabs';
const VIEW_FOLDER = 'pages';

/**
 * Loads every picture, view, sound and skeleton: finds it by name, loads it once, counts its uses, and destroys it some
 * time after the last one. If it can't be loaded, the result is null, with one line in the log.
 */
export class Loader {
  private readonly bundles = new BundleLoader();
  private readonly late = new LateAssets((name, type, done) => this.request(name, type, done));

  constructor() {
    const take = (instance: object, isOnDestroy: boolean) => this.releaseAsset(instance, isOnDestroy);
    Node.services.release = take;
    Asset.releaser = take;
  }

  loadBundle(name: string, force = false): Promise<AssetBundleRes | null> {
    return new Promise((resolve) => this.bundles.load(name, force, resolve));
  }

  /** The assets of a list are loaded one after another, and returned in the same order. */
  load<A extends Asset = Asset>(name: string, type?: AssetClass<A>): Promise<ResBase<A> | null>;
  load<A extends Asset = Asset>(names: string[], type?: AssetClass<A>): Promise<(ResBase<A> | null)[]>;
  async load<A extends Asset>(
    names: string | string[],
    type?: AssetClass<A>,
  ): Promise<ResBase<A> | null | (ResBase<A> | null)[]> {
    if (!Array.isArray(names)) return this.loadOne(names, type);
    const found: (ResBase<A> | null)[] = [];
    for (const name of names) found.push(await this.loadOne(name, type));
    return found;
  }

  /** If only a bad line keeps the asset away, `viewer` gets it later. */
  loadOne<A extends Asset = Asset>(
    name: string | null | undefined,
    type: AssetClass<A> | null = null,
    viewer?: LateViewer,
  ): Promise<ResBase<A> | null> {
    return new Promise((resolve) => {
      this.request(name, type, (asset, isLate) => {
        if (isLate && name && viewer) {
          const isWanted = () => viewer.misses(name);
          this.late.add({ owner: viewer, name, type, isWanted, done: (come) => come && viewer.showLate(name) });
        }
        resolve(asset);
      });
    });
  }

  /** Like `loadOne`, but if only a bad line keeps the asset away, waits for it as long as `isWanted` is true. */
  loadPatiently<A extends Asset>(
    name: string,
    type: AssetClass<A>,
    isWanted: () => boolean,
  ): Promise<ResBase<A> | null> {
    return new Promise((resolve) => {
      const done = resolve as Loaded<ResBase>;
      this.request(name, type, (asset, isLate) => {
        if (isLate) this.late.add({ owner: isWanted, name, type, isWanted, done });
        else resolve(asset);
      });
    });
  }

  loadAsset<A extends Asset = Asset>(
    bundleName: string,
    path: string,
    type?: AssetClass<A>,
  ): Promise<ResBase<A> | null> {
    return new Promise((resolve) => {
      this.bundles.load(bundleName, false, (bundle) => {
        if (bundle) bundle.load(path, type ?? null, resolve as Loaded<ResBase>);
        else resolve(null);
      });
    });
  }

  /** Loads from a bundle that may be missing in the table. If it lacks the asset, the result is null without a log. */
  requestFrom(bundleName: string, path: string, type: AssetClass<Asset> | null, done: Loaded<ResBase>): void {
    this.bundles.load(bundleName, true, (bundle, isLate) => {
      if (bundle?.bundle.paths.includes(path)) bundle.load(path, type, done);
      else done(null, isLate);
    });
  }

  /** The assets of a list are loaded at the same time. For a bundle that makes any name, `type` is needed. */
  preload(name: string, type?: AssetClass<Asset>): Promise<ResBase | null>;
  preload(names: string[], type?: AssetClass<Asset>): Promise<(ResBase | null)[]>;
  preload(names: string | string[], type?: AssetClass<Asset>): Promise<ResBase | null | (ResBase | null)[]> {
    if (!Array.isArray(names)) return this.preloadOne(names, type);
    return Promise.all(names.map((name) => this.preloadOne(name, type)));
  }

  /** Starts the requests for files that will be needed soon, while the device is busy with other things. */
  fetchAhead(names: string[], type?: AssetClass<Asset>): void {
    const { assets } = this.bundles;
    for (const name of names) {
      const config = LoaderConfig.getAssetConfig(name, type);
      if (!config || assets.get(config.path) || assets.isLoading(config.path)) continue;
      this.bundles.load(config.bundleConfig.bundleName, false, (res) => res?.bundle.fetchAhead?.(config.path));
    }
  }

  preloadUI(cls: ViewClass): Promise<ResBase | null> {
    return this.preloadOne(this.prefabNameOf(cls));
  }

  /** The wrapper of an asset if it is loaded, otherwise null. */
  get<A extends Asset = Asset>(nameOrPath: string, type?: AssetClass<A>): ResBase<A> | null {
    return this.getRes(nameOrPath, false, type) as ResBase<A> | null;
  }

  /** `isView` is set by the calls for views. All others may not hand out views. */
  getRes(nameOrPath: string, isView = false, type?: AssetClass<Asset>): ResBase | null {
    const config = LoaderConfig.getAssetConfig(nameOrPath, type);
    if (!config) return null;
    if (!isView && this.refuses(config.bundleConfig.bundleName, config.path)) {
      App.log.error('不能使用loader.get方法获取预制体资源,请直接getUIComp');
      return null;
    }
    return this.bundles.assets.get(config.path);
  }

  hasLoad(target: string | Component): boolean {
    const name = typeof target === 'string' ? target : (ClassRegistry.nameOf(target) ?? '');
    return this.getRes(name, true) !== null;
  }

  /**
   * A file by its address, at the content server when it names no host. It is not counted: the caller
   * ends it with `destroy` and `decRef`.
   */
  async loadRemote(address: string | null | undefined, cacheEnabled = false): Promise<Asset | null> {
    if (!address) return null;
    if (!address.includes('.')) {
      App.log.error('loadRemote：远程资源加载必须携带后缀名');
      return null;
    }
    return HttpHelper.loadRemote(App.config.formatRemoteURL(address), {
      cacheEnabled: cacheEnabled && (Host.onMiniGame || Host.onNative),
    });
  }

  /** Loads an asset from the editor's local files. */
  async previewLoadRemote(bundleName: string, path: string): Promise<ResBase | null> {
    if (!Host.PREVIEW) return null;
    const bundle = await this.loadBundle(bundleName, true);
    return bundle ? new Promise((resolve) => bundle.load(path, JsonAsset, resolve)) : null;
  }

  /** Takes back an asset or node that the loader has handed out. Other objects are ignored. */
  releaseAsset(instance: object | null | undefined, isOnDestroy = false): void {
    const path = instance && marksOf(instance).__$nx_res_asset_path__;
    if (!path) return;
    const res = this.bundles.assets.get(path);
    if (res) res.release(instance, isOnDestroy);
    else App.log.nx(`释放资源失败，找不到资源，请确认路径是否正确：${path},isOnDestroy:${isOnDestroy}`);
  }

  destroyUnusedResources(): void {
    this.bundles.sweep();
  }

  /** Logs every loaded asset with its count. */
  dump(): void {
    for (const asset of Asset.loaded) App.log.log(`bundle:${asset.nativeUrl}->${asset.refCount}`);
    App.log.log(`当前资源总数:${Asset.loaded.size}`);
  }

  // Views

  /** The prefab of a view if it is loaded, otherwise null. */
  getResPrefab(view: string | ViewClass): ResPrefab | null {
    const name = typeof view === 'string' ? view : this.prefabNameOf(view);
    return name ? (this.getRes(name, true) as unknown as ResPrefab | null) : null;
  }

  loadResPrefab(view: string | ViewClass): Promise<ResPrefab | null> {
    return new Promise((resolve) => this.requestResPrefab(view, resolve));
  }

  /** Like `loadResPrefab`, but with a callback, which is called at once if the view's bundle is loaded. */
  requestResPrefab(view: string | ViewClass, done: Loaded<ResPrefab>): void {
    const name = typeof view === 'string' ? view : this.prefabNameOf(view);
    this.request(name, null, done as unknown as Loaded<ResBase>, true);
  }

  /** A view on a new instance of its prefab, if that is loaded. The instance has no parent yet. */
  getUIComp<T extends Component>(node: Node | null, cls: ViewClass<T>): T | null {
    if (!node?.isValid) return null;
    return this.getResPrefab(cls)?.imlp().getComponent(cls) ?? null;
  }

  loadUIComp<T extends Component>(
    isSingle: boolean,
    parent: ViewParent,
    cls: ViewClass<T> | null | undefined,
    assetName?: string,
  ): Promise<T | null> {
    return new Promise((resolve) => this.requestUIComp(isSingle, parent, cls, resolve, assetName));
  }

  /** Like `loadUIComp`, but with a callback, which is called at once if the view's bundle is loaded. */
  requestUIComp<T extends Component>(
    isSingle: boolean,
    parent: ViewParent,
    cls: ViewClass<T> | null | undefined,
    done: Loaded<T>,
    assetName?: string,
  ): void {
    const name = cls && this.checkUIComp(isSingle, parent, cls, assetName);
    if (!cls || !name) {
      done(null);
      return;
    }
    this.requestResPrefab(name, (prefab) => {
      if (prefab) done(this.placeView(prefab, parent, cls, name));
      else {
        App.log.warn(`loadUIComp: 预制体加载失败：${name}`);
        done(null);
      }
    });
  }

  private checkUIComp(isSingle: boolean, parent: ViewParent, cls: ViewClass, assetName?: string): string | null {
    if (isSingle && !parent) {
      App.log.error('loadUIComp: 单例组件必须指定父节点，如果是非自动销毁，请传入NX_EMPTY');
      return null;
    }
    if (parent instanceof Node && !parent.isValid) {
      App.log.warn(`loadUIComp: 父节点已被销毁:compCls->${cls.name}`);
      return null;
    }
    const name = assetName || this.prefabNameOf(cls);
    if (cls.SINGLE === undefined) cls.SINGLE = isSingle;
    else if (cls.SINGLE !== isSingle) {
      App.log.error(`[LoaderMgr] loadUIComp: SINGLE属性不一致${cls.name}单例${isSingle}`);
    }
    if (name && !LoaderConfig.hasAsset(name)) {
      App.log.warn(`loadUIComp:找不到预制体资源：${name}`);
      return null;
    }
    if (!name) App.log.error(`loadUIComp: ${cls.name} has no registered name. Put @component('${cls.name}') above it.`);
    return name || null;
  }

  private placeView<T extends Component>(
    prefab: ResPrefab,
    parent: ViewParent,
    cls: ViewClass<T>,
    name: string,
  ): T | null {
    if (parent instanceof Node && !parent.isValid) {
      App.log.warn(`loadUIComp: 父级已经被销毁,资源无需创建${name}`);
      prefab.destroy();
      return null;
    }
    const node = prefab.imlp();
    const view = node.getComponent(cls);
    if (!(parent instanceof Node)) {
      if (view?.autodestroy) {
        App.log.warn(`loadUIComp: 自动销毁的资源 必须添加父级节点${name}`);
        node.release();
        return null;
      }
      node.removeSelf();
      return view;
    }
    if (node.parent !== parent) parent.addChildLast(node);
    // A view from the pool is inactive.
    node.active = true;
    return view;
  }

  private prefabNameOf(cls: ViewClass): string {
    return cls.__$nx_res_asset_path__ ?? ClassRegistry.nameOf(cls) ?? '';
  }

  private preloadOne(name: string, type: AssetClass<Asset> | null = null): Promise<ResBase | null> {
    return new Promise((resolve) => this.request(name, type, resolve, true));
  }

  private request<A extends Asset>(
    name: string | null | undefined,
    type: AssetClass<A> | null,
    done: Loaded<ResBase<A>>,
    isView = false,
  ): void {
    const config = name ? LoaderConfig.getAssetConfig(name, type) : undefined;
    if (!config) {
      done(null);
      return;
    }
    const { bundleName } = config.bundleConfig;
    if (!isView && this.refuses(bundleName, config.path)) {
      App.log.error('不能使用loader.load方法加载预制体资源,请直接loadUIComp');
      done(null);
      return;
    }
    this.bundles.load(bundleName, false, (bundle, isLate) => {
      if (bundle) bundle.load(config.path, type, done as unknown as Loaded<ResBase>);
      else done(null, isLate);
    });
  }

  /** Whether a view is loaded like a file, which would not be counted. Only debug builds check this. */
  private refuses(bundleName: string, path: string): boolean {
    return !!App.config?.isDebug && bundleName === VIEW_BUNDLE && path.includes(VIEW_FOLDER);
  }
}
