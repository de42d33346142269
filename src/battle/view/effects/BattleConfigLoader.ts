import { BufferAsset } from '#engine/assets/BufferAsset';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';

const FILE = 'skillEditor';
const AGAIN_MS = 5000;

/** Loads the skill editor's data once a run. */
@SingletonM
export class BattleConfigLoader {
  declare static readonly ins: BattleConfigLoader;

  private isLoaded = false;

  /**
   * After a failure, the next call tries again. If the file couldn't be fetched, this is also done automatically, since
   * no hit is visible without it.
   */
  static async load(): Promise<void> {
    const { ins } = BattleConfigLoader;
    if (ins.isLoaded) return;
    const bytes = await (PlatformInfo.PREVIEW ? packagedBytes() : remoteBytes());
    if (ins.isLoaded) return;
    if (!bytes) {
      App.timer.once(AGAIN_MS, ins, BattleConfigLoader.load);
      return;
    }
    try {
      SkillEditorConfig.ins.decodeData(bytes);
      ins.isLoaded = true;
    } catch (error) {
      App.log.error(`${FILE}.bin已损坏`, error);
    }
  }

  static run(): Promise<void> {
    return BattleConfigLoader.load();
  }
}

async function packagedBytes(): Promise<ArrayBuffer | null> {
  const res = await App.loader.loadOne(FILE, BufferAsset);
  const bytes = res?.imlp() ?? null;
  res?.destroyImmediately();
  return bytes;
}

async function remoteBytes(): Promise<ArrayBuffer | null> {
  const asset = await App.loader.loadRemote(App.config.getDataFilePath(FILE, 'bin'));
  if (!(asset instanceof BufferAsset)) return null;
  asset.destroy();
  return asset.buffer;
}
