/** What needs no hand, because the screen offers nothing else. Of several the first is taken. */
export const PLAIN_TO_SEE: readonly string[] = [
  // On the way into the game
  'UpdateNoticeWin/closeBtn',
  'ChooseServerScene/enterBtn',
  'StoryComicScene/startBtn',
  'StoryComicScene/nextBtn',
  'StoryComicScene/skipBox',
  'BattleSpineResultWin/timeTF',
  'CreateRoleScene/createBtn',
  // What is read and tapped away
  'PlotScene',
  'RewardListScene/hintTF',
  'MartialArtsGetJueXueScene/clickBox',
  'PetLotteryGetScene/clickBox',
  'MartialArtsUpStageSuccessWin/closeBox',
  'MartialArtsUpStarSuccessWin/closeBox',
  'MartialArtsEquipLevelAttrWin/closeBox',
  'SuperPetSuccessScene/clickBox',
  'DartsGetNewScene/closeBtn',
  'DartsGetRewardScene/closeBtn',
  'BoundaryUpgradeScene/clickBox',
  'HangBattleEffVictoryScene/nextBtn',
  'BattleVictoryScene/timeTF',
  'BattleFailScene/timeTF',
  // Main buttons
  'MainBossEnterWin/battleBtn',
  'EquipWearReplaceScene/replaceView/穿戴',
  'EquipWearReplaceScene/replaceView/替换',
  'doorBox/topDoor',
  'ConfirmWin/复活',
  'BoundaryWin/可领取',
  'BoundaryWin/upgrageBtn',
];

export const WAYS_OUT: readonly string[] = ['backBtn', 'closeBtn', 'taskBarView/clickBox'];

/** Where no hand leads on, what the task's words name. */
export const BY_TASK: Readonly<Record<string, readonly string[]>> = {
  '挑战首领，施放怒气绝技': ['HangBossBtn'],
  '挑战首领，切换倍速': ['HangBossBtn'],
  在行囊中打开1个锦囊: ['BackpackBatchUseWin/useBtn', 'BackpackWin/openAllBtn'],
  完成1次签到: ['SignDayItem/dueImg'],
  使用1次挂机加速: ['HangSweepWin/sweepBtn', 'MainBossEnterWin/sweepBtn'],
  领取1次每日任务奖励: ['DailyTaskWin/drawBtn'],
  在千抽中抽取1组武学: ['ThousandLotteryWin/item1/lotteryBtn'],
  领取1次基金的免费奖励: ['FundWin/ClaimableCell/redImg'],
  领取1次免费礼包: ['免费'],
  激活1个侠客羁绊: ['激活'],
  合成1次宝石: ['compositeBtn/redImg', 'oneKeyPutBtn'],
  转动1次翡翠转盘: ['oneLotteryBox'],
  孵出1只灵宠: ['eggBox'],
};

/** What takes the whole screen without having been asked for. No two of them may be seen at once. */
export const UNINVITED: readonly string[] = [
  'PlotScene',
  'FunctionOnScene',
  'HangChapterIntroScene',
  'EquipWearReplaceScene',
  'BoundaryUpgradeScene',
  'MissionWin',
  'FirstGiftEnterWin',
  'MysticStyleOneGroupWin',
  'RewardListScene',
  'HangBattleEffVictoryScene',
  'BattleFailScene',
];
