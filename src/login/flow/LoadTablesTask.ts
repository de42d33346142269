import { HostPage } from '#engine/host/HostPage';
import { nextTask } from '#engine/host/nextTask';
import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { BaseLO } from '#tables/core/BaseLO';
import { LOMgr } from '#tables/core/LOMgr';
import { LoginModel } from '../servers/LoginModel';

const FILE = 'tables';
const SLICE_MS = 4;

/** Loads the config tables. Until then every table is empty. */
export class LoadTablesTask {
  static async run(): Promise<void> {
    if (LOMgr.ins.isInit) return;
    const address = App.config.getDataFilePath(FILE, 'bin');
    const bytes = address ? await HttpHelper.http(address, { responseType: 'arraybuffer' }) : null;
    if (bytes instanceof ArrayBuffer) LOMgr.ins.init(new Uint8Array(bytes));
    else App.log.error('The config tables could not be fetched');
    void LoadTablesTask.decodeWhile(() => !LoginModel.ins.isEntering);
  }

  /**
   * Decodes the tables ahead while `isIdle` holds, as their first use would have to wait for it. The work is done in
   * small pieces, so that a press or a reply waits for a few milliseconds at most.
   */
  static async decodeWhile(isIdle: () => boolean): Promise<void> {
    if (!HostPage.takesAhead) return;
    let restAt = 0;
    for (const handle of BaseLO.handles.values()) {
      if (performance.now() >= restAt) {
        await nextTask();
        if (!isIdle()) return;
        restAt = performance.now() + SLICE_MS;
      }
      LOMgr.ins.parser(handle);
    }
  }
}
