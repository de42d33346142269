import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { BattleParam } from './BattleParam';

/** The requirement for skipping: a number of battles, or a condition. */
export type SkipLock = { done(): number; needed(): number } | { conditionId(): string | number };

/** The player's choice whether to skip the battles of a mode. The server keeps it for all devices. */
export class SkipChoice {
  /** `key`: the client value on the server that stores the choice. Without a lock everybody can skip. */
  constructor(
    private readonly key: string,
    private readonly lock?: SkipLock,
  ) {}

  /** True if the choice is set and unlocked. A choice that gets locked again is kept but has no effect. */
  get isOn(): boolean {
    return !!ClientDataModule.ins.getValue(this.key) && this.isUnlocked;
  }

  get isUnlocked(): boolean {
    const { lock } = this;
    if (!lock) return true;
    return 'done' in lock ? lock.done() >= lock.needed() : ConditionMgr.checkCondition(lock.conditionId());
  }

  /** Changes the choice, or tells what is missing to unlock it. */
  toggle(): void {
    if (this.isUnlocked) ClientDataModule.ins.setValue(this.key, !this.isOn);
    else this.tellMissing();
  }

  /** Apply this to the result of `BattleRoomMgr.enter`, but not for a revenge or a replay. */
  applyTo(param: BattleParam | null): void {
    if (param && this.isOn) param.ignore = true;
  }

  private tellMissing(): void {
    const { lock } = this;
    if (lock && 'done' in lock) App.tips.toast(`挑战${lock.needed() - lock.done()}次后解锁`);
    else ConditionMgr.checkCondition(lock?.conditionId(), true);
  }
}
