import type { BattleUnitUploadVo } from '../data/BattleRecords';
import type { SHUnit } from '../unit/SHUnit';

const DEFAULT_ACTION_MS = 3000;

/** The result of one unit for the server's check. */
export function unitUploadVo(unit: SHUnit): BattleUnitUploadVo {
  const { attrs } = unit;
  return {
    _cls_: 'battle.model.upload.BattleUnitUploadVo',
    id: unit.id,
    curHp: Math.floor(attrs.hp),
    damage: Math.floor(unit.damage),
    endureDamage: Math.floor(unit.endureDamgeVal),
    recover: Math.floor(unit.healVal),
    unitType: unit.data.type,
    point: { _cls_: 'battle.model.upload.BattlePoint', x: Math.floor(unit.x), y: Math.floor(unit.y) },
    dodgeBodyTimes: unit.dodgeBodyTimes,
    breakSkillTimes: unit.breakSkillTimes,
    curMp: Math.floor(attrs.mp),
    curAnger: Math.floor(attrs.anger),
    normalDamage: Math.floor(unit.normalDamage),
    normalTimes: unit.normalTimes,
    normalActionMills: unit.skills.getNormalSkill()?.skillCfg.afterTime ?? DEFAULT_ACTION_MS,
  };
}
