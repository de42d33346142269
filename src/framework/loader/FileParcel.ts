import { HostPage } from '#engine/host/HostPage';
import { App } from '../App';
import { HttpHelper } from './HttpHelper';
import { LoaderConfig } from './LoaderConfig';

/** Small files that a moment of the game needs together, fetched as one: each by itself would wait for the line. */
export class FileParcel {
  /**
   * Afterwards each of the files is there at once. Gives their paths. A content server without the parcel
   * sends them singly.
   */
  static async load(name: 'loginFiles' | 'mainFiles' | 'effectFiles'): Promise<string[]> {
    if (!HostPage.takesAhead) return [];
    const address = App.config.getDataFilePath(name, 'json');
    const texts = address && (await HttpHelper.http(address, { responseType: 'json' }));
    if (!texts) return [];
    for (const [path, text] of Object.entries(texts as Record<string, string>)) {
      HostPage.foresee(LoaderConfig.cdn + path, text);
    }
    return Object.keys(texts);
  }
}
