import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import type { SpineComponent } from '#ui/spine/SpineComponent';

const SKELETON = 'baoxiang';
const LOOKS = 5;
const BURST_GAP_MS = 60;

const chest = (x: number, y: number, scale: number) => spine(SKELETON, { x, y, scale, visible: false });

const TreasureBoxAnimationH = bind(
  CBaseView,
  {
    // This chest stands behind the others.
    chest7: chest(208, 56, 0.84),
    chest6: chest(104, 56, 0.84),
    chest5: chest(-104, 56, 0.84),
    chest4: chest(0, 56, 0.84),
    chest3: chest(156, 0, 1),
    chest2: chest(-156, 0, 1),
    chest1: chest(52, 0, 1),
    chest0: chest(-52, 0, 1),
  },
  { w: 440, h: 200 },
);

/** The chests that the next opening takes, of one kind, and never more than there is room for. */
@component('TreasureBoxAnimation')
export class TreasureBoxAnimation extends TreasureBoxAnimationH {
  private boxId = 0;
  private look = '';
  private activeCount = 0;

  private get chests(): SpineComponent[] {
    const { chest0, chest1, chest2, chest3, chest4, chest5, chest6, chest7 } = this;
    return [chest0, chest1, chest2, chest3, chest4, chest5, chest6, chest7];
  }

  /** New chests drop in beside those that stand there; where all stand already, the last one jumps. */
  show(boxId: number, quality: number, amount: number): void {
    if (boxId !== this.boxId) this.hide();
    this.boxId = boxId;
    this.look = `xiangzi${clamp(quality, 1, LOOKS)}`;
    const { chests, activeCount } = this;
    const wanted = Math.min(amount, chests.length);
    const isFull = wanted === chests.length && activeCount === wanted;
    for (const [index, each] of chests.entries()) {
      each.visible = index < wanted;
      if (each.visible && (index >= activeCount || (isFull && index === wanted - 1)))
        each.playAni(`${this.look}_enter`);
    }
    this.activeCount = wanted;
  }

  hide(): void {
    for (const each of this.chests) {
      each.stopAni();
      each.visible = false;
    }
    this.activeCount = 0;
  }

  /** The chests burst open one after the other. */
  open(onOpened: () => void): void {
    const clip = `${this.look}_exit`;
    const shown = this.chests.filter((each) => each.visible);
    for (const [index, each] of shown.entries()) {
      this.timer.once(1 + index * BURST_GAP_MS, each, playClip, [each, clip]);
    }
    const length = shown[0]?.getAnimTime(clip) ?? 0;
    this.timer.once(length + shown.length * BURST_GAP_MS, this, onOpened);
  }
}

function playClip(chest: SpineComponent, clip: string): void {
  if (chest.isValid && chest.visible) chest.playAni(clip);
}
