import { SingletonM } from '#framework/decorators';
import type { ScoreRow, Unlocked } from '../PetDungeonCultivateMgr';
import { PetDungeonAttrStageUpWin } from './PetDungeonAttrStageUpWin';
import { PetDungeonGetBuffWin } from './PetDungeonGetBuffWin';

export type NewStage = NonNullable<Unlocked['upStageData']>;

/** Shows what upgrades have unlocked, one window after the other. */
@SingletonM
export class UnlockedShow {
  declare static readonly ins: UnlockedShow;

  private readonly waiting: (ScoreRow | NewStage)[] = [];
  private isOn = false;

  add({ buffLos, upStageData }: Unlocked): void {
    this.waiting.push(...buffLos, ...(upStageData ? [upStageData] : []));
    if (!this.isOn) this.next();
  }

  /** Called by each window when it has gone. */
  next(): void {
    const unlocked = this.waiting.shift();
    this.isOn = !!unlocked;
    if (!unlocked) return;
    if ('curStageLo' in unlocked) PetDungeonAttrStageUpWin.openUI(unlocked);
    else PetDungeonGetBuffWin.openUI(unlocked.buffId);
  }
}
