/** What `PetModule` tells its views. Lower layers listen to these by their text. */
export enum PetMsg {
  /** Login data has replaced everything. */
  PET_DATA_INIT = 'PET_DATA_INIT',
  ADD_PET = 'ADD_PET',
  DEL_PET = 'DEL_PET',
  /** Data: the id of the new battle companion. */
  CHANGE_PET_BATTLE = 'CHANGE_PET_BATTLE',
  ASSIST_PET_LINEUP = 'ASSIST_PET_LINEUP',
  PET_RESET = 'PET_RESET',
  CHANGE_PET_LOCK = 'CHANGE_PET_LOCK',
  CHANGE_PET_BUFF_LOCK = 'CHANGE_PET_BUFF_LOCK',
  CHANGE_PET_LV = 'CHANGE_PET_LV',
  /** A companion was the price of something. */
  PAY_PET = 'PAY_PET',
  /** A companion has gained stars. */
  PAY_PET_FUSION = 'PAY_PET_FUSION',
  PET_ACH_UPDATA = 'PET_ACH_UPDATA',
  /** A bond was activated. */
  ACTIVATE_FATE = 'ACTIVATE_FATE',
  SOUL_UPDATE = 'SOUL_UPDATE',
  /** A wash has a result. */
  PET_RANDOM_RESULT = 'PET_RANDOM_RESULT',
  /** That result was saved or dropped. */
  PET_RANDOM_OPERATE = 'PET_RANDOM_OPERATE',
  SUMMON_REFRESH_PET = 'SUMMON_REFRESH_PET',
  SUMMON_PET_SUCCESS = 'SUMMON_PET_SUCCESS',
  SELECT_FLOOD_PET = 'SELECT_FLOOD_PET',
  CHANGE_CELL_NUMBER = 'CHANGE_CELL_NUMBER',
  /** Told by `PetNetCmd`. */
  SOUL_SKILL_SELECT = 'SOUL_SKILL_SELECT',
  /** Told by `PetCommonAttrMgr`. */
  COMMON_ATTR_UPDATE = 'COMMON_ATTR_UPDATE',
  /** Told by `PetHelper`. */
  REFRESH_TAB = 'REFRESH_TAB',
}
