import type { SpriteFrame } from '../assets/SpriteFrame';
import { type Box, boxOf } from '../scene/boxOf';
import { component } from '../scene/ClassRegistry';
import type { DrawList } from './DrawList';
import { paintFilled, paintSimple, paintSliced } from './paintFrame';
import { Renderer } from './Renderer';

/** Sliced keeps the borders of the frame's insets; filled shows a part of the picture. */
export type SpriteType = 'simple' | 'sliced' | 'filled';

/** How the node gets its size from a new frame: without its transparent borders, with them, or not at all. */
export type SpriteSizeMode = 'trimmed' | 'raw' | 'custom';

export type FillType = 'horizontal' | 'vertical';

// One object for every picture.
const painted: Box = { left: 0, bottom: 0, right: 0, top: 0 };

/** Shows a sprite frame over the whole size of its node. */
@component('Sprite')
export class Sprite extends Renderer {
  private _spriteFrame: SpriteFrame | null = null;
  private _type: SpriteType = 'simple';
  private _sizeMode: SpriteSizeMode = 'trimmed';
  private _trim = true;
  private _fillType: FillType = 'horizontal';
  private _fillStart = 0;
  private _fillRange = 1;

  get spriteFrame(): SpriteFrame | null {
    return this._spriteFrame;
  }

  set spriteFrame(value: SpriteFrame | null) {
    if (this._spriteFrame === value) return;
    this._spriteFrame = value;
    this.applySize();
    this.markContent();
  }

  get type(): SpriteType {
    return this._type;
  }

  set type(value: SpriteType) {
    if (this._type === value) return;
    this._type = value;
    this.markContent();
  }

  get sizeMode(): SpriteSizeMode {
    return this._sizeMode;
  }

  set sizeMode(value: SpriteSizeMode) {
    if (this._sizeMode === value) return;
    this._sizeMode = value;
    this.applySize();
    this.markContent();
  }

  /** With false, the transparent borders that were removed from the picture count as part of it. */
  get trim(): boolean {
    return this._trim;
  }

  set trim(value: boolean) {
    if (this._trim === value) return;
    this._trim = value;
    this.markContent();
  }

  get fillType(): FillType {
    return this._fillType;
  }

  set fillType(value: FillType) {
    if (this._fillType === value) return;
    this._fillType = value;
    this.markContent();
  }

  /** Where the visible part begins, 0 to 1 from the left or from the bottom. */
  get fillStart(): number {
    return this._fillStart;
  }

  set fillStart(value: number) {
    if (this._fillStart === value) return;
    this._fillStart = value;
    this.markContent();
  }

  /** How much is visible, -1 to 1. Negative values go in the other direction. */
  get fillRange(): number {
    return this._fillRange;
  }

  set fillRange(value: number) {
    if (this._fillRange === value) return;
    this._fillRange = value;
    this.markContent();
  }

  override paint(list: DrawList): void {
    const frame = this._spriteFrame;
    if (!frame?.isValid) return;
    const box = this.pictureBox(frame);
    list.use(frame.texture, this.tint);
    if (this._type === 'sliced') {
      paintSliced(list, frame, box);
    } else if (this._type === 'filled') {
      const fill = { isVertical: this._fillType === 'vertical', start: this._fillStart, range: this._fillRange };
      paintFilled(list, frame, box, fill);
    } else {
      paintSimple(list, frame, box);
    }
  }

  /** The node's rectangle, without the picture's transparent borders if these count. */
  private pictureBox(frame: SpriteFrame): Box {
    const box = boxOf(this.node, painted);
    if (this._trim || frame.originalWidth === 0 || frame.originalHeight === 0) return box;
    const scaleX = this.node.w / frame.originalWidth;
    const scaleY = this.node.h / frame.originalHeight;
    box.left += frame.offsetX * scaleX;
    box.top -= frame.offsetY * scaleY;
    box.right = box.left + frame.width * scaleX;
    box.bottom = box.top - frame.height * scaleY;
    return box;
  }

  private applySize(): void {
    const frame = this._spriteFrame;
    if (!frame || !this.node || this._sizeMode === 'custom') return;
    if (this._sizeMode === 'trimmed') this.node.size(frame.width, frame.height);
    else this.node.size(frame.originalWidth, frame.originalHeight);
  }
}
