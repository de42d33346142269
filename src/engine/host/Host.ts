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
  static HTML5 = false;
  static isIOSByteDanceReplace = false;
  /** The compressed texture formats that the graphics device draws, "astc6x6" and the like. */
  static textureFormats: ReadonlySet<string> = new Set();

  static get userAgent(): string {
    return (typeof navigator !== 'undefined' && navigator.userAgent) || '';
  }

  static reset(): void {
    Host.PREVIEW = Host.onNative = Host.onMiniGame = Host.HTML5 = Host.isIOSByteDanceReplace = false;
    Host.onAndroid = true;
    Host.textureFormats = new Set();
  }
}
