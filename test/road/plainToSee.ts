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
  'FigureResultWin/timeTF',
  'OfflineIdleRewardWin/drawBtn',
  // Main buttons
  'taskBarView/doneImg',
  'HangBossBtn',
  'MainBossEnterWin/battleBtn',
  'EquipWearReplaceScene/replaceView/穿戴',
  'EquipWearReplaceScene/replaceView/替换',
  'doorBox/topDoor',
  'TeamCreateNameWin/sureBtn',
  'ConfirmWin/sureBtn',
  'DemonTowerAddidtionWin/sureBtn',
  // The anger bar may stay full while nobody is left to be hit.
  'angerBox/angerSpine',
];

export const WAYS_OUT: readonly string[] = ['backBtn', 'closeBtn', 'taskBarView/clickBox'];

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
