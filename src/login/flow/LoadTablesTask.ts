import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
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
  }
}
