import { formula } from '../core/FormulaMap';

// The fight power of a set of attributes. An attribute that nobody grants is missing from the inputs.

const POINTS = { ATTACK: 6, HP: 0.3, DEFEND: 6, SPEED: 8 } as const;
const RATES = [
  'CRITICAL',
  'CRIT_DAMAGE',
  'HIT',
  'DODGE',
  'BLOCK_RATE',
  'DAMAGE_BOOST',
  'DAMAGE_REDUCE',
  'EXTRA_CHANCE',
  'LIFE_HIT',
] as const;

type Inputs = Readonly<Record<string, number | undefined>>;

for (const [attribute, points] of Object.entries(POINTS)) {
  formula(`SCORE:${attribute}`, [attribute], (v: Inputs) => (v[attribute] ?? 0) * points);
}

formula('BATTLE:BASE_SCORE', Object.keys(POINTS), (v: Inputs) => v['ATTACK'] ?? 0);

// The scores stand under the keys that `AttrFightFormulaConfigLO` gives them.
formula(
  'BATTLE:CALC_SCORE',
  [...Object.keys(POINTS).map((attribute) => `${attribute}_SCORE`), ...RATES, 'LEVEL_RATIO'],
  (v: Inputs) => {
    let score = 0;
    for (const attribute in POINTS) score += v[`${attribute}_SCORE`] ?? 0;
    let rates = 1;
    for (const rate of RATES) rates += 0.5 * (v[rate] ?? 0);
    return score * rates * (v['LEVEL_RATIO'] ?? 1);
  },
);
