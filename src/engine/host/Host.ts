import type { AppFiles } from './AppUpdater';

const hasPage = typeof document !== 'undefined';

/**
 * The host of this build. These are settings and no constants, so that a test can replace the host. Nothing else
 * changes them.
 */
export class Host {
  /** True inside the editor, where configuration and assets are local files. */
  static PREVIEW = false;
  static onNative = false;
  static onAndroid = true;
  static onMiniGame = false;
  /** True in a browser. */
  static HTML5 = hasPage;
  static isIOSByteDanceReplace = false;
  /** The compressed texture formats that the device can draw, such as "astc6x6". */
  static textureFormats: ReadonlySet<string> = new Set();

  /** The files of the native app, set by its shell. */
  static appFiles: AppFiles | null = null;

  static get userAgent(): string {
    return (typeof navigator !== 'undefined' && navigator.userAgent) || '';
  }

  /** Approximate memory of the device in megabytes. 0 if the browser doesn't report it. */
  static get memorySize(): number {
    const { deviceMemory = 0 } = (typeof navigator === 'undefined' ? {} : navigator) as { deviceMemory?: number };
    return deviceMemory * 1024;
  }

  static reset(): void {
    Host.PREVIEW = Host.onNative = Host.onMiniGame = Host.isIOSByteDanceReplace = false;
    Host.HTML5 = hasPage;
    Host.onAndroid = true;
    Host.appFiles = null;
    Host.textureFormats = new Set();
  }
}
