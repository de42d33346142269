import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { WingModule } from '../WingModule';
import { WingState } from '../WingState';

const WIDTH = 546;
const EMPTY = 0.1;
const GROW_MS = 180;
const OVERFLOW_MS = 140;
const LEAST_FILL_MS = 20;
const REFILL_PAUSE_MS = 10;

const WingExpBarH = bind(
  CBaseView,
  {
    trackImg: image(LookPicture.bar, { x: 0, y: 0, w: WIDTH, h: 32, stretch: true }),
    expBarImg: image(LookPicture.barFill, { x: -WIDTH / 2, y: 0, w: EMPTY, h: 32, anchorX: 0, stretch: true }),
    expTF: label('', { x: 0, y: 0, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: WIDTH, h: 32 },
);

/** The wing's experience. At a new level it runs full, and grows again from nothing. */
@component('WingExpBar')
export class WingExpBar extends WingExpBarH {
  private settledWidth = 0;
  /** The level at the last animation. */
  private level: number | undefined;

  override onHide(): void {
    App.Tween.clearAll(this.expBarImg);
    this.settledWidth = 0;
  }

  showText(): void {
    const wing = WingModule.ins;
    const state = wing.checkState();
    const exp = state === WingState.STAGE_UP ? wing.tolExp : wing.getCurExp();
    this.expTF.text = state === WingState.FULL ? '' : `${exp}/${wing.tolExp}`;
  }

  settle(): void {
    App.Tween.clearAll(this.expBarImg);
    this.settledWidth = this.dueWidth;
    this.expBarImg.w = this.settledWidth || EMPTY;
  }

  grow(gain: number): void {
    const isSameLevel = this.level === WingModule.ins.getCurLevel();
    App.Tween.clearAll(this.expBarImg);
    if (gain <= 0) {
      this.settle();
      return;
    }
    this.level = WingModule.ins.getCurLevel();
    if (isSameLevel) {
      this.fill();
      return;
    }
    const share = (WIDTH - this.expBarImg.w) / (WIDTH - this.settledWidth + this.dueWidth || 1);
    App.Tween.to(this.expBarImg, { w: WIDTH }, share * OVERFLOW_MS + LEAST_FILL_MS, 'cubicOut', () => {
      this.expBarImg.w = EMPTY;
      this.fill(REFILL_PAUSE_MS);
    });
  }

  private get dueWidth(): number {
    const wing = WingModule.ins;
    if (wing.checkState() === WingState.STAGE_UP) return WIDTH;
    return WIDTH * clamp(wing.getCurExp() / wing.tolExp || 0, 0, 1);
  }

  private fill(delayMs = 0): void {
    const w = this.dueWidth;
    if (w > 0) App.Tween.to(this.expBarImg, { w }, GROW_MS, 'cubicOut', () => this.settle(), delayMs);
    else this.settle();
  }
}
