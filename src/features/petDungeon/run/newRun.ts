import type { PetDungeonInfo, RunInfo } from '../records';

export function newRun(): RunInfo {
  return {
    curHp: 0,
    maxHp: 0,
    expLv: 0,
    exp: 0,
    days: 0,
    lvEventIds: [],
    // The server leaves it out for the first event of a day.
    eventIndex: 0,
    finishEvent: false,
    monsterId: 0,
    waitSelectSkillIds: [],
    wearSkillId: 0,
    waitSelectBuffIds: [],
    obtainBuffIds: [],
    pack: [],
    eventRecords: [],
  };
}

/** The data of a player who has never been there. */
export function newDungeonInfo(): PetDungeonInfo {
  return {
    seasonTime: 0,
    level: 0,
    historyLv: 0,
    petId: null,
    lv2MaxDays: {},
    drawAchieveIds: [],
    attr2Lv: {},
    attrScore: 0,
    ...newRun(),
  };
}
