import type { SkillEffectTarget, SkillSingRecord } from '../../sim/data/BattleRecords';
import type { SkillEditorEffectCfg, SkillEditorSkillCfg } from '../../sim/data/SkillEditorConfig';
import type { ActorSkillView } from '../actors/BattleActorBase';
import { RoomObject } from '../base/RoomObject';
import { EffectCategory } from '../effects/EffectCategory';
import { bulletFlightMs, SHORTEST_WAIT_MS } from '../skills/skillTiming';
import type { CHActor } from './CHActor';

/** Shows one skill of one unit in the idle battle: `sing` when the cast begins, `play` when it is released. */
export class CHSkillView extends RoomObject implements ActorSkillView {
  /** Set by `init`. */
  declare caster: CHActor;
  declare skillConfig: SkillEditorSkillCfg;
  /** Room time at which the cast began. */
  private beginPlayTime = 0;

  /** Id of its presentation in the skill editor. */
  get skillId(): string {
    return this.skillConfig.skillId;
  }

  protected override onInit(caster: CHActor, skillConfig: SkillEditorSkillCfg): void {
    this.caster = caster;
    this.skillConfig = skillConfig;
  }

  sing({ skillTargets = [] }: SkillSingRecord): void {
    const { caster } = this;
    const { weaponType, action, effect_sing } = this.skillConfig;
    this.beginPlayTime = this.timer.currTimer;
    caster.playSkillStart(this);
    if (weaponType !== null) caster.switchWeapon(weaponType);
    caster.spine?.updateSpeed();
    if (action) caster.spine?.playAction(action);
    this.playEffects(effect_sing, skillTargets, EffectCategory.SING);
  }

  play(entries: readonly SkillEffectTarget[]): void {
    this.caster.playSkillStart(this);
    this.after(this.beginPlayTime + this.skillConfig.singTime - this.timer.currTimer, this.release, entries);
  }

  /** Effects already released still reach their targets. */
  break(): void {
    this.timer.clear(this, this.release);
  }

  private release(entries: readonly SkillEffectTarget[]): void {
    const { effect_release, hitTime, singTime } = this.skillConfig;
    const targetIds = entries.map(({ owner }) => owner);
    this.playEffects(effect_release, targetIds, EffectCategory.RELEASE);
    const delay = hitTime - singTime + this.getTrackSkillHitTime(targetIds[0]) / this.caster.data.speedRate;
    this.after(delay, this.hit, entries);
  }

  private hit(entries: readonly SkillEffectTarget[]): void {
    for (const { owner, curState, mp } of entries) {
      const target = this.room.unitMgr.getActorById(owner);
      if (!target) continue;
      this.playEffects(this.skillConfig.effect_Effect, [owner], EffectCategory.EFFECT);
      target.states?.setState(curState);
      target.attrs?.setMP(mp);
    }
  }

  /** Flight time of the skill's bullet, if it has one. */
  private getTrackSkillHitTime(targetId: string | undefined): number {
    return bulletFlightMs(this.skillConfig, this.caster, this.room.unitMgr.getActorById(targetId)) ?? 0;
  }

  /** Finds the targets again at each step, as the actor of a removed monster may be reused for another one. */
  private playEffects(
    effects: readonly SkillEditorEffectCfg[] | null,
    targetIds: readonly string[],
    category: EffectCategory,
  ): void {
    const { effectMgr, unitMgr, isEnd } = this.room;
    if (isEnd || !effects) return;
    effectMgr.playEffects(this.skillId, effects, this.caster, unitMgr.getActorsByIds(targetIds), category);
  }

  private after(
    ms: number,
    step: (entries: readonly SkillEffectTarget[]) => void,
    entries: readonly SkillEffectTarget[],
  ) {
    this.addTimer(ms > SHORTEST_WAIT_MS ? ms : 0, step, [entries]);
  }
}
