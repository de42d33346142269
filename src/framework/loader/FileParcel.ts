import { HostPage } from '#engine/host/HostPage';
import { App } from '../App';
import { HttpHelper } from './HttpHelper';
import { LoaderConfig } from './LoaderConfig';

/** Small files that are needed at the same moment, loaded as one, as each request takes long on a poor line. */
export class FileParcel {
  /**
   * Loads the files and returns their paths. After that each of them is available at once. If the content server has no
   * such parcel, they are loaded one by one.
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
