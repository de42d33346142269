/** What stands for an attribute: the emblem, and its pigment. */
const SIGNS = {
  hp: 'hearts_red',
  attack: 'crossed-swords_steel',
  defend: 'shield_amber',
  speed: 'running-ninja_ice',
  hit: 'bullseye_gold',
  effect_hit: 'bullseye_violet',
  dodge: 'dodge_ice',
  block_rate: 'checked-shield_blue',
  critical: 'striking-splinter_gold',
  crit_damage: 'quick-slash_red',
  def_pen: 'broken-shield_steel',
  damage_boost: 'sword-brandish_amber',
  damage_reduce: 'bordered-shield_jade',
  heal_bonus: 'health-potion_rose',
};

/** On the companions' expedition their names begin with "unit". */
export default Object.fromEntries(
  Object.entries(SIGNS).flatMap(([id, sign]) =>
    ['img_attr', 'unit_img_attr'].map((prefix) => [`${prefix}_${id}`, `ware_${sign}`]),
  ),
);
