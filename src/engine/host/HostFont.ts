import { HttpRequest } from './HttpRequest';
import { OutageError } from './OutageError';

/** Fetches font files. */
export class HostFont {
  /** Somebody will want it soon. */
  static begin(address: string): void {
    const link = document.createElement('link');
    Object.assign(link, { rel: 'preload', as: 'font', type: 'font/woff2', crossOrigin: '', href: address });
    document.head.append(link);
  }

  /**
   * The page loads the file itself: it unpacks a font beside the game, while one made from bytes stops the
   * game for as long as that takes, which is a third of a second for some thousand characters. The face has
   * no name yet, and belongs to no page.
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
      // The page doesn't tell what has failed; a request for the file's head does.
      if (!(error instanceof OutageError)) await HttpRequest.once(address, { method: 'HEAD' }, 'text', timeoutMs);
      throw error;
    } finally {
      clearTimeout(timer);
    }
  }
}
