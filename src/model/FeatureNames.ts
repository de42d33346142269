import type { StorageBoxWin } from '#features/activity/storage/StorageBoxWin';
import type { BarrageView } from '#features/chat/barrage/BarrageView';
import type { ChatEnterBtn } from '#features/chat/view/ChatEnterBtn';
import type { DartsDetailWin } from '#features/darts/detail/DartsDetailWin';
import type { DartsGetNewScene } from '#features/darts/result/DartsGetNewScene';
import type { EquipDetailWin } from '#features/equip/view/EquipDetailWin';
import type { EquipEnterBtn } from '#features/equip/view/EquipEnterBtn';
import type { EquipWearReplaceScene } from '#features/equip/view/EquipWearReplaceScene';
import type { FirstGiftEnterWin } from '#features/gifts/chargeDay/view/FirstGiftEnterWin';
import type { MartialArtsGetJueXueScene } from '#features/lottery/recruit/result/MartialArtsGetJueXueScene';
import type { MainBossEnterWin } from '#features/mainLine/boss/MainBossEnterWin';
import type { HangChapterIntroScene } from '#features/mainLine/stages/HangChapterIntroScene';
import type { MainlinePassScene } from '#features/mainLine/stages/MainlinePassScene';
import type { MartialArtsGoodOrEvilSuccessScene } from '#features/martialArts/camp/view/MartialArtsGoodOrEvilSuccessScene';
import type { MartialArtsCultivateMaterialWin } from '#features/martialArts/cultivation/view/MartialArtsCultivateMaterialWin';
import type { MartialArtsUpStageSuccessWin } from '#features/martialArts/growth/level/MartialArtsUpStageSuccessWin';
import type { MartialArtsUpStarSuccessWin } from '#features/martialArts/growth/star/MartialArtsUpStarSuccessWin';
import type { MartialArtsZhaoshiBaseCell } from '#features/martialArts/moves/view/MartialArtsZhaoshiBaseCell';
import type { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import type { MartialArtsBaseCell } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import type { MartialArtsDetailWin } from '#features/martialArts/view/MartialArtsDetailWin';
import type { MartialArtsEquipRewardDetailWin } from '#features/martialArtsEquip/view/MartialArtsEquipRewardDetailWin';
import type { RoleChangeNameTips } from '#features/profile/account/RoleChangeNameTips';
import type { RoleUnlockWin } from '#features/profile/dress/RoleUnlockWin';
import type { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import type { Modules } from '#framework/Modules';
import type { Managers } from './lateModel';
import type { RewardListScene } from './rewardShow/RewardListScene';

/** The models and managers that code below them asks for (`lateModel`). Whoever asks for another one adds it. */
export type FeatureModels = Pick<
  Modules & Managers,
  | 'ActivityModule'
  | 'BattleRoomMgr'
  | 'BoundaryModule'
  | 'ChannelBaseModel'
  | 'ChargeDayGiftMgr'
  | 'CultivationModule'
  | 'DarkSingleModule'
  | 'DartsModule'
  | 'EquipAutoOperateMgr'
  | 'EquipModule'
  | 'EquipmentModule'
  | 'FissionModule'
  | 'FundModule'
  | 'GemstoneModule'
  | 'GmNetCmd'
  | 'GuideMgr'
  | 'GuideTriggerMgr'
  | 'HangModule'
  | 'HangNetCmd'
  | 'ImmortalModule'
  | 'LineupMgr'
  | 'LoginModel'
  | 'MallModule'
  | 'MartialArtsDeployMgr'
  | 'MartialArtsEquipMgr'
  | 'MartialArtsHandBookMgr'
  | 'MartialArtsModule'
  | 'MartialArtsSkinMgr'
  | 'MartialArtsZhaoshiMgr'
  | 'MonthlyCardModule'
  | 'OrderModule'
  | 'PetHelper'
  | 'PetModule'
  | 'PowerSavingMgr'
  | 'SuperPetModule'
  | 'TaskTrunkModule'
  | 'VeinModule'
  | 'VipModule'
  | 'WingModule'
>;

/** The views that code below them opens or uses (`openView`, `lateView`), by their registered name. */
export interface FeatureViews {
  BarrageView: typeof BarrageView;
  ChatEnterBtn: typeof ChatEnterBtn;
  DartsDetailWin: typeof DartsDetailWin;
  DartsGetNewScene: typeof DartsGetNewScene;
  EquipDetailWin: typeof EquipDetailWin;
  EquipEnterBtn: typeof EquipEnterBtn;
  EquipWearReplaceScene: typeof EquipWearReplaceScene;
  FirstGiftEnterWin: typeof FirstGiftEnterWin;
  HangChapterIntroScene: typeof HangChapterIntroScene;
  MainBossEnterWin: typeof MainBossEnterWin;
  MainBossSkillItem: typeof MainBossSkillItem;
  MainlinePassScene: typeof MainlinePassScene;
  MartialArtsBaseCell: typeof MartialArtsBaseCell;
  MartialArtsCultivateMaterialWin: typeof MartialArtsCultivateMaterialWin;
  MartialArtsDetailWin: typeof MartialArtsDetailWin;
  MartialArtsEquipRewardDetailWin: typeof MartialArtsEquipRewardDetailWin;
  MartialArtsGetJueXueScene: typeof MartialArtsGetJueXueScene;
  MartialArtsZhaoshiBaseCell: typeof MartialArtsZhaoshiBaseCell;
  PlayerInfoWin: typeof PlayerInfoWin;
  RewardListScene: typeof RewardListScene;
  RoleChangeNameTips: typeof RoleChangeNameTips;
  RoleUnlockWin: typeof RoleUnlockWin;
  StorageBoxWin: typeof StorageBoxWin;

  // Opened by their own feature's model. They extend a view that shows a card, so it can't import them.
  MartialArtsGoodOrEvilSuccessScene: typeof MartialArtsGoodOrEvilSuccessScene;
  MartialArtsUpStageSuccessWin: typeof MartialArtsUpStageSuccessWin;
  MartialArtsUpStarSuccessWin: typeof MartialArtsUpStarSuccessWin;
}
