// Offered to servers, data and hosts: nothing in the game calls it.

import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { component } from '#engine/scene/ClassRegistry';
import { type MarkupStyle, parseMarkup } from '#engine/text/parseMarkup';
import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';
import { FontMgr } from './FontMgr';

/** The pictures of all such texts. They are kept for the whole run. */
const pictures = new Map<string, SpriteFrame>();

/** A rich text that becomes visible when all its pictures are loaded. */
@component('NXRichText')
export class NXRichText extends RichText implements LateViewer {
  /** Path of the pictures in a preview. */
  private _previewPath = '';
  /** Number of the update, so that an older text whose pictures load late is dropped. */
  private updateCount = 0;

  static getImage(name: string): SpriteFrame | undefined {
    return pictures.get(name);
  }

  override onEnable(): void {
    this.updateText();
  }

  get previewPath(): string {
    return this._previewPath;
  }

  set previewPath(value: string) {
    this._previewPath = value;
    this.updateText();
  }

  misses(name: string): boolean {
    return this.isValid && !pictures.has(name) && this.text.includes(name);
  }

  showLate(): void {
    this.updateText();
  }

  /** Runs once per frame, however often the text changes. */
  protected override updateText(): void {
    if (this.node?.activeInHierarchy) App.timer.frameOnce(1, this, this.showText);
  }

  protected override frameOf(style: MarkupStyle): SpriteFrame | null {
    const frame = pictures.get(style.src ?? '');
    if (!frame) App.log.warn(`加载不到资源：${style.src}`);
    return frame ?? null;
  }

  private async showText(): Promise<void> {
    const update = ++this.updateCount;
    const elements = parseMarkup(this.text);
    for (const { style } of elements) {
      if (!style.isImage || !style.src) continue;
      const frame = await FontMgr.getSpriteFrameName(this._previewPath, style.src, this);
      if (frame) pictures.set(style.src, frame);
    }
    if (this.isValid && update === this.updateCount) this.render(elements);
  }
}
