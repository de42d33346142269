import { TextAsset } from '#engine/assets/TextAsset';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';

const FILE = 'errorCode';

/** What the server's error codes mean, from the data file that lists one "code:text" a line. */
export class ErrorTexts {
  private readonly texts = new Map<string, string>();
  private isLoaded = false;
  private loading: Promise<void> | undefined;

  /** The text of a code, or the code itself. A file that could not be fetched is asked for again. */
  textOf(code: number): string {
    if (!this.isLoaded) void this.load();
    return this.texts.get(String(code)) ?? String(code);
  }

  /** Loads the texts once in a run. The callback is not called when they are there already. */
  async load(callback?: () => void): Promise<void> {
    if (this.isLoaded) return;
    this.loading ??= this.read();
    await this.loading;
    this.loading = undefined;
    callback?.();
  }

  private async read(): Promise<void> {
    const file = await this.fetch();
    if (file === null) return;
    for (const line of file.split('\n')) {
      const [code, text, ...more] = line.trim().split(':');
      if (code && text !== undefined && more.length === 0) this.texts.set(code, text);
    }
    this.isLoaded = true;
  }

  /** The file's text: null when it could not be loaded, empty when the configuration names no such file. */
  private async fetch(): Promise<string | null> {
    if (PlatformInfo.PREVIEW) {
      const res = await App.loader.loadOne(FILE, TextAsset);
      return res?.imlp() ?? null;
    }
    const path = App.config.getDataFilePath(FILE, 'txt');
    if (!path) return '';
    const asset = await App.loader.loadRemote(path);
    if (!(asset instanceof TextAsset)) return null;
    const { text } = asset;
    asset.destroy();
    return text;
  }
}
