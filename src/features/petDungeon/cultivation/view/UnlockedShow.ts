import { SingletonM } from '#framework/decorators';
import type { ScoreRow, Unlocked } from '../Cultivation';
import { PetDungeonAttrStageUpWin } from './PetDungeonAttrStageUpWin';
import { PetDungeonGetBuffWin } from './PetDungeonGetBuffWin';

export type NewStage = NonNullable<Unlocked['stage']>;

/** Shows what upgrades have unlocked, one window after the other. */
@SingletonM
export class UnlockedShow {
  declare static readonly ins: UnlockedShow;

  private readonly waiting: (ScoreRow | NewStage)[] = [];
  private isOn = false;

  add({ buffs, stage }: Unlocked): void {
    this.waiting.push(...buffs, ...(stage ? [stage] : []));
    if (!this.isOn) this.next();
  }

  /** By each window when it has gone. */
  next(): void {
    const unlocked = this.waiting.shift();
    this.isOn = !!unlocked;
    if (!unlocked) return;
    if ('now' in unlocked) PetDungeonAttrStageUpWin.openUI(unlocked);
    else PetDungeonGetBuffWin.openUI(unlocked.buffId);
  }
}
