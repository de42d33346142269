/** What rooms, actors, their skeletons and effect players tell each other. */
export const BattleEvent = {
  /** Of a skeleton: an animation that does not loop has come to its end. */
  ModelPlayOnce: 'ModelPlayOnce',
  /** Of a skeleton: another animation took the place of the running one. */
  ModelPlayStop: 'ModelPlayStop',
  ModelLoaded: 'ModelLoaded',
  /** Of an effect player. Argument: the player. */
  EFFECT_PLAY_OVER: 'EFFECT_PLAY_OVER',
  /** Of a room. Argument: the room. */
  Battle_Begin: 'Battle_Begin',
  /** Of an actor that is about to fall. Argument: the actor. */
  BEFORE_DIE: 'before_die',
  /** Of an actor that has fallen and faded. Argument: the actor. */
  DIE: 'die',
  /** Of a room. Arguments: the unit's id; after a change also its amount and the caster's id. */
  HP_CHANGE: 'HP_CHANGE',
  /** Of a room. Argument: the unit's id. */
  MP_CHANGE: 'MP_CHANGE',
  /** Of a room. Argument: the unit's id. */
  ANGER_CHANGE: 'ANGER_CHANGE',
  /** Of a room. Arguments: the martial art's record, whether the caster attacks, the caster's id. */
  SKILL_RELEASE: 'SKILL_RELEASE',
  /** Of a room, for any skill of any unit. Arguments as above, with the skill's id first. */
  SKILL_BEGIN: 'SKILL_BEGIN',
  /** Of a room. Argument: the record of the immortal whose passive fired. */
  ADD_PASSIVE: 'ADD_PASSIVE',
  /** Of a room: a unit has gained or lost the mark of a buff. */
  MARK_CHANGE: 'MARK_CHANGE',
  /** Of a room: another unit is the player of a side now. */
  PLAYER_CHANGE: 'PLAYER_CHANGE',
} as const;
