import type { TTFFont } from '#engine/assets/TTFFont';
import { component } from '#engine/scene/ClassRegistry';
import { Label } from '#engine/text/Label';
import { FontMgr } from './FontMgr';

export const LabelFontType = { DEFAULT: 0, TITLE: 1 } as const;
export type LabelFontValue = (typeof LabelFontType)[keyof typeof LabelFontType];

/** A label in one of the game's two fonts. */
@component('LabelText')
export class LabelText extends Label {
  private __labelFont: LabelFontValue = LabelFontType.DEFAULT;

  get labelFont(): LabelFontValue {
    return this.__labelFont;
  }

  set labelFont(value: LabelFontValue) {
    if (this.__labelFont === value) return;
    this.__labelFont = value;
    this.relayout();
  }

  /** Read at every layout, so that a label made before the fonts were loaded changes then. */
  override get font(): TTFFont | null {
    const fonts = FontMgr.ins;
    if (this.__labelFont === LabelFontType.TITLE) return fonts?.titleAsset ?? FontMgr.nameAsset;
    return fonts?.fontAsset ?? null;
  }

  /** Affects only the text. The node and everything else on it stay. */
  override get visible(): boolean {
    return this.enabled;
  }

  override set visible(value: boolean) {
    this.enabled = value;
  }
}
