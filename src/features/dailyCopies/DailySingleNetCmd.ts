import { RegGlobalM, SingletonM } from '#framework/decorators';
import { DailySingleFacade } from './DailySingleFacade';
import { DailySingleModule } from './DailySingleModule';

/** The requests of the daily copies. */
@RegGlobalM('DailySingleNetCmd')
@SingletonM
export class DailySingleNetCmd extends DailySingleFacade {
  declare static readonly ins: DailySingleNetCmd;

  /** `isPlayed`: begun by the player's own tap, not by a series. */
  enter(chapter: number, isPlayed: boolean): void {
    const model = DailySingleModule.ins;
    const onRefused = () => model.cutSeries();
    const attack = () =>
      this.netAttack(chapter, false, (content) => model.attack(chapter, content, isPlayed), onRefused);
    if (!this.netEnter(chapter, attack, onRefused)) onRefused();
  }

  sweep(chapter: number, viewAd = false): void {
    this.netSweep(chapter, viewAd, ({ rewardResults }) => DailySingleModule.ins.onSwept(rewardResults));
  }
}
