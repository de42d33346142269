import type { Asset } from '#engine/assets/Asset';
import { AssetManager } from '#engine/assets/AssetManager';
import { AssetTypes } from '#engine/assets/AssetTypes';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { App } from '../App';
import type { GameConfig } from '../launch/GameConfig';
import type { CodeBundle } from './CodeBundle';
import { type BundleEntry, LoaderConfigAB } from './LoaderConfigAB';
import { LoaderConfigAsset } from './LoaderConfigAsset';

/** The limit in the editor, where all files are on the local disk. */
const PREVIEW_LIMIT = 999;
/** For each kind of asset, the bundle that makes one for any name. */
const ANY_NAME_BUNDLES: Record<string, string> = {
  spriteFrame: 'art',
  texture: 'art',
  spine: 'spine',
  sound: 'sound',
};

/** Finds the bundle of an asset. All methods take an asset's name or its path. */
export class LoaderConfig {
  static isInit = false;
  static defaultBundleName = 'resources';
  static cdn = '';
  static readonly abConfigMap = new Map<string, LoaderConfigAB>();
  static readonly assetConfigMap = new Map<string, LoaderConfigAsset>();
  private static readonly codeBundles = new Map<string, CodeBundle>();

  /** Reads the bundle table, and sets the engine's limits for downloads. */
  static Init(table: BundleEntry[] | null | undefined, gameConfig: GameConfig | null | undefined): void {
    if (!table || !gameConfig) return;
    LoaderConfig.abConfigMap.clear();
    LoaderConfig.assetConfigMap.clear();
    for (const entry of table) LoaderConfig.enter(new LoaderConfigAB(entry));
    // Without an address of its own, the game uses the server of its configuration.
    LoaderConfig.cdn = gameConfig.cdn || App.config?.cdn || '';

    const { downloader } = AssetManager;
    if (!Host.PREVIEW) downloader.remoteServerAddress = LoaderConfig.cdn;
    downloader.remoteBundles = table.filter((entry) => entry.remoteBundles).map((entry) => entry.bundleName);
    downloader.bundleVersions = Object.fromEntries(table.map((entry) => [entry.bundleName, entry.md5 ?? '']));
    downloader.maxConcurrency = Host.PREVIEW ? PREVIEW_LIMIT : gameConfig.maxConcurrency || 7;
    downloader.maxRequestsPerFrame = Host.PREVIEW ? PREVIEW_LIMIT : gameConfig.maxRequestsPerFrame || 7;
    downloader.maxRetryCount = gameConfig.maxRetryCount || 2;
    downloader.retryInterval = gameConfig.retryInterval || 2000;
    LoaderConfig.isInit = true;
  }

  /** Adds a bundle whose assets are made by code. */
  static addCodeBundle(bundle: CodeBundle): void {
    LoaderConfig.codeBundles.set(bundle.name, bundle);
  }

  static getCodeBundle(bundleName: string): CodeBundle | undefined {
    return LoaderConfig.codeBundles.get(bundleName);
  }

  static hasBundle(bundleName: string): boolean {
    return LoaderConfig.codeBundles.has(bundleName) || LoaderConfig.abConfigMap.has(bundleName);
  }

  static getAssetBelongToAB(nameOrPath: string): string | null {
    return LoaderConfig.getAssetConfig(nameOrPath)?.bundleConfig.bundleName ?? null;
  }

  static isRemoteAsset(nameOrPath: string): boolean {
    return LoaderConfig.hasAsset(nameOrPath);
  }

  static getABAssetPaths(bundleName: string): string[] | null {
    return LoaderConfig.abConfigMap.get(bundleName)?.assetPaths ?? null;
  }

  /** If no bundle lists the name, but `type` is given, it belongs to the bundle that makes this kind for any name. */
  static getAssetConfig(nameOrPath: string, type?: AnyClass<Asset> | null): LoaderConfigAsset | undefined {
    for (const bundle of LoaderConfig.codeBundles.values()) {
      const path = bundle.pathOf(nameOrPath);
      if (path) return new LoaderConfigAsset(bundle.nameOf(path), path, { bundleName: bundle.name });
    }
    return (
      LoaderConfig.assetConfigMap.get(nameOrPath) ?? (type ? LoaderConfig.forAnyName(nameOrPath, type) : undefined)
    );
  }

  static getPathByName(nameOrPath: string): string | undefined {
    return LoaderConfig.getAssetConfig(nameOrPath)?.path;
  }

  static getNameByPath(nameOrPath: string): string | undefined {
    return LoaderConfig.getAssetConfig(nameOrPath)?.name;
  }

  static getAssetPath(nameOrPath: string): string | null {
    return LoaderConfig.getPathByName(nameOrPath) ?? null;
  }

  /**
   * Whether a bundle has the asset. Call it before loading one that may be missing. With `type`, a bundle that makes
   * this kind for any name counts, too.
   */
  static hasAsset(nameOrPath: string, type?: AnyClass<Asset>): boolean {
    return LoaderConfig.getAssetConfig(nameOrPath, type) !== undefined;
  }

  static get maxConcurrency(): number {
    return AssetManager.downloader.maxConcurrency;
  }

  static get maxRequestsPerFrame(): number {
    return AssetManager.downloader.maxRequestsPerFrame;
  }

  static get maxRetryCount(): number {
    return AssetManager.downloader.maxRetryCount;
  }

  static get retryInterval(): number {
    return AssetManager.downloader.retryInterval;
  }

  /** Clears the table. Bundles made by code stay. */
  static reset(): void {
    LoaderConfig.isInit = false;
    LoaderConfig.cdn = '';
    LoaderConfig.abConfigMap.clear();
    LoaderConfig.assetConfigMap.clear();
  }

  private static enter(bundle: LoaderConfigAB): void {
    LoaderConfig.abConfigMap.set(bundle.bundleName, bundle);
    for (const name of bundle.assetNames) {
      const asset = new LoaderConfigAsset(name, bundle.name_path.get(name) as string, bundle);
      LoaderConfig.assetConfigMap.set(name, asset);
      LoaderConfig.assetConfigMap.set(asset.path, asset);
    }
  }

  private static forAnyName(name: string, type: AnyClass<Asset>): LoaderConfigAsset | undefined {
    const kind = AssetTypes.nameOf(type);
    const bundleConfig = LoaderConfig.abConfigMap.get(ANY_NAME_BUNDLES[kind ?? ''] ?? '');
    if (!kind || !bundleConfig?.name_path.has('*')) return undefined;
    const asset = new LoaderConfigAsset(name, name.endsWith(`/${kind}`) ? name : `${name}/${kind}`, bundleConfig);
    // Only the path is a key, as a picture and a skeleton may have the same name.
    LoaderConfig.assetConfigMap.set(asset.path, asset);
    return asset;
  }
}

pageGlobals.LoaderConfig = LoaderConfig;
