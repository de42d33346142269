import type { MartialArtsLoginInfo } from '../records';

/** What the server leaves out is empty. */
export function completeLoginInfo(info?: Partial<MartialArtsLoginInfo>): MartialArtsLoginInfo {
  return {
    vos: [],
    mainSlot2Id: {},
    assistSlot2Id: {},
    handbooks: {},
    historyStars: {},
    mastery2Lv: {},
    mastery2Exp: {},
    drawGallery: [],
    campInfoMap: {},
    campHistoryLv: {},
    cultivationHistoryLv: {},
    equipSmeltLevel: 0,
    equipSmeltExp: 0,
    skins: [],
    wearSkinMap: {},
    equipVos: [],
    zhaoShiInfoMap: {},
    achievementInfos: [],
    drawAchievement: {},
    ...info,
  };
}
