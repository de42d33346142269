import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { DarkSingleMonsterConfigLO, type DarkSingleMonsterRow } from '#tables/darkSingle/DarkSingleMonsterConfigLO';
import { DarkSingleMonsterLevelConfigLO } from '#tables/darkSingle/DarkSingleMonsterLevelConfigLO';
import type { DarkSingleShowOutRow } from '#tables/darkSingle/DarkSingleShowOutLO';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';
import { simLog } from '../core/simLog';
import { BattleType } from '../data/BattleType';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHMonsterFighterBuilder } from '../scene/SHMonsterFighterBuilder';
import { countOf } from '../scene/waves';
import type { SHUnitInitData } from '../unit/SHUnitInitData';

export interface MonsterStrength {
  /** Row of `DarkSingleMonsterLevelConfigLO`. */
  monsterLv: number;
  /** A change in percent. */
  difficultyChange: number;
}

/** The monsters of one wave, without those that the tables lack. */
export function getMosterDatas(showOut: DarkSingleShowOutRow, strength: MonsterStrength): SHUnitInitData[] {
  return (showOut.group ?? []).flatMap((id, index) => {
    const monster = DarkSingleMonsterConfigLO.get(id);
    if (!monster || !RoleSkinLO.has(monster.modeId)) {
      simLog.warn(monster ? '挂机模型找不到ID：' : '挂机怪物表找不到ID：', monster?.modeId ?? id);
      return [];
    }
    const values = valuesOf(monster, showOut.rateList?.[index] ?? 1, strength);
    const fightScore = SHMonsterFighterBuilder.ins.calFight(strength.monsterLv, { ...values });
    return Array.from({ length: countOf(showOut.stepList?.[index]) }, () => ({
      baseId: null,
      modelId: monster.modeId,
      weapon: null,
      skillIds: [SHBattleConfig.MONSTER_NORMAL_SKILL_ID, ...(monster.skillIds ?? [])],
      firstSkillIds: [SHBattleConfig.MONSTER_NORMAL_SKILL_ID],
      values: { ...values },
      fightScore,
      delay: showOut.genList?.[index] ?? 0,
      type: monster.isBoss ? BattleUnitType.MONSTER_BOSS : BattleUnitType.MONSTER,
      angerSkillId: '',
      battleMaInfos: [],
      dartsInfos: [],
    }));
  });
}

function valuesOf(monster: DarkSingleMonsterRow, rate: number, strength: MonsterStrength): Record<string, number> {
  const level = DarkSingleMonsterLevelConfigLO.get(strength.monsterLv);
  const values: Record<string, number> = {};
  monster.dynamics?.forEach((name, value) => {
    values[name] = value * rate * (level?.raido ?? 1);
  });
  values.HP_MAX = values.HP ?? 0;
  for (const name of DifficultyRatingConfigLO.get(BattleType.DARK_SINGLE.name)?.increaseAttrs ?? []) {
    if (values[name]) values[name] *= 1 + strength.difficultyChange / 100;
  }
  (monster.fixed ?? level?.fixed)?.forEach((name, value) => {
    values[name] = (values[name] ?? 0) + value;
  });
  values.HP_MAX ||= values.HP ?? 0;
  return values;
}
