/** The events of rooms, actors, their skeletons and effect players. */
export const BattleEvent = {
  /** Sent by a skeleton when an animation that doesn't loop has ended. */
  ModelPlayOnce: 'ModelPlayOnce',
  /** Sent by a skeleton when another animation has replaced the running one. */
  ModelPlayStop: 'ModelPlayStop',
  ModelLoaded: 'ModelLoaded',
  /** Sent by an effect player, which is the argument. */
  EFFECT_PLAY_OVER: 'EFFECT_PLAY_OVER',
  /** Sent by a room, which is the argument. */
  Battle_Begin: 'Battle_Begin',
  /** Sent by an actor before it falls. Argument: the actor. */
  BEFORE_DIE: 'before_die',
  /** Sent by an actor that has fallen and faded out. Argument: the actor. */
  DIE: 'die',
  /** Sent by a room. Arguments: the unit's id, and after a change also its amount and the caster's id. */
  HP_CHANGE: 'HP_CHANGE',
  /** Sent by a room. Argument: the unit's id. */
  MP_CHANGE: 'MP_CHANGE',
  /** Sent by a room. Argument: the unit's id. */
  ANGER_CHANGE: 'ANGER_CHANGE',
  /** Sent by a room. Arguments: the martial art's record, true for attackers, and the caster's id. */
  SKILL_RELEASE: 'SKILL_RELEASE',
  /** Sent by a room for every skill of every unit. Same arguments as above, but with the skill's id first. */
  SKILL_BEGIN: 'SKILL_BEGIN',
  /** Sent by a room. Argument: the record of the immortal whose passive took effect. */
  ADD_PASSIVE: 'ADD_PASSIVE',
  /** Sent by a room when a unit gets or loses the icon of a buff. */
  MARK_CHANGE: 'MARK_CHANGE',
  /** Sent by a room when a side's player is now another unit. */
  PLAYER_CHANGE: 'PLAYER_CHANGE',
} as const;
