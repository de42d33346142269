import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import type { UnitDataReport, UnitReport } from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { PartnerFollowComp } from '../actors/PartnerFollowComp';
import { UnitMgrBase } from '../actors/UnitMgrBase';
import { BattleEvent } from '../base/BattleEvent';
import { CHActor } from './CHActor';
import { MainRoleLevelUpEffect } from './MainRoleLevelUpEffect';
import { WingFollowComp } from './WingFollowComp';

/** The hero, the companion and the monsters of the idle battle. */
export class CHUnitMgr extends UnitMgrBase<CHActor> {
  /** The appearance of a unit. The player has that of the chosen role. */
  static skinOf({ type, baseId, modelId }: UnitDataReport) {
    const role = type === BattleUnitType.PLAYER ? PlayerRoleConfigLO.get(baseId ?? 0)?.roleLo : undefined;
    return role ?? RoleSkinLO.get(modelId) ?? RoleSkinLO.getDefault();
  }

  createUnit(unit: UnitReport | null | undefined): CHActor | undefined {
    if (!unit) return undefined;
    const { type, attr, initPoint } = unit.data;
    const actor = this.addUnitActor(CHActor, type, unit.id);
    const { data } = actor;
    data.isAttacker = unit.isAttack;
    data.attr = { ...attr, HP_MAX: attr.HP_MAX || (attr.HP ?? 0) };
    data.initPoint.setTo(...initPoint);
    actor.pos(...initPoint).addUnitComponents();
    this.dress(actor, unit.data);
    actor.spine?.playStand();
    this.room.heroUnitLayer.addChild(actor);
    this.room.sortUnit();
    if (!unit.isAttack) actor.once(BattleEvent.DIE, this, this.removeActor);
    else if (type === BattleUnitType.PARTNER) actor.addActorComponent(PartnerFollowComp).setFollow(this.attackPlayer);
    else if (type === BattleUnitType.PLAYER) {
      this.attackPlayer = actor;
      actor.addActorComponent(MainRoleLevelUpEffect);
      actor.addActorComponent(WingFollowComp);
    }
    return actor;
  }

  /** Called when the player has changed role, martial arts or companion. */
  updateUnit(unit: UnitReport): void {
    const actor = this.getActorById(unit.id);
    if (actor) this.dress(actor, unit.data);
    else if (unit.data.type === BattleUnitType.PARTNER) this.createUnit(unit);
  }

  getAttackers(): CHActor[] {
    return this.filter((actor) => actor.isAttacker);
  }

  getEnemys(): CHActor[] {
    return this.filter((actor) => !actor.isAttacker);
  }

  private dress({ data, spine }: CHActor, report: UnitDataReport): void {
    const { type, baseId, modelId, battleMAInfoVos } = report;
    const skin = CHUnitMgr.skinOf(report);
    data.baseId = baseId;
    data.modelId = skin?.id ?? modelId;
    data.modelUrl = skin?.URL ?? '';
    data.unitConfig = SkillEditorConfig.ins.getUnitConfig(modelId);
    if (type === BattleUnitType.PLAYER) data.setArts(BattleUnitHelper.getSkillMap(battleMAInfoVos));
    spine?.load(data.modelUrl);
  }
}
