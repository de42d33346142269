import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpPickWin } from '#features/speedUp/SpeedUpPickWin';
import type { SpeedUp } from '#features/speedUp/speedUps';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

const MOST_KINDS = 5;

/** For a building: more items than the player has can be chosen too, or gold for all that is left. */
@component('InstallationSpeedUpWin')
export class InstallationSpeedUpWin extends SpeedUpPickWin {
  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  protected override get items(): readonly SpeedUp[] {
    return super.items.slice(0, MOST_KINDS);
  }

  /** Begins with an item that the player has, if there is any. */
  protected override firstOf(items: readonly SpeedUp[]): SpeedUp | undefined {
    return items.find(({ cost }) => cost.isEnough()) ?? items[0];
  }

  protected override mostOf(item: SpeedUp): number {
    return this.neededOf(item);
  }
}
