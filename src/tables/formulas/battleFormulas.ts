import { clamp } from '#framework/core/numbers';
import { formula } from '../core/FormulaMap';

// Inputs that begin with D_ belong to the unit that is hit, EFFECT$ marks the result of another formula.
// Rates are fractions: 0.25 adds a quarter.

formula(
  'BATTLE:BASE_DAMAGE',
  [
    'ATTACK',
    'D_DEFEND',
    'DEF_PEN',
    'SKILL_EFFECT',
    'SKILL_EFFECT_2',
    'EFFECT$DAMAGE_BOOST',
    'EFFECT$STIFLE',
    'EFFECT$CRIT_DAMAGE',
    'EFFECT$CLIQUE',
    'D_RESISTANCE',
    'SPEED',
  ],
  (v) => {
    const defence = v.D_DEFEND * (1 - clamp(v.DEF_PEN, 0, 0.8));
    // A tenth gets through any armour.
    const blow = Math.max(v.ATTACK - defence, v.ATTACK * 0.1);
    const share = clamp(1 - v.D_RESISTANCE, 0.2, 1);
    const boosts = v.EFFECT$DAMAGE_BOOST * (1 + v.EFFECT$CRIT_DAMAGE) * Math.max(0.2, 1 + v.EFFECT$CLIQUE);
    return (blow * v.SKILL_EFFECT + v.SKILL_EFFECT_2) * boosts * v.EFFECT$STIFLE * share * (1 + v.SPEED / 10_000);
  },
);

formula(
  'EFFECT:DAMAGE_BOOST',
  [
    'DAMAGE_BOOST',
    'SPELL_DAMAGE',
    'PHYS_DAMAGE',
    'ARENA_BOOST',
    'PVE_BOOST',
    'D_DAMAGE_REDUCE',
    'D_PHYS_RESIST',
    'D_MAGIC_RESIST',
    'PVE_REDUCE',
    'ARENA_REDUCE',
  ],
  (v) => {
    const more = v.DAMAGE_BOOST + v.SPELL_DAMAGE + v.PHYS_DAMAGE + v.ARENA_BOOST + v.PVE_BOOST;
    const less = v.D_DAMAGE_REDUCE + v.D_PHYS_RESIST + v.D_MAGIC_RESIST + v.PVE_REDUCE + v.ARENA_REDUCE;
    return Math.max(0.2, 1 + more - less);
  },
);

formula('EFFECT:CLIQUE', ['BASE_DAMAGE', 'CLIQUE', 'D_UN_CLIQUE'], (v) => v.CLIQUE - v.D_UN_CLIQUE);

// Asked with a damage it gives the raised damage, asked with 0 the bonus alone.
formula('EFFECT:CRIT_DAMAGE', ['BASE_DAMAGE', 'CRIT_DAMAGE', 'D_CRITDMG_RESIST'], (v) => {
  const bonus = Math.max(0.2, 0.5 + v.CRIT_DAMAGE - v.D_CRITDMG_RESIST);
  return v.BASE_DAMAGE === 0 ? bonus : v.BASE_DAMAGE * (1 + bonus);
});

// The stronger side hits harder, at most by a quarter.
formula('EFFECT:STIFLE', ['A_FIGHT', 'D_FIGHT'], ({ A_FIGHT, D_FIGHT }) => {
  const sum = A_FIGHT + D_FIGHT;
  return sum > 0 ? 1 + (0.25 * (A_FIGHT - D_FIGHT)) / sum : 1;
});

formula('BATTLE:BLOCK_DAMAGE', ['BASE_DAMAGE', 'D_BLOCK_VALUE', 'ACC_VALUE'], (v) => {
  return v.BASE_DAMAGE * clamp(0.7 - v.D_BLOCK_VALUE + v.ACC_VALUE, 0.2, 1);
});

formula('BATTLE:BASE_HEAL', ['ATTACK', 'SKILL_EFFECT', 'SKILL_EFFECT_2', 'D_HEAL_BONUS'], (v) => {
  return (v.ATTACK * v.SKILL_EFFECT + v.SKILL_EFFECT_2) * Math.max(0, 1 + v.D_HEAL_BONUS);
});

formula('BATTLE:THORNS_DAMAGE', ['BASE_DAMAGE', 'D_THORNS_RESIST', 'THORNS_DAMAGE'], (v) => {
  return v.BASE_DAMAGE * Math.max(0, 0.3 + v.THORNS_DAMAGE - v.D_THORNS_RESIST);
});

formula('BATTLE:EXTRA_DAMAGE', ['BASE_DAMAGE', 'EXTRA_DAMAGE', 'D_EXTRA_RESIST'], (v) => {
  return v.BASE_DAMAGE * Math.max(0, 0.3 + v.EXTRA_DAMAGE - v.D_EXTRA_RESIST);
});

formula('BATTLE:DOT_DAMAGE', ['ATTACK', 'DOT_COEF', 'DOT', 'UN_DOT'], (v) => {
  return v.ATTACK * v.DOT_COEF * Math.max(0, 1 + v.DOT - v.UN_DOT);
});

// Some callers ask with the damage, some with the loss of HP that it is to the target, so the sign doesn't count.
formula('BATTLE:HIT_RECOVER', ['ATTACK', 'LIFE_HIT', 'HEAL_BONUS', 'D_KNOCKBACK_RESIST'], (v) => {
  return Math.abs(v.ATTACK) * Math.max(0, v.LIFE_HIT - v.D_KNOCKBACK_RESIST) * Math.max(0, 1 + v.HEAL_BONUS);
});

formula('BATTLE:SKILL_COOLDOWN', ['BASE_COOLDOWN', 'CD_REDUCE'], (v) => {
  return v.BASE_COOLDOWN * clamp(1 - v.CD_REDUCE, 0.4, 2);
});

formula('BATTLE:ENERGY_REGEN', ['BASE_REGEN', 'ENERGY_REGEN'], (v) => {
  return v.BASE_REGEN * Math.max(0, 1 + v.ENERGY_REGEN);
});

formula('WHETHER:HIT_CHANCE', ['HIT_RATE', 'D_DODGE'], (v) => clamp(1 + v.HIT_RATE - v.D_DODGE, 0.1, 1));

formula('WHETHER:CRIT_CHANCE', ['CRITICAL', 'D_UN_CRITICA', 'EFFECT$STIFLE'], (v) => {
  return clamp((v.CRITICAL - v.D_UN_CRITICA) * v.EFFECT$STIFLE, 0, 1);
});

formula('WHETHER:BLOCK_CHANCE', ['D_BLOCK_RATE', 'ACCURACY'], (v) => clamp(v.D_BLOCK_RATE - v.ACCURACY, 0, 0.8));

formula('WHETHER:EXTRA_CHANCE', ['EXTRA_CHANCE'], (v) => clamp(v.EXTRA_CHANCE, 0, 1));

formula('WHETHER:SKILL_EFFECT_HIT', ['SKILL_EFFECT_HIT', 'A_EFFECT_HIT', 'D_UN_EFFECT_HIT', 'EFFECT$STIFLE'], (v) =>
  clamp(v.SKILL_EFFECT_HIT * Math.max(0, 1 + v.A_EFFECT_HIT - v.D_UN_EFFECT_HIT) * v.EFFECT$STIFLE, 0, 1),
);

formula('BATTLE:MP_LINEAR', ['COST_MP', 'STANDARD_MP'], (v) => (v.STANDARD_MP > 0 ? v.COST_MP / v.STANDARD_MP : 1));

// MP beyond the usual cost counts less and less.
formula('BATTLE:MP_UN_LINEAR', ['COST_MP', 'STANDARD_MP'], (v) => {
  return v.STANDARD_MP > 0 ? Math.sqrt(v.COST_MP / v.STANDARD_MP) : 1;
});

formula(
  'BATTLE:ELEMENT_DAMAGE',
  ['ATTACK', 'A', 'B', 'C', 'ELEMENT_VAL', 'A_ELEMENT_RESIST', 'D_ELEMENT_RESIST', 'A_EL_BOOST', 'D_UN_EL_BOOST'],
  (v) => {
    // A part of the attack turns into the element, the larger the more gemstones. Hidden weapons have only that part.
    const value = v.ELEMENT_VAL + v.ATTACK * v.A;
    const resistance = Math.max(0, v.D_ELEMENT_RESIST - v.A_ELEMENT_RESIST);
    // Ordinary hits come with 0, hidden weapons and passives with a share on top.
    return value * v.B * (1 + v.C) * Math.max(0.1, 1 + v.A_EL_BOOST - v.D_UN_EL_BOOST - resistance);
  },
);

// The element that gemstones of a style bring to their art. What they don't give is missing from the inputs.
formula('ELEMENT:HUO', ['ATTACK', 'CRIT_DAMAGE'], ({ ATTACK = 0, CRIT_DAMAGE = 0 }) => ATTACK + 10000 * CRIT_DAMAGE);
formula('ELEMENT:XUAN', ['HP', 'DEFEND'], ({ HP = 0, DEFEND = 0 }) => 0.1 * HP + 2 * DEFEND);
formula('ELEMENT:BING', ['SPEED', 'DODGE'], ({ SPEED = 0, DODGE = 0 }) => 10 * SPEED + 20000 * DODGE);

formula(
  'PASSIVE:EXTRA_DAMAGE',
  ['ATTACK', 'D_DEFEND', 'HP', 'HP_MAX', 'HP_PER', 'MP', 'MP_MAX', 'ANGER', 'COEF', 'DAMAGE'],
  // A loss of HP, like the damage it comes on top of.
  (v) => -Math.max(0, v.ATTACK - v.D_DEFEND * 0.5) * v.COEF,
);
