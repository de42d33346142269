import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ObjectUtil } from '../core/ObjectUtil';
import { SingletonM } from '../decorators';
import { ChannelFlag } from '../device/ChannelFlag';
import { LaunchHooks } from '../launch/LaunchHooks';
import { MergedFile, readBinaryEntries, readJsonEntries } from './MergedFile';
import type { TinyFileType } from './TinyFileType';

/** The merged atlases are loaded this much later, when the first views have what they need. */
const ATLAS_DELAY_MS = 6600;

/** The game's many small files, merged into three large ones. The downloader looks for files here first. */
@SingletonM
export class TinyFileMgr {
  declare static readonly ins: TinyFileMgr;

  readonly tinyTaskMap: Record<TinyFileType, MergedFile> = {
    JSON: new MergedFile('MergeJson', readJsonEntries),
    BIN: new MergedFile('MergeBin', readBinaryEntries),
    ATLAS: new MergedFile('MergeAtlas', readJsonEntries),
  };

  /** Loads the files that the login needs. */
  async load(): Promise<void> {
    if (!this.isOn) return;
    await this.tinyTaskMap.JSON.load();
    LaunchHooks.loadingPush?.('DOWN_END_TINYFILE');
  }

  /** Loads the rest, when the first views are ready. */
  lastLoad(): void {
    if (!this.isOn) return;
    const { BIN, ATLAS } = this.tinyTaskMap;
    void BIN.load();
    if (ATLAS.isPublished) App.timer.once(ATLAS_DELAY_MS, ATLAS, ATLAS.load);
  }

  /** The content of a file. The path may begin with the content server. Undefined if the file isn't merged. */
  getCache(type: TinyFileType, key: string): unknown {
    const content = this.tinyTaskMap[type].get(key);
    // A copy, as the caller may change it.
    return type === 'JSON' ? ObjectUtil.deepCopyObject(content || undefined) : content;
  }

  private get isOn(): boolean {
    return !Host.PREVIEW && App.config.checkFlag(ChannelFlag.USE_MEB_ON);
  }
}
