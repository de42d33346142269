import { HostPage } from '#engine/host/HostPage';
import { nextTask } from '#engine/host/nextTask';
import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { ModuleMgr } from '#framework/ModuleMgr';
import { BaseLO } from '#tables/core/BaseLO';
import { LOMgr } from '#tables/core/LOMgr';

const FILE = 'tables';

/** Fetches the config tables. Until then every table is empty. */
export class LoadTablesTask {
  static async run(): Promise<void> {
    if (LOMgr.ins.isInit) return;
    const address = App.config.getDataFilePath(FILE, 'bin');
    const bytes = address ? await HttpHelper.http(address, { responseType: 'arraybuffer' }) : null;
    if (bytes instanceof ArrayBuffer) LOMgr.ins.init(new Uint8Array(bytes));
    else App.log.error('The config tables could not be fetched');
    if (HostPage.takesAhead) void LoadTablesTask.decodeAhead();
  }

  /**
   * While the player chooses a server and the server looks up the player: afterwards they would wait for it. Each table
   * in a task of its own, so that nothing else waits for more than one.
   */
  private static async decodeAhead(): Promise<void> {
    for (const handle of BaseLO.handles.values()) {
      await nextTask();
      if (ModuleMgr.ins.isInit) return;
      LOMgr.ins.parser(handle);
    }
  }
}
