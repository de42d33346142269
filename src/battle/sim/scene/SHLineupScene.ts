import { ErrorHook } from '#framework/core/ErrorHook';
import { SHInitEffectConfigLO } from '#tables/battle/SHInitEffectConfigLO';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import { BattleConst } from '../data/BattleConst';
import type { BattleFighterVo, BattleUnitVo } from '../data/BattleInitInfo';
import type { FighterUploadVo } from '../data/BattleRecords';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHInitHelper } from '../start/SHInitHelper';
import { SHFighter } from '../unit/SHFighter';
import type { SHUnit } from '../unit/SHUnit';
import { SHSceneBase } from './SHSceneBase';
import { unitUploadVo } from './unitUploadVo';

/** Creates units from the server's fighters with their start effects, and reports their results. */
export abstract class SHLineupScene extends SHSceneBase {
  isMainRole(type: BattleUnitType): boolean {
    return type === BattleUnitType.PLAYER || type === BattleUnitType.BOSS || type === BattleUnitType.MONSTER_BOSS;
  }

  /** The units of one side: the main one first, then its followers. */
  builderFighter(fighterVo: BattleFighterVo | undefined, isAttack: boolean): SHUnit[] {
    const fighter = new SHFighter();
    const built: SHUnit[] = [];
    const vos = (fighterVo?.units ?? []).filter((vo) => vo?.unitModelInfo);
    const mainVo = vos.find((vo) => this.isMainRole(vo.unitModelInfo.unitType));
    if (mainVo) {
      const unit = this.unitMgr.convertUnit(mainVo, isAttack, mainVo.id);
      this.setUnitPos(mainVo, unit, isAttack);
      mainVo.point = { x: unit.x, y: unit.y };
      if (unit.data.type === BattleUnitType.PLAYER) fighter.playerUnit = unit;
      unit.fighter = fighter;
      fighter.init(unit.skills.getSkills());
      for (const { id, passiveIds } of fighterVo?.immortalInfos ?? []) this.addImmortal(unit, id, passiveIds);
      built.push(unit);
    }
    for (const vo of vos) {
      if (this.isMainRole(vo.unitModelInfo.unitType)) continue;
      const unit = this.unitMgr.convertUnit(vo, isAttack, vo.id, fighter);
      this.setUnitPos(vo, unit, isAttack);
      built.push(unit);
    }
    return built;
  }

  setUnitPos(_vo: BattleUnitVo, unit: SHUnit, isAttack: boolean): void {
    unit.pos(((isAttack ? -1 : 1) * BattleConst.midDis) / 2, SHBattleConfig.Y);
  }

  buildBattleUnitUploadVo(units: readonly SHUnit[]): FighterUploadVo {
    const player = units.filter((unit) => unit.data.type === BattleUnitType.PLAYER).pop();
    return {
      unitUploadVos: units.map(unitUploadVo),
      maUploadVos: player?.fighter?.getMAUploadVos() ?? [],
    };
  }

  /** Applies the start effects of the unit's martial arts, of its hidden weapons, and its own. */
  initEffect(unit: SHUnit): void {
    for (const info of unit.data.battleSkillInfo) this.runInitEffects(unit, info.initIds, info.baseId);
    for (const info of unit.data.dartsInfos) this.runInitEffects(unit, info.initIds, null);
    this.runInitEffects(unit, unit.data.initIds, null);
  }

  private addImmortal(unit: SHUnit, id: Id, passiveIds: readonly Id[] | undefined): void {
    for (const passiveId of passiveIds ?? []) {
      const state = unit.passives.addPassive(passiveId);
      if (!state) continue;
      state.immortal = true;
      state.originId = id;
    }
  }

  private runInitEffects(unit: SHUnit, ids: readonly Id[] | undefined, maId: Id | null): void {
    for (const id of ids ?? []) {
      const row = SHInitEffectConfigLO.get(id);
      if (!row) simLog.warn('SH:挂机战斗找不到初始化技能配置：', id);
      try {
        if (row) SHInitHelper.getEffect(row.initType)?.exce(unit, row, maId);
      } catch (error) {
        ErrorHook.report(error, `start effect ${id}`);
      }
    }
  }
}
