import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { BattleParam } from './BattleParam';

/** What a player has to do before he may skip: so many battles, or whatever a condition asks. */
export type SkipLock = { done(): number; needed(): number } | { conditionId(): string | number };

/** Whether a player wants to see the battles of a mode or only their results. It follows him to every device. */
export class SkipChoice {
  /** `key` is the client value that remembers it. Without a lock everybody may skip. */
  constructor(
    private readonly key: string,
    private readonly lock?: SkipLock,
  ) {}

  /** Chosen and unlocked: a choice outlives its lock, without effect. */
  get isOn(): boolean {
    return !!ClientDataModule.ins.getValue(this.key) && this.isUnlocked;
  }

  get isUnlocked(): boolean {
    const { lock } = this;
    if (!lock) return true;
    return 'done' in lock ? lock.done() >= lock.needed() : ConditionMgr.checkCondition(lock.conditionId());
  }

  /** Turned the other way, or a word on what is missing. */
  toggle(): void {
    if (this.isUnlocked) ClientDataModule.ins.setValue(this.key, !this.isOn);
    else this.tellMissing();
  }

  /** To what `BattleRoomMgr.enter` gives; never for a revenge or a replay. */
  applyTo(param: BattleParam | null): void {
    if (param && this.isOn) param.ignore = true;
  }

  private tellMissing(): void {
    const { lock } = this;
    if (lock && 'done' in lock) App.tips.toast(`挑战${lock.needed() - lock.done()}次后解锁`);
    else ConditionMgr.checkCondition(lock?.conditionId(), true);
  }
}
