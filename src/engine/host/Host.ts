import type { AppFiles } from './AppUpdater';

const hasPage = typeof document !== 'undefined';

/**
 * Which host this build runs on. They are settings rather than constants, so that a test can stand in
 * for another host; nothing changes them during a run.
 */
export class Host {
  /** Running inside the editor: configuration and assets come from the local set. */
  static PREVIEW = false;
  /** The native app. */
  static onNative = false;
  static onAndroid = true;
  static onMiniGame = false;
  /** The browser. */
  static HTML5 = hasPage;
  static isIOSByteDanceReplace = false;
  /** The compressed texture formats that the graphics device draws, "astc6x6" and the like. */
  static textureFormats: ReadonlySet<string> = new Set();

  /** The files of the native app, which its shell offers. */
  static appFiles: AppFiles | null = null;

  static get userAgent(): string {
    return (typeof navigator !== 'undefined' && navigator.userAgent) || '';
  }

  /** Megabytes of the device, roughly; 0 where the browser doesn't tell. */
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
