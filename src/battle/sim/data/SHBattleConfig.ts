/** The constants of every simulated battle. Distances are scene units, times milliseconds of battle time. */
export const SHBattleConfig = {
  DEFAULT_NORMAL_SKILL_ID: 'DAO_NORMAL',
  DEFAULT_NORMAL_GUN_SKILL_ID: 'GUN_NORMAL',
  DEFAULT_NORMAL_JIAN_SKILL_ID: 'JIAN_NORMAL',
  DEFAULT_NORMAL_KONG_SKILL_ID: 'KONG_NORMAL',
  /** Skill of wave monsters whose row names none. */
  MONSTER_NORMAL_SKILL_ID: 'HANG_NORMAL',
  /** Steps in x and y of attacking units, per step of the slow clock. */
  PLAYER_MOVE_SPEED: [12, 9],
  MONSTER_MOVE_SPEED: [6, 5],
  /** How far ahead of the hero a later wave appears. The first one appears at the lower end. */
  WAVE_MONSTER_X_SPACING: [750, 1500],
  /** Width and height over which the monsters of a wave are spread. */
  CREATE_MONSTER_BOUNDS: [395, 160],
  /** No skill reaches less far. */
  MIN_DISTANCE: 200,
  /** Ground line. */
  Y: -300,
  /** How long a bodily dodge takes to land. */
  POST_DODGE_REPOSITION_DELAY: 600,
  /** Factor of the steps with which a skill moves its caster into place. */
  cameraStartSpeed: 1,
  /** Length of a companion's entrance. */
  XIAKE_ENTER_TIME: 500,
  /** How long a hit keeps a unit from acting. */
  BEING_HIT_TIME: 666,
  /** Taken off the hit delay of a distant skill whose target stands at another distance than usual. */
  VARY_TIME: 100,
  /** For units that come without MP. */
  DEFAULT_MP_MAX: 1000,
  KnockBack_Distance: 85,
} as const;
