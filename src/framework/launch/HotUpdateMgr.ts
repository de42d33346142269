import { md5 } from 'js-md5';
import { TextAsset } from '#engine/assets/TextAsset';
import type { AppUpdater, PublishedFile, UpdateCode, UpdateEvent } from '#engine/host/AppUpdater';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { HostStorage } from '#engine/host/HostStorage';
import { App } from '../App';
import { SingletonM } from '../decorators';
import { HttpHelper } from '../loader/HttpHelper';
import { HOT_UPDATE_SEARCH_PATHS_KEY, HOT_UPDATE_VERSION_KEY } from './hotUpdateKeys';

export interface HotUpdateCallbacks {
  /** False when there is nothing to update. */
  onCheckToUpdate?(hasUpdate: boolean): void;
  onUpdateProgress?(event: UpdateEvent): void;
  onUpdateSucceed?(event: UpdateEvent): void;
  /** Also called when the published version could not be read. */
  onUpdateFailed?(event?: UpdateEvent): void;
}

type HotUpdateState = 'None' | 'Update';

const FOLDER = 'wnx_hotupdate';
/** The updater is still at work when it reports its end, so the next step waits this long. */
const FINISH_MS = 2;

const FAILURES: Partial<Record<UpdateCode, string>> = {
  'no-local-manifest': '【热更新】错误：本地manifest文件不存在或加载失败',
  'manifest-download-failed': '【热更新】错误：下载manifest文件失败',
  'manifest-parse-failed': '【热更新】错误：解析manifest文件失败',
  failed: '【热更新】更新失败：有文件下载失败',
  'decompress-failed': '【热更新】错误：压缩文件解压失败',
};

/** Updates scripts and pictures of the native app. Other hosts have nothing to update. */
@SingletonM
export class HotUpdateMgr {
  declare static readonly ins: HotUpdateMgr;

  state: HotUpdateState = 'None';
  private updater: AppUpdater | null = null;
  private isInit = false;
  private options: HotUpdateCallbacks = {};
  private remoteVersion = '';

  /** `localManifest` is the address of the manifest that came with the app. Only the first call counts. */
  init(localManifest: string): void {
    if (this.isInit) return;
    this.isInit = true;
    const files = Host.appFiles;
    if (!Host.onNative || !files) return;
    const folder = files.writablePath + FOLDER;
    App.log.log(`【热更新】热更远程资源下载到本地路径 : ${folder}`);
    this.updater = files.createUpdater(localManifest, folder, HotUpdateMgr.versionCompareHandle);
    this.updater.verify = (path, file) => isPublished(files.read(path), file);
  }

  checkNeedUpdate(): boolean {
    const published = App.config.cver.project;
    const local = HostStorage.get(HOT_UPDATE_VERSION_KEY) || pageGlobals.hotUpdateVersion;
    return !!published && !!local && HotUpdateMgr.versionCompareHandle(local, published) < 0;
  }

  /** Runs one update. Exactly one of success, failure and "nothing to update" is reported. */
  hotUpdate(options: HotUpdateCallbacks): void {
    if (this.state === 'Update') {
      App.log.log('【热更新】正在更新中');
      return;
    }
    this.options = options;
    if (!this.updater) {
      App.log.log('【热更新】请先初始化');
      this.fail();
      return;
    }
    this.state = 'Update';
    void this.check(this.updater);
  }

  /** Does nothing, as the player restarts the client to try again. */
  retryHotUpdate(): void {}

  /** -1 when the local version is older, otherwise 0. */
  static versionCompareHandle(this: void, local: string, published: string): number {
    App.log.log(`【热更新】客户端本地版本: ${local}, 最新远程版本: ${published}`);
    const own = local.split('.').map(Number);
    const other = published.split('.').map(Number);
    for (const [index, part] of own.entries()) {
      const against = other[index] ?? 0;
      if (part !== against) return part < against ? -1 : 0;
    }
    return other.length > own.length ? -1 : 0;
  }

  private async check(updater: AppUpdater): Promise<void> {
    const address = App.config.getDataFilePath('project', 'manifest');
    const manifest = address ? await HttpHelper.loadRemote(address) : null;
    const text = manifest instanceof TextAsset ? manifest.text : '';
    manifest?.destroy();
    if (!text || !updater.acceptManifest(text)) {
      App.log.log('【热更新】加载远程manifest失败');
      this.fail();
      return;
    }
    this.remoteVersion = versionIn(text);
    if (updater.state === 'need-update') {
      App.log.log('【热更新】发现新版本，即将更新');
      updater.onEvent = (event) => this.onEvent(updater, event);
      updater.update();
    } else if (updater.state === 'up-to-date') {
      App.log.log('【热更新】当前版本与远程版本一致且无须更新');
      HostStorage.set(HOT_UPDATE_VERSION_KEY, this.remoteVersion);
      this.state = 'None';
      this.options.onCheckToUpdate?.(false);
    } else {
      this.fail();
    }
  }

  private onEvent(updater: AppUpdater, event: UpdateEvent): void {
    const failure = FAILURES[event.code];
    if (failure) {
      App.log.log(failure);
      this.fail(event);
      return;
    }
    switch (event.code) {
      case 'new-version':
        App.log.log('【热更新】检测到新版本');
        this.options.onCheckToUpdate?.(true);
        break;
      case 'up-to-date':
        App.log.log('【热更新】当前版本已是最新');
        this.state = 'None';
        this.options.onCheckToUpdate?.(false);
        break;
      case 'progress':
        this.options.onUpdateProgress?.(event);
        break;
      case 'file-failed':
        App.log.log(`【热更新】警告：单个资源文件下载失败: ${event.message}`);
        break;
      case 'finished':
        App.log.log('【热更新】更新完成');
        setTimeout(() => this.finish(updater, event), FINISH_MS);
        break;
    }
  }

  /** Lets the app look for files among the new ones first, from the next start on. */
  private finish(updater: AppUpdater, event: UpdateEvent): void {
    updater.onEvent = null;
    this.state = 'None';
    const files = Host.appFiles;
    if (files) {
      const paths = [...new Set([...updater.localSearchPaths, ...files.searchPaths])];
      HostStorage.set(HOT_UPDATE_SEARCH_PATHS_KEY, JSON.stringify(paths));
      files.searchPaths = paths;
    }
    HostStorage.set(HOT_UPDATE_VERSION_KEY, this.remoteVersion);
    App.log.log(`【热更新】更新成功，版本号: ${this.remoteVersion}`);
    this.options.onUpdateSucceed?.(event);
  }

  private fail(event?: UpdateEvent): void {
    this.state = 'None';
    this.options.onUpdateFailed?.(event);
  }
}

/** Whether a file equals the published one. The files run after the restart, so nothing else may be accepted. */
function isPublished(bytes: Uint8Array | null, file: PublishedFile): boolean {
  if (!bytes || (file.size !== undefined && bytes.byteLength !== file.size)) return false;
  return !file.md5 || md5(bytes) === file.md5.toLowerCase();
}

function versionIn(manifest: string): string {
  try {
    return String((JSON.parse(manifest) as { version?: unknown }).version ?? '');
  } catch {
    return '';
  }
}
