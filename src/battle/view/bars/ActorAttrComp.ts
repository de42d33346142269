import type { AttrChange } from '../../sim/data/BattleRecords';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BattleEvent } from '../base/BattleEvent';
import { BuiltInEffect } from '../base/BuiltInEffect';
import { UnitPopComp } from '../pops/UnitPopComp';
import { BloodComp } from './BloodComp';

/** Keeps the attributes of a unit up to date by the records, and shows changes by its bar, numbers and effects. */
export class ActorAttrComp extends ActorComponent<BattleActorBase> {
  declare bloodComp: BloodComp;
  declare popComp: UnitPopComp;
  private hasShield = false;
  /** The damage beyond the last HP. A unit that is healed by less in the moment of its death still has none. */
  private overkill = 0;
  /** The HP that the unit had before a deadly hit of the same moment. */
  private lostLife = 0;
  /** True if the unit is already revived but the record of the deadly hit is still to come. */
  private isBlowUntold = false;

  protected override onAdd(actor: BattleActorBase): void {
    this.bloodComp = actor.addActorComponent(BloodComp);
    this.popComp = actor.addActorComponent(UnitPopComp);
  }

  override refresh(): void {
    this.hasShield = false;
    this.forgetBlow();
    this.bloodComp.refresh();
  }

  get attr(): Record<string, number> {
    return this.actor.data.attr;
  }
  get hp(): number {
    return this.actor.data.currentHP;
  }
  get mp(): number {
    return this.actor.data.currentMP;
  }
  get anger(): number {
    return this.actor.data.anger;
  }

  /** `hitState` holds `DamageState` bits. The change under `skippedKey` is left to the caller. */
  updateAttrs(
    changes: AttrChange | null | undefined,
    hitState = 0,
    casterId: string | null = null,
    showShieldNumbers = false,
    skippedKey: string | null = null,
  ): void {
    for (const name in changes) {
      const change = changes[name] ?? 0;
      if (name === skippedKey) continue;
      if (name === 'HP') this.changeHP(change, hitState, casterId);
      else if (name === 'MP') this.changeMP(change);
      else if (name === 'ANGER') this.changeAnger(change);
      else if (name === 'SHIELD') this.changeShield(change, hitState, showShieldNumbers);
      else this.changeOther(name, change);
    }
  }

  /** Hits by a hidden caster show no number. */
  changeHP(change: number, hitState = 0, casterId: string | null = null, showPop = true): void {
    if (!change) return;
    const { actor, room } = this;
    if (showPop && (room.unitMgr.getActorById(casterId)?.visible ?? true))
      this.popComp.changeHp(change, hitState, casterId);
    // Smaller changes are hits after the revival.
    if (this.isBlowUntold && -change >= this.lostLife) this.isBlowUntold = false;
    else this.takeHP(change);
    if (change > 0) room.effectMgr.playEffectById(actor, BuiltInEffect.ZHILIAO);
    this.bloodComp.setHP();
    room.event(BattleEvent.HP_CHANGE, actor.unitId, change, casterId);
  }

  changeShield(change: number, hitState = 0, showNumbers = false): void {
    if (!change) return;
    const { actor } = this;
    const { effectMgr } = this.room;
    if (showNumbers) this.popComp.changeShield(change, hitState);
    else if (change > 0) this.popComp.playPopState('HuDun');
    const before = actor.data.shield;
    const isShielded = before + change > 0;
    if (isShielded && !this.hasShield) effectMgr.playEffectById(actor, BuiltInEffect.HuDun);
    if (!isShielded) effectMgr.removeEffectByEffectId(actor, BuiltInEffect.HuDun);
    if (!isShielded && before > 0) {
      effectMgr.playEffectById(actor, BuiltInEffect.HuDun_Destroy);
      if (showNumbers) effectMgr.playEffectById(actor, BuiltInEffect.Zi_Po);
    }
    this.hasShield = isShielded;
    this.setShield(Math.max(0, before + change));
  }

  changeMP(change: number): void {
    const value = Math.max(0, this.mp + change);
    this.setMP(Math.min(value, this.attr.MP_MAX ?? value));
  }

  changeAnger(change: number): void {
    this.setAnger(this.anger + change);
  }

  /** Shows nothing for dead units or after the end of the battle. */
  setHP(value: number): void {
    const before = this.hp;
    this.keepHP(value);
    if (this.actor.isDie || this.room.isEnd) return;
    this.bloodComp.setHP();
    this.popComp.changeHp(this.hp - before);
    this.room.event(BattleEvent.HP_CHANGE, this.actor.unitId);
  }

  /**
   * A unit that is revived at once gets this call before the record of the deadly hit, which must not be subtracted
   * again. Damage by fire on the fallen unit may already have been reported.
   */
  revive(hp: number): void {
    this.noteBlow(this.hp || this.lostLife);
    this.isBlowUntold = this.lostLife > 0;
    this.keepHP(0);
    this.setHP(hp);
  }

  setMP(value: number | null | undefined): void {
    if (typeof value !== 'number') return;
    this.attr.MP = value;
    this.room.event(BattleEvent.MP_CHANGE, this.actor.unitId);
  }

  setAnger(value: number | null | undefined): void {
    if (typeof value !== 'number') return;
    this.attr.ANGER = value;
    this.room.event(BattleEvent.ANGER_CHANGE, this.actor.unitId);
  }

  setShield(value: number): void {
    this.attr.SHIELD = value;
    this.bloodComp.setShield();
  }

  private changeOther(name: string, change: number): void {
    this.attr[name] = (this.attr[name] ?? 0) + change;
  }

  private takeHP(change: number): void {
    const before = this.hp;
    this.keepHP(before - this.overkill + change);
    if (before === 0 || this.hp > 0) return;
    this.noteBlow(before);
    this.isBlowUntold = false;
  }

  private noteBlow(lostLife: number): void {
    this.lostLife = lostLife;
    this.timer.callLater(this, this.forgetBlow);
  }

  private forgetBlow(): void {
    this.lostLife = this.overkill = 0;
    this.isBlowUntold = false;
  }

  private keepHP(value: number): void {
    this.overkill = Math.max(0, -value);
    if (this.overkill > 0) this.timer.callLater(this, this.forgetBlow);
    this.attr.HP = Math.max(0, Math.min(value, this.attr.HP_MAX ?? value));
  }
}
