import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { DailySingleFacade } from './DailySingleFacade';
import { DailySingleModule } from './DailySingleModule';

/** The requests of the daily copies. */
@RegGlobalM('DailySingleNetCmd')
@SingletonM
export class DailySingleNetCmd extends DailySingleFacade {
  declare static readonly ins: DailySingleNetCmd;

  /** With `onRefused` it is the next of a series, which then says what to do. Without it the player has tapped. */
  enter(chapter: number, onRefused?: () => void): void {
    const fight = ({ battleInitInfo }: { battleInitInfo: BattleInitInfo }) =>
      DailySingleModule.ins.attack(chapter, battleInitInfo, !onRefused) || onRefused?.();
    if (!this.netEnter(chapter, () => this.netAttack(chapter, null, fight, onRefused), onRefused)) onRefused?.();
  }

  sweep(chapter: number, viewAd = false): void {
    this.netSweep(chapter, viewAd || null, ({ rewardResults }) => DailySingleModule.ins.sweep(rewardResults));
  }
}
