import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';
import { Piece, type Place } from '#ui/layout/Piece';
import { NXImage } from '#ui/widgets/NXImage';

/** Shows a part of a picture from its left or right edge. */
@component('BattleProgressBar')
export class BattleProgressBar extends NXImage {
  private isFromLeft = true;
  private share = 1;

  constructor() {
    super();
    this.type = 'filled';
    this.sizeMode = 'custom';
  }

  /** True if it fills from the left. */
  get barDir(): boolean {
    return this.isFromLeft;
  }
  set barDir(isFromLeft: boolean) {
    this.isFromLeft = isFromLeft;
    this.fill();
  }

  /** From 0 to 1. */
  get rate(): number {
    return this.share;
  }
  set rate(rate: number) {
    this.share = rate;
    this.fill();
  }

  get barWidth(): number {
    return this.rate * this.w;
  }
  set barWidth(width: number) {
    this.rate = shareOf(width, this.w);
  }

  private fill(): void {
    this.fillStart = this.isFromLeft ? 0 : 1;
    this.fillRange = this.isFromLeft ? this.share : -this.share;
  }
}

/** A share from 0 to 1. 0 if the total is 0. */
export function shareOf(value: number, total: number): number {
  return total > 0 ? clamp(value / total, 0, 1) : 0;
}

/** A `BattleProgressBar` in a layout. */
export function battleBar(picture: string, options: Place & { barDir?: boolean }): Piece<BattleProgressBar> {
  return new Piece(() => {
    const bar = new Node().addComponent(BattleProgressBar);
    bar.barDir = options.barDir ?? true;
    bar.skin = picture;
    return bar;
  }, options);
}
