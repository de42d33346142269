/** The animations of units. A role has one for standing and one for running for each weapon. */
export const RoleAnimName = {
  STAND: 'idle',
  RUN: 'run',
  WALK: 'walk',
  ATTACK: 'attack',
  HIT: 'hit',
  DEATH: 'death',
  /** Leans aside when a hit misses. */
  DODGE: 'dodge',
  /** Rolls to another position. */
  ROLL: 'roll',
  /** Dashes to a target. */
  PLAYER_MOVE: 'dash',
  /** Jumps back. */
  PLAYER_FLIP: 'flip',
  PARTNER_ENTER: 'enter',
  PARTNER_LEAVE: 'exit',
  BUFF: 'buff',
  /** Light-foot arts: glides in and lands, or leaps away. */
  QING_GONG: 'qinggong',
  QING_GONG_AWAY: 'qinggong2',
} as const;
