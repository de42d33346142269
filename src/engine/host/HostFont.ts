import { HttpRequest } from './HttpRequest';
import { OutageError } from './OutageError';

/** Downloads font files. */
export class HostFont {
  /** Starts a download that will be needed soon. */
  static begin(address: string): void {
    const link = document.createElement('link');
    Object.assign(link, { rel: 'preload', as: 'font', type: 'font/woff2', crossOrigin: '', href: address });
    document.head.append(link);
  }

  /**
   * Lets the page load the file itself, as it unpacks the font on another thread. A font made from bytes would stop the
   * game meanwhile, for a third of a second with several thousand characters. The face has no name yet, and wasn't
   * added to the page.
   */
  static async load(address: string, timeoutMs: number): Promise<FontFace> {
    const face = new FontFace('unnamed', `url(${JSON.stringify(address)})`);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new OutageError(`The font ${address} did not come`)), timeoutMs);
    });
    try {
      return await Promise.race([face.load(), tooLate]);
    } catch (error) {
      // The page doesn't report why a font has failed, but a request for the head of the file does.
      if (!(error instanceof OutageError)) await HttpRequest.once(address, { method: 'HEAD' }, 'text', timeoutMs);
      throw error;
    } finally {
      clearTimeout(timer);
    }
  }
}
