import { TextAsset } from '#engine/assets/TextAsset';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/PlatformInfo';

const FILE = 'errorCode';

/** What the server's error codes mean, from the data file that lists one "code:text" a line. */
export class ErrorTexts {
  private readonly texts = new Map<string, string>();
  private isLoaded = false;

  /** The text of a code, or the code itself. */
  textOf(code: number): string {
    return this.texts.get(String(code)) ?? String(code);
  }

  /** Once in a run; the callback is left out when the texts are there already. */
  async load(callback?: () => void): Promise<void> {
    if (this.isLoaded) return;
    for (const line of (await this.fetch()).split('\n')) {
      const [code, text, ...more] = line.trim().split(':');
      if (code && text !== undefined && more.length === 0) this.texts.set(code, text);
    }
    this.isLoaded = true;
    callback?.();
  }

  private async fetch(): Promise<string> {
    if (PlatformInfo.PREVIEW) {
      const res = await App.loader.loadOne(FILE, TextAsset);
      return res?.imlp() ?? '';
    }
    const asset = await App.loader.loadRemote(App.config.getDataFilePath(FILE, 'txt'));
    if (!(asset instanceof TextAsset)) return '';
    const { text } = asset;
    asset.destroy();
    return text;
  }
}
