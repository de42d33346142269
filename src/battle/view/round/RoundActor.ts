import { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { SkillRow } from '../../sim/data/rows';
import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import { UnitState } from '../../sim/data/UnitState';
import { SHSkillType } from '../../sim/skill/SHSkillType';
import { BattleActorBase } from '../actors/BattleActorBase';
import { BattleEvent } from '../base/BattleEvent';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { RoundSkillView } from '../skills/RoundSkillView';
import { RoundPlayerInfo } from './RoundPlayerInfo';

/** A unit in all rooms except that of the idle battle. */
export class RoundActor extends BattleActorBase<RoundSkillView> {
  declare room: BaseBattleScene;
  /** Created again for each unit that the actor shows. */
  declare attached: RoundPlayerInfo;
  /** The inner method that the unit last used for its defence. */
  deSkill: SkillRow | null = null;
  /** The skill that has begun but isn't released yet. `curSkill` is empty during this time. */
  private windingUp: RoundSkillView | null = null;

  protected override onInit(): void {
    this.attached = new RoundPlayerInfo(this.room.unitMgr);
    this.deSkill = this.windingUp = null;
  }

  /** The view of a skill or a light-foot passive of this unit. */
  getSkill(skillId: string | number): RoundSkillView {
    return this.room.skillMgr.getSkill(this, `${skillId}`);
  }

  /** Only returns a view that already exists. */
  getSkillBySkilId(skillId: string | number): RoundSkillView | undefined {
    return this.skillMap.get(`${skillId}`);
  }

  addSkill(skillId: string, view: RoundSkillView): void {
    this.skillMap.set(skillId, view);
  }

  /** Sends an event for the HUD unless `isAnnounced` is false, and a second one for martial arts of players. */
  playSkillStart(view: RoundSkillView, isAnnounced = true): void {
    this.curSkill = view;
    this.windingUp = isAnnounced ? view : null;
    if (!isAnnounced) return;
    this.room.event(BattleEvent.SKILL_BEGIN, view.skillId, this.isAttacker, this.unitId);
    const isNormal = view.skillId === SHBattleConfig.DEFAULT_NORMAL_SKILL_ID;
    const art = !isNormal && this.type === BattleUnitType.PLAYER && this.data.getMaVo(view.skillId);
    if (art) this.room.event(BattleEvent.SKILL_RELEASE, art, this.isAttacker, this.unitId);
  }

  /** True if hits can't interrupt its present martial art, from its start to its end. */
  get isUnbreakable(): boolean {
    return !!(this.curSkill ?? this.windingUp)?.getSkillLO()?.notBeBreak;
  }

  emptySkill(): void {
    this.playSkillEnd(false);
  }

  /** Stands up again after a death. */
  rise(): void {
    this.states?.removeState(UnitState.DEATH);
    this.mover?.clear();
    this.scaleXY(1, 1).alpha = 1;
    this.visible = true;
    this.spine?.resume();
    this.spine?.playStand();
  }

  setDefendSkill(row: SkillRow | undefined): void {
    if (row?.skillType === SHSkillType.DEFEND) this.deSkill = row;
  }
}
