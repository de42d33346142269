import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpPickWin } from '#features/speedUp/SpeedUpPickWin';
import { coverWait, type SpeedUp } from '#features/speedUp/speedUps';
import { TimerMgr } from '#framework/time/TimerMgr';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

const MOST_KINDS = 5;

/** For a building: as many items as the player chooses, but no more than it needs, or gold for all that is left. */
@component('InstallationSpeedUpWin')
export class InstallationSpeedUpWin extends SpeedUpPickWin {
  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  protected override get items(): readonly SpeedUp[] {
    return super.items.slice(0, MOST_KINDS);
  }

  /** Something that the player has. */
  protected override firstOf(items: readonly SpeedUp[]): SpeedUp | undefined {
    return items.find(({ cost }) => cost.isEnough()) ?? items[0];
  }

  protected override mostOf({ minutes }: SpeedUp): number {
    return coverWait((this.wait?.endTime() ?? 0) - TimerMgr.time, minutes).count;
  }
}
