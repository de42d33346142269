import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import type { TableRow } from '#tables/core/TableRow';
import type { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';
import type { HangMonsterLevelConfigLO } from '#tables/hang/HangMonsterLevelConfigLO';
import type { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { simLog } from '../core/simLog';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import type { SHUnitInitData } from '../unit/SHUnitInitData';
import { SHMonsterFighterBuilder } from './SHMonsterFighterBuilder';
import { countOf } from './waves';

type Fields<Row, Names extends keyof Row> = Pick<Row, Names>;
type MonsterRow = Fields<TableRow<typeof HangMonsterConfigLO>, 'modeId' | 'skillIds' | 'dynamics' | 'isBoss'>;
type GroupRow = Fields<TableRow<typeof HangMonsterShowOutLO>, 'group' | 'stepList' | 'genList'>;
type Values = NonNullable<TableRow<typeof HangMonsterLevelConfigLO>['fixed']>;

/** The source of a mode's monsters. */
export interface MonsterSource {
  /** Name of the mode, for the log. */
  name: string;
  monsters: { get(id: number): MonsterRow | undefined };
  /** The values that are multiplied by the monsters' factors. */
  fixed: Values;
}

/** The monsters of one group, sorted by kind, without those that the tables lack. */
export function monstersOf(group: GroupRow, { name, monsters, fixed }: MonsterSource): SHUnitInitData[] {
  return (group.group ?? []).flatMap((id, index) => {
    const monster = monsters.get(id);
    if (!monster) simLog.error(`${name}怪物表找不到ID：`, id);
    else if (!RoleSkinLO.has(monster.modeId)) simLog.error(`${name}模型找不到ID：`, monster.modeId);
    else {
      const delay = group.genList?.[index] ?? 0;
      return Array.from({ length: countOf(group.stepList?.[index]) }, () => buildOf(monster, fixed, delay));
    }
    return [];
  });
}

function buildOf(monster: MonsterRow, fixed: Values, delay: number): SHUnitInitData {
  const values: Record<string, number> = {};
  monster.dynamics?.forEach((name, factor) => {
    const value = fixed.get(name);
    if (value) values[name] = factor * value;
  });
  values.HP ||= 100;
  values.HP_MAX ||= values.HP;
  const skillIds = monster.skillIds ?? [SHBattleConfig.MONSTER_NORMAL_SKILL_ID];
  return {
    baseId: null,
    modelId: monster.modeId,
    weapon: null,
    skillIds,
    firstSkillIds: skillIds,
    values,
    fightScore: SHMonsterFighterBuilder.ins.calFight(1, { ...values }),
    delay,
    type: monster.isBoss ? BattleUnitType.MONSTER_BOSS : BattleUnitType.MONSTER,
    angerSkillId: '',
    battleMaInfos: [],
    dartsInfos: [],
  };
}
