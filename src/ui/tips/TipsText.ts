import { component } from '#engine/scene/ClassRegistry';
import { SuperText } from '../text/SuperText';

/** Of 255. Darker colours are unreadable on the background of tips. */
const LEAST_BRIGHTNESS = 128;

/** Rich text on the dark background of tips. Descriptions are coloured for paper, so dark colours are made lighter. */
@component('TipsText')
export class TipsText extends SuperText {
  override get text(): string {
    return super.text;
  }

  override set text(markup: string) {
    super.text = String(markup ?? '').replace(/(<color=#)([0-9a-f]{6})/gi, lightened);
  }
}

function lightened(whole: string, tag: string, hex: string): string {
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  if (0.3 * red + 0.59 * green + 0.11 * blue >= LEAST_BRIGHTNESS) return whole;
  // The strongest part becomes nearly white and the others are raised less, so that the hue stays.
  const strongest = Math.max(red, green, blue, 1);
  return tag + [red, green, blue].map((part) => Math.round(80 + (160 * part) / strongest).toString(16)).join('');
}
