import { JsonAsset } from '#engine/assets/JsonAsset';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';

/** How a server's name is decorated. The spellings are those of the data file. */
export interface ServerTitleRow {
  id: number;
  /** The picture under the name in the server choice. */
  viewDiIcon?: string;
  /** The frame of the server in the server list. */
  listDiIcon?: string;
  listSpine?: string;
  serverColor?: string;
  naemColor?: string;
}

const FILE = 'ServerTitle';
const AGAIN_MS = 5000;

/** The titles that servers can have, from a data file. It is fetched once, and asked for again until it comes. */
@SingletonM
export class ServerTitleConfig extends Listener {
  declare static readonly ins: ServerTitleConfig;
  static readonly SERVER_TITLE_UPDATA = 'SERVER_TITLE_UPDATA';
  private _init = false;
  private readonly _map = new Map<number, ServerTitleRow>();

  initData(): void {
    if (this._init) return;
    this._init = true;
    void this.load();
  }

  getLo(id: number | undefined): ServerTitleRow | undefined {
    return id === undefined ? undefined : this._map.get(id);
  }

  private async load(): Promise<void> {
    const path = PlatformInfo.PREVIEW ? FILE : App.config.getDataFilePath(FILE, 'json');
    if (!path) return;
    const asset = PlatformInfo.PREVIEW
      ? (await App.loader.loadOne(FILE, JsonAsset))?.imlp()
      : await App.loader.loadRemote(path);
    if (!asset) this.timer.once(AGAIN_MS, this, this.load);
    if (!(asset instanceof JsonAsset) || !Array.isArray(asset.json)) return;
    for (const row of asset.json as ServerTitleRow[]) this._map.set(row.id, row);
    if (PlatformInfo.PREVIEW) asset.release();
    else asset.destroy();
    this.updateModel(ServerTitleConfig.SERVER_TITLE_UPDATA);
  }
}
