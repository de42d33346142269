/** Events of the companion dungeon's model. */
export const PetDungeonMsg = {
  ATTR_UPGRADE: 'ATTR_UPGRADE',
  ACHIEVE_DRAW: 'ACHIEVE_DRAW',
  /** Another pet goes along, or all data are new. */
  UPDATE_DEPLOY_PET: 'UPDATE_DEPLOY_PET',

  // The run
  UPDATE_DAYS: 'UPDATE_DAYS',
  UPDATE_EXP: 'UPDATE_EXP',
  EVENT_CUR_HP_CHANGE: 'EVENT_CUR_HP_CHANGE',
  ATTACK_ATTR_UPDATE: 'ATTACK_ATTR_UPDATE',
  DEFEND_ATTR_UPDATE: 'DEFEND_ATTR_UPDATE',
  EVENT_WAIT_SELECT_BUFF: 'EVENT_WAIT_SELECT_BUFF',
  EVENT_FINISH: 'EVENT_FINISH',
  /** The log has grown or was written anew. */
  EVENT_RECORD_CHANGE: 'EVENT_RECORD_CHANGE',
} as const;
