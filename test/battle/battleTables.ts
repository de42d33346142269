import { resetSim } from '#battle/sim/core/simReset';
import { FormulaLO } from '#tables/attribute/FormulaLO';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { SHInitEffectConfigLO } from '#tables/battle/SHInitEffectConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import type { Columns, SampleOf } from '#tables/core/Field';
import { type FormulaFunction, FormulaMap, formula } from '#tables/core/FormulaMap';
import { rows, type TableSample, values } from '#tables/core/TableWriter';
import { useTables } from '../useTables';

type Sample<Table extends { columns: Columns }> = SampleOf<Table['columns']> & { id: string };

/** What a test says about the rules of its battle; everything left out has a plain default. */
export interface BattleRules {
  /** By key: a number, or a function of the formula's inputs. What is not named gives 0. */
  formulas?: Record<string, number | FormulaFunction>;
  /** The game's own formulas instead of those of `formulas`. */
  hasRealFormulas?: boolean;
  skills?: Sample<typeof HSkillConfigLO>[];
  effects?: Sample<typeof HSkillEffectConfigLO>[];
  buffs?: Sample<typeof SHBuffConfigLO>[];
  passives?: Sample<typeof SHPassiveConfigLO>[];
  starts?: Sample<typeof SHInitEffectConfigLO>[];
  constants?: SampleOf<typeof BattleConfigValueLO.columns>;
  battles?: Sample<typeof BattleConfigLO>[];
  /** Any further tables. */
  more?: TableSample[];
}

const FORMULA_KEYS = [
  'BATTLE:BASE_DAMAGE',
  'BATTLE:BASE_HEAL',
  'BATTLE:BLOCK_DAMAGE',
  'BATTLE:CALC_SCORE',
  'BATTLE:DOT_DAMAGE',
  'BATTLE:ELEMENT_DAMAGE',
  'BATTLE:ENERGY_REGEN',
  'BATTLE:EXTRA_DAMAGE',
  'BATTLE:HIT_RECOVER',
  'BATTLE:MP_LINEAR',
  'BATTLE:MP_UN_LINEAR',
  'BATTLE:SKILL_COOLDOWN',
  'BATTLE:THORNS_DAMAGE',
  'EFFECT:CLIQUE',
  'EFFECT:CRIT_DAMAGE',
  'EFFECT:DAMAGE_BOOST',
  'EFFECT:STIFLE',
  'PASSIVE:EXTRA_DAMAGE',
  'WHETHER:BLOCK_CHANCE',
  'WHETHER:CRIT_CHANCE',
  'WHETHER:EXTRA_CHANCE',
  'WHETHER:HIT_CHANCE',
  'WHETHER:SKILL_EFFECT_HIT',
];

/** Every hit lands and does the attacker's ATTACK; buffs land by their own chance. */
const PLAIN: NonNullable<BattleRules['formulas']> = {
  'BATTLE:BASE_DAMAGE': (inputs) => inputs['ATTACK'] ?? 0,
  'BATTLE:SKILL_COOLDOWN': (inputs) => inputs['BASE_COOLDOWN'] ?? 0,
  'BATTLE:ENERGY_REGEN': (inputs) => inputs['BASE_REGEN'] ?? 0,
  'BATTLE:MP_LINEAR': 1,
  'BATTLE:MP_UN_LINEAR': 1,
  'WHETHER:HIT_CHANCE': 1,
  'WHETHER:SKILL_EFFECT_HIT': (inputs) => inputs['SKILL_EFFECT_HIT'] ?? 0,
};

const ids = new Map<number | FormulaFunction, string>();

function formulaId(value: number | FormulaFunction): string {
  let id = ids.get(value);
  if (!id) {
    id = `test:${ids.size}`;
    ids.set(value, id);
    if (!FormulaMap.has(id)) formula(id, [], typeof value === 'number' ? () => value : value);
  }
  return id;
}

/** Fills the battle tables: one normal attack "DAO_NORMAL" on every enemy, and what the test adds. */
export function battleTables(rules: BattleRules = {}): void {
  const formulas = { ...PLAIN, ...rules.formulas };
  useTables(
    rows(BattleConfigLO, [{ id: 'TEST', maxTime: 60, closePowerSuppression: true }, ...(rules.battles ?? [])]),
    values(BattleConfigValueLO, {
      ANGER_SKILL_COST: 1000,
      ANGER_CD: 5,
      MP_RESTORE_TIME: 5000,
      HANG_XIAKE_CD: 6,
      IMMORTAL_CD: 3000,
      ELEMENT_COEFFICIENTS: { BING: 1, HUO: 1, XUAN: 1, DU: 1 },
      ...rules.constants,
    }),
    rows(
      FormulaLO,
      FORMULA_KEYS.map((id) => ({ id, content: rules.hasRealFormulas ? id : formulaId(formulas[id] ?? 0) })),
    ),
    rows(HSkillConfigLO, [
      { id: 'DAO_NORMAL', skillType: 'NORMAL', weight: 1, selectChainId: 'ENEMIES', effectChainIds: ['HIT'] },
      ...(rules.skills ?? []),
    ]),
    rows(HSelectChainConfigLO, [{ id: 'ENEMIES', selectIds: ['ALL_ENEMY'] }]),
    rows(HSelectConfigLO, [{ id: 'ALL_ENEMY', type: 'ALL_ENEMY' }]),
    rows(HSkillEffectConfigLO, [{ id: 'HIT', type: 'DAMAGE', content: '1,0' }, ...(rules.effects ?? [])]),
    rows(SHBuffConfigLO, rules.buffs ?? []),
    rows(SHPassiveConfigLO, rules.passives ?? []),
    rows(SHInitEffectConfigLO, rules.starts ?? []),
    ...(rules.more ?? []),
  );
  resetSim();
}
