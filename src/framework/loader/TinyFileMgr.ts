import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ObjectUtil } from '../core/ObjectUtil';
import { SingletonM } from '../decorators';
import { ChannelFlag } from '../device/ChannelFlag';
import { LaunchHooks } from '../launch/LaunchHooks';
import { MergedFile, readBinaryEntries, readJsonEntries } from './MergedFile';
import type { TinyFileType } from './TinyFileType';

/** Atlases wait until the first views have what they need. */
const ATLAS_DELAY_MS = 6600;

/** The game's many small files, fetched as three large ones. The downloader asks here first. */
@SingletonM
export class TinyFileMgr {
  declare static readonly ins: TinyFileMgr;

  readonly tinyTaskMap: Record<TinyFileType, MergedFile> = {
    JSON: new MergedFile('MergeJson', readJsonEntries),
    BIN: new MergedFile('MergeBin', readBinaryEntries),
    ATLAS: new MergedFile('MergeAtlas', readJsonEntries),
  };

  /** What the login needs. */
  async load(): Promise<void> {
    if (!this.isOn) return;
    await this.tinyTaskMap.JSON.load();
    LaunchHooks.loadingPush?.('DOWN_END_TINYFILE');
  }

  /** The rest, once the first views are there. */
  lastLoad(): void {
    if (!this.isOn) return;
    const { BIN, ATLAS } = this.tinyTaskMap;
    void BIN.load();
    if (ATLAS.isPublished) App.timer.once(ATLAS_DELAY_MS, ATLAS, ATLAS.load);
  }

  /** The content by path, with or without the content server in front; undefined when it has to be fetched. */
  getCache(type: TinyFileType, key: string): unknown {
    const content = this.tinyTaskMap[type].get(key);
    // The caller may change what it gets.
    return type === 'JSON' ? ObjectUtil.deepCopyObject(content || undefined) : content;
  }

  private get isOn(): boolean {
    return !Host.PREVIEW && App.config.checkFlag(ChannelFlag.USE_MEB_ON);
  }
}
