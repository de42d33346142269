import type { Asset } from '#engine/assets/Asset';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { Host } from '#engine/host/Host';
import { HostPage, pageGlobals } from '#engine/host/HostPage';
import { HostStorage } from '#engine/host/HostStorage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '../App';
import { hostSources } from '../core/hostSources';
import { ChannelFlag, type ChannelFlagName } from '../device/ChannelFlag';
import { HttpHelper } from '../loader/HttpHelper';
import { LoaderConfig } from '../loader/LoaderConfig';
import type { BundleEntry } from '../loader/LoaderConfigAB';
import { type ChannelConfig, resolveChannel } from './ChannelConfig';
import { GameConfig } from './GameConfig';
import { HOT_UPDATE_VERSION_KEY } from './hotUpdateKeys';
import { LaunchHooks } from './LaunchHooks';

const MAX_ATTEMPTS = 10;
/** After this time no new attempt starts, and the player is told instead. */
const PATIENCE_MS = 20000;
const FILE_TIMEOUT_MS = 10000;

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
/** The third part of a version such as "1.0.42". */
const thirdPart = (version: unknown): string => String(version ?? '').split('.')[2] || '0';

/**
 * The configuration of this launch: the present channel with its flags, and the addresses and versions of files. It is
 * loaded once, before everything else.
 */
export class ConfigMgr {
  initSuccess = false;
  cdn = Host.PREVIEW ? '' : pageGlobals.cdn || ConfigMgr.pageFolder();
  gameid: string | null = pageGlobals.appIdName || ConfigMgr.gameIdOfPage();
  readonly codeVersion: number = ConfigMgr.findCodeVersion();
  /** The odd spelling stays, as outside code uses the name. */
  chanelVersion = 0;
  gameConfig: GameConfig | null = null;
  channelObj: ChannelConfig | null = null;
  /** The whole file of channels, from which another one can be chosen later. */
  channelData: object | null = null;
  /** The server list among the editor's local files. */
  configServerList: unknown = null;
  private flags: Set<string> | null = null;
  private attemptsLeft = MAX_ATTEMPTS;
  private readonly triedServers = new Set<string>([this.cdn]);
  private readonly startedAt = hostSources.now();

  /** Loads everything. Afterwards `initSuccess` tells whether it has worked. */
  async loderConfig(): Promise<void> {
    await this.loadAll();
    LaunchHooks.loadingPush?.('config_success');
    if (this.gameid || pageGlobals.appIdName) LaunchHooks.initChannel?.();
  }

  get cver(): Record<string, string> {
    return pageGlobals.___cversion ?? {};
  }

  get isDebug(): boolean {
    return this.checkFlag(ChannelFlag.DEBUG_ON);
  }

  get verURL(): string {
    return `${this.cdn}ver.json?v=${hostSources.now()}`;
  }

  get chanelURL(): string {
    return this.configAddress('channel');
  }

  get gameConfigURL(): string {
    return this.configAddress('gameConfig');
  }

  get abConfigURL(): string {
    return this.configAddress('ABConfig');
  }

  setVerObj(versions: unknown): void {
    pageGlobals.___cversion = isObject(versions) ? (versions as Record<string, string>) : {};
  }

  /** Reads the file of channels and chooses the present one. It can be called again with the kept file. */
  setChanelConfig(data: unknown): void {
    if (!isObject(data)) {
      App.log.nx('严重->channel.json文件加载不到！！！');
      return;
    }
    this.flags = null;
    this.channelData = data;
    const key = this.gameid || pageGlobals.appIdName || 'default';
    this.channelObj = resolveChannel(data, key);
    if (this.channelObj) this.chanelVersion = Number(this.channelObj.mainVersion) || 0;
    else App.log.nx(`严重->gameid：${key} 找不到对应渠道！！！`);
  }

  setGameConfig(data: unknown): void {
    if (!isObject(data)) {
      App.log.nx('严重->gameConfig.json文件加载不到！！！');
      return;
    }
    this.gameConfig = new GameConfig(data);
    LaunchHooks.setAnalytics?.(this.gameConfig.dotURL, this.gameConfig.dotSign);
    if (this.gameConfig.cdn) this.cdn = this.gameConfig.cdn;
  }

  setABConfig(data: unknown): void {
    if (Array.isArray(data)) LoaderConfig.Init(data as BundleEntry[], this.gameConfig);
    else App.log.nx('严重->ABConfig.json文件加载不到！！！');
  }

  /**
   * If the client is newer than its channel, loads everything again from the second content server. No server is used
   * twice, so that two which refer to each other cause no loop.
   */
  async checkCDN(): Promise<boolean> {
    const shcdn = this.gameConfig?.shcdn;
    if (!shcdn || !this.channelObj || !this.codeVersion || !(this.codeVersion > this.chanelVersion)) return false;
    if (this.triedServers.has(shcdn)) return false;
    this.triedServers.add(shcdn);
    this.cdn = shcdn;
    await this.loadAll();
    return true;
  }

  checkFlag(flag: ChannelFlagName): boolean {
    if (!this.channelObj) return flag === ChannelFlag.FISSION_ON || flag === ChannelFlag.COLLECT_SHARE_ON;
    const { flags } = this.channelObj;
    this.flags ??= new Set(Array.isArray(flags) ? flags : []);
    return this.flags.has(flag);
  }

  /** Switches a flag on until the channel is chosen again. */
  addFlag(flag: ChannelFlagName): void {
    if (!this.checkFlag(flag)) this.flags?.add(flag);
  }

  /** Address of a published data file; null if there is none with this name. */
  getDataFilePath(name: string, extension: string): string | null {
    if (!name || !extension || !Object.hasOwn(this.cver, name)) return null;
    const folder = Host.onAndroid ? 'ProjectData' : 'Data';
    return `${this.cdn}${folder}/${name}.${extension}?v=${encodeURIComponent(this.cver[name])}`;
  }

  /** Adds the content server to an address without a host. */
  formatRemoteURL(url: string): string {
    return url.includes('http') ? url : this.cdn + url;
  }

  /** The version label for the login and the settings. */
  getVersion(): string {
    let label = '';
    if (Host.onNative) {
      const installed = HostStorage.get(HOT_UPDATE_VERSION_KEY);
      const parts = [pageGlobals.js_hotUpdateVersion, installed, pageGlobals.hotUpdateVersion].map(thirdPart);
      label = `v:${parts.join('.')}.`;
    } else if (Host.onMiniGame) {
      label = `v:${this.channelObj?.mainVersion ?? 0}.${pageGlobals.mainVersion ?? 0}.`;
    }
    return label + (App.appInfo?.getTextureFormatIndex() ?? '');
  }

  /** Reads the editor's local files. */
  async loadPreviewConfigs(): Promise<JsonAsset[]> {
    const bundle = await App.loader.loadBundle('config', true);
    if (!bundle) return [];
    const found = await Promise.all(
      bundle.bundle.paths.map(
        (path) =>
          new Promise<JsonAsset | null>((resolve) =>
            bundle.bundle.load(path, JsonAsset, (_error, asset) => resolve((asset as JsonAsset) ?? null)),
          ),
      ),
    );
    return found.filter((asset) => asset !== null);
  }

  private async loadAll(): Promise<void> {
    while (!this.initSuccess && this.attemptsLeft > 0) {
      const isSwitched = Host.PREVIEW ? await this.readPreview() : await this.fetchAll();
      // The files of the other server have been read, and have set the result.
      if (isSwitched) return;
      this.initSuccess = !!this.channelObj && !!this.gameConfig && LoaderConfig.isInit;
      if (this.initSuccess) return;
      this.attemptsLeft--;
      if (hostSources.now() - this.startedAt > PATIENCE_MS) this.attemptsLeft = 0;
      // With a pause between them, the attempts outlast a short loss of signal.
      if (this.attemptsLeft > 0) await new Promise((resolve) => setTimeout(resolve, HttpRequest.retryPauseMs));
    }
    if (!this.initSuccess) this.logFailure();
  }

  private async readPreview(): Promise<false> {
    for (const asset of await this.loadPreviewConfigs()) {
      const name = asset.name.slice(asset.name.lastIndexOf('/') + 1);
      if (name === 'channel') this.setChanelConfig(asset.json);
      if (name === 'gameConfig') this.setGameConfig(asset.json);
      if (name === 'ABConfig') this.setABConfig(asset.json);
      if (name === 'serverlist') this.configServerList = asset.json;
      asset.destroy();
    }
    return false;
  }

  /** Makes one attempt. True if another server was used instead. */
  private async fetchAll(): Promise<boolean> {
    App.log.login(' -1: 版本配置MD5...');
    await this.timed('ver.json', async () => {
      // A bad answer is tried again ten times, but with a silent server the time limit ends the attempts.
      const limits = { trytimes: MAX_ATTEMPTS, timeoutMs: FILE_TIMEOUT_MS, limitMs: PATIENCE_MS };
      this.setVerObj(await HttpHelper.http(this.verURL, { responseType: 'json', ...limits }));
    });
    App.log.login(' -2: 加载chanel...');
    App.log.login(' -3: 加载gameConfig...');
    // Loaded at the same time, as every request takes long on a phone.
    const [channel, gameConfig] = await Promise.all([
      this.timed('channel.json', () => this.fetchJson(this.chanelURL)),
      this.timed('gameConfig.json', () => this.fetchJson(this.gameConfigURL)),
    ]);
    this.setChanelConfig(channel?.json);
    this.setGameConfig(gameConfig?.json);
    App.log.login(' -4: 检查/切换cdn...');
    if (await this.checkCDN()) return true;
    App.log.login(' -5 加载ABConfig...');
    await this.timed('ABConfig.json', async () => {
      const table = await this.fetchJson(this.abConfigURL);
      this.setABConfig(table?.json);
      table?.destroy();
    });
    this.flags = null;
    return false;
  }

  /** Tries only once, as the caller repeats the whole attempt. */
  private async fetchJson(address: string): Promise<JsonAsset | null> {
    const options = { cacheEnabled: true, maxRetryCount: 0, timeoutMs: FILE_TIMEOUT_MS };
    const asset: Asset | null = await HttpHelper.loadRemote(address, options);
    return asset instanceof JsonAsset ? asset : null;
  }

  private async timed<T>(name: string, run: () => Promise<T>): Promise<T> {
    const before = hostSources.now();
    const result = await run();
    App.log.log(`${name}:${hostSources.now() - before}ms`);
    return result;
  }

  private configAddress(name: string): string {
    const version = Object.hasOwn(this.cver, name) ? this.cver[name] : '';
    return `${this.cdn}config/${name}.json?v=${encodeURIComponent(version ?? '')}`;
  }

  private logFailure(): void {
    const reasons: string[] = [];
    if (!this.channelObj) reasons.push('找不到 渠道配置chanelObj，');
    if (!this.gameConfig) reasons.push('找不到 游戏配置gameConfig，');
    if (!LoaderConfig.isInit) reasons.push('找不到 AbConfig,初始化LoaderConfig失败');
    const numbered = reasons.map((reason, index) => `${index + 1}.${reason}`).join('');
    App.log.login(`配置文件多次加载失败，原因：${numbered}`);
  }

  private static pageFolder(): string {
    const page = HostPage.location;
    if (!page || page.pathname.lastIndexOf('/') < 1) return '';
    return `${page.protocol}//${page.host}${page.pathname.slice(0, page.pathname.lastIndexOf('/') + 1)}`;
  }

  private static gameIdOfPage(): string | null {
    const query = HostPage.location?.search.slice(1) ?? '';
    for (const pair of query.split('&')) {
      const [name, value] = pair.split('=');
      if (name !== 'gameid' || !value) continue;
      try {
        return decodeURIComponent(value);
      } catch {
        return value;
      }
    }
    return null;
  }

  private static findCodeVersion(): number {
    const version = Host.onNative ? thirdPart(pageGlobals.hotUpdateVersion) : pageGlobals.mainVersion;
    return Number(version) || 0;
  }
}
