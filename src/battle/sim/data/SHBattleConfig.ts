/** Constants of all simulated battles. Distances are in scene units, and times in ms of battle time. */
export const SHBattleConfig = {
  DEFAULT_NORMAL_SKILL_ID: 'DAO_NORMAL',
  DEFAULT_NORMAL_GUN_SKILL_ID: 'GUN_NORMAL',
  DEFAULT_NORMAL_JIAN_SKILL_ID: 'JIAN_NORMAL',
  DEFAULT_NORMAL_KONG_SKILL_ID: 'KONG_NORMAL',
  /** The skill of wave monsters without a skill in their row. */
  MONSTER_NORMAL_SKILL_ID: 'HANG_NORMAL',
  /** Steps in x and y of attacking units, per slow step of the clock. */
  PLAYER_MOVE_SPEED: [12, 9],
  MONSTER_MOVE_SPEED: [6, 5],
  /** The distance from the hero at which later waves appear. The first one appears at the lower value. */
  WAVE_MONSTER_X_SPACING: [750, 1500],
  /** Width and height of the area in which the monsters of a wave are placed. */
  CREATE_MONSTER_BOUNDS: [395, 160],
  /** The minimum range of all skills. */
  MIN_DISTANCE: 200,
  /** Height of the ground line. */
  Y: -300,
  /** How long a dodge takes until the landing. */
  POST_DODGE_REPOSITION_DELAY: 600,
  /** Speed factor of the steps with which a skill moves its caster. */
  cameraStartSpeed: 1,
  /** How long a companion's entrance takes. */
  XIAKE_ENTER_TIME: 500,
  /** How long a hit unit can't act. */
  BEING_HIT_TIME: 666,
  /** Subtracted from the hit delay of a ranged skill if its target isn't at the usual distance. */
  VARY_TIME: 100,
  /** The maximum MP of units without MP in their data. */
  DEFAULT_MP_MAX: 1000,
  KnockBack_Distance: 85,
} as const;
