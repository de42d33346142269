import { pageGlobals } from '#engine/host/HostPage';
import { type VibrateStrength, vibrationMs } from './Bridge';

const MAGNITUDES = {
  heavy: { strongMagnitude: 0.15 },
  medium: { mediumMagnitude: 0.5 },
  light: { lightMagnitude: 1 },
};

type Copier = (text: string) => unknown;

/** The functions of a host, as far as browsers have them. */
export class HtmlBridge {
  static openBrowserUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  static async copy(text: string): Promise<boolean> {
    if (!text) return false;
    try {
      if (typeof pageGlobals.copy === 'function') await (pageGlobals.copy as Copier)(text);
      else await navigator.clipboard.writeText(text);
      return true;
    } catch {
      // Browsers refuse without a tap of the player, without encryption, and in a frame that doesn't allow it.
      return false;
    }
  }

  static vibrate(ms?: number, strength: VibrateStrength = 'heavy', done?: () => void): boolean {
    if (!navigator.vibrate) return false;
    const length = vibrationMs(ms);
    // Some browsers on phones read a second argument.
    (navigator.vibrate as (ms: number, options: object) => boolean).call(navigator, length, MAGNITUDES[strength]);
    if (done) setTimeout(done, length);
    return true;
  }

  static setScreenKeepOn(_isOn: boolean): void {}
}
