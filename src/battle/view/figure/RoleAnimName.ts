/** The animations of units. A role has a standing and a running one for each weapon. */
export const RoleAnimName = {
  STAND: 'idle',
  RUN: 'run',
  WALK: 'walk',
  ATTACK: 'attack',
  HIT: 'hit',
  DEATH: 'death',
  /** Leans away from a blow that misses. */
  DODGE: 'dodge',
  /** Tumbles to another place. */
  ROLL: 'roll',
  /** Dashes at a target. */
  PLAYER_MOVE: 'dash',
  /** Jumps back. */
  PLAYER_FLIP: 'flip',
  PARTNER_ENTER: 'enter',
  PARTNER_LEAVE: 'exit',
  BUFF: 'buff',
  /** Light-foot: glides in and lands; leaps off. */
  QING_GONG: 'qinggong',
  QING_GONG_AWAY: 'qinggong2',
} as const;
