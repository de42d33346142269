import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { BattleDamageWin } from '#battle/view/results/statistics/BattleDamageWin';
import { BattleFailScene } from '#battle/view/results/view/BattleFailScene';
import { BattleSpineResultWin } from '#battle/view/results/view/BattleSpineResultWin';
import { unpackReport } from '#battle/view/room/BattleReport';
import { BarrageTips } from '#features/chat/barrage/BarrageTips';
import { DarkSingleBossComingWin } from '#features/darkSingle/battle/hud/DarkSingleBossComingWin';
import { DartsUnLockDetailWin } from '#features/darts/detail/DartsUnLockDetailWin';
import { EquipAutoOperateMgr } from '#features/equip/EquipAutoOperateMgr';
import { EquipReplaceScene } from '#features/equip/view/EquipReplaceScene';
import { EquipWearReplaceScene } from '#features/equip/view/EquipWearReplaceScene';
import { MarGemstoneCompositeFaildScene } from '#features/gemstone/compose/view/MarGemstoneCompositeFaildScene';
import { RecipeNav } from '#features/gemstone/compose/view/RecipeNav';
import { GemstoneLevelUpFailWin } from '#features/gemstone/equip/view/GemstoneLevelUpFailWin';
import { GemstoneLevelUpSuccessWin } from '#features/gemstone/equip/view/GemstoneLevelUpSuccessWin';
import { GemstonSelectWin } from '#features/gemstone/equip/view/GemstonSelectWin';
import { LineupRoleSelectWin } from '#features/lineup/view/role/LineupRoleSelectWin';
import { PetLotteryGetScene } from '#features/lottery/companions/PetLotteryGetScene';
import { MartialArtsGetJueXueScene } from '#features/lottery/recruit/result/MartialArtsGetJueXueScene';
import { HeroLotteryDrawEffectScene, WishLotteryEffectScene } from '#features/lottery/recruit/view/effectScenes';
import { HangChapterIntroScene } from '#features/mainLine/stages/HangChapterIntroScene';
import { MartialArtsGoodOrEvilResetWin } from '#features/martialArts/camp/view/MartialArtsGoodOrEvilResetWin';
import { MartialArtsGoodOrEvilSuccessScene } from '#features/martialArts/camp/view/MartialArtsGoodOrEvilSuccessScene';
import { MartialArtsCultivateComposeResultWin } from '#features/martialArts/cultivation/view/MartialArtsCultivateComposeResultWin';
import { MartialArtsCultivateUpTierWin } from '#features/martialArts/cultivation/view/MartialArtsCultivateUpTierWin';
import { MartialArtsUpStageSuccessWin } from '#features/martialArts/growth/level/MartialArtsUpStageSuccessWin';
import { MartialArtsUpStageWin } from '#features/martialArts/growth/level/MartialArtsUpStageWin';
import { MartialArtsUpStarSuccessWin } from '#features/martialArts/growth/star/MartialArtsUpStarSuccessWin';
import { PetModule } from '#features/pet/PetModule';
import { AnsweringFailResultScene } from '#features/quiz/view/AnsweringFailResultScene';
import { VipCustomerWin } from '#features/vip/view/VipCustomerWin';
import { WingSkinPreviewWin } from '#features/wing/skins/WingSkinPreviewWin';
import { App } from '#framework/App';
import { BagModule } from '#model/bag/BagModule';
import { ItemBoxChoiceWin } from '#model/bag/view/ItemBoxChoiceWin';
import { CAST } from '#sandbox/cast/cast';
import wardrobe from '#sandbox/features/equip';
import school from '#sandbox/features/martialArts';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { PanelClass } from '#ui/UIHooks';
import type { Sample } from '../../../e2e/Sample';
import { duel } from '../../battle/duel';
import { journey, onMiniHost, type Step, type Way } from '../../crawl/journey';
import { game } from '../../driver/GameDriver';

const samples = import.meta.glob<Sample>('/e2e/samples/*.ts', { import: 'sample' });

/** Plays a sample of the browser run. */
const sample = (name: string) => async () => {
  const play = await samples[`/e2e/samples/${name}.ts`]?.();
  if (!play) throw new Error(`There is no sample ${name}`);
  void play({ root: App.gui.uiRoot, login: async () => {} });
};

const call = (...steps: Step[]) => journey('main', ...steps);
const bySamples = (...names: string[]) => Object.fromEntries(names.map((name) => [name, call(sample(name))]));
const card = () => game.player.stateOf(school).vos[0] ?? missing('card');
const rewards = () => game.player.give('0_0_5000,2_1401_1,2_1102_5');
const closing = (cls: PanelClass) => () => App.gui.closeUI(cls);
const nothing = () => {};

function missing(what: string): never {
  throw new Error(`The player has no ${what}`);
}

function result(battleResult: 'ATTACK' | 'DEFEND'): CommonResultConfig {
  const config = new CommonResultConfig();
  config.init(unpackReport({ battleInitInfo: duel('TOWER'), battleResult }), { rews: [] });
  return config;
}

/** Windows that come by luck, at the end of a long road, or on another host: they are called as the game calls them. */
export const WAYS_BY_CALLS: Readonly<Record<string, Way>> = {
  ...bySamples(
    'AutoBattleResultWin',
    'BattleVictoryScene',
    'BoundaryUpgradeScene',
    'CommonViewMonsterWin',
    'CreateRoleScene',
    'DebugRewardWin',
    'DebugWin',
    'DifficultyRatingTips',
    'EquipCompareWin',
    'EquipEmptyView',
    'EquipmentWashResultWin',
    'FightChangeScene',
    'FigureResultWin',
    'GroupFightingFirstStageRewTips',
    'HotUpdateScene',
    'ItemBoxOpenWin',
    'ItemGainTipsWin',
    'ItemUseWin',
    'MainLineMaxQualityDetailTips',
    'MartialArtsCampAttrDetailTips',
    'MartialArtsEquipRewardDetailWin',
    'MartialArtsStyleListWin',
    'OfflineIdleRewardWin',
    'PlotScene',
    'RoleUnlockWin',
    'StoryComicScene',
  ),
  AnsweringFailResultScene: call(() => AnsweringFailResultScene.openUI(rewards())),
  ApplettInviteWin: onMiniHost(journey('FISSION_INVITE')),
  AuctionToFaceWin: call(sample('AuctionEntrance')),
  BarrageTips: call(() => TipsMgr.show(App.gui.uiRoot, BarrageTips, CAST[0]?.id, nothing)),
  BattleBuffDetailView: call(sample('BattleBuffTips')),
  BattleDamageWin: call(() =>
    BattleDamageWin.openUI(unpackReport({ ...SHBattleRoomMgr.ins.quickBattle(duel()), battleInitInfo: duel() })),
  ),
  BattleFailScene: call(() => BattleFailScene.openUI(result('DEFEND'))),
  BattleSpineResultWin: call(() => BattleSpineResultWin.openUI(result('ATTACK'))),
  CutAKnifeShareWin: call(sample('BargainShare')),
  DarkSingleBossComingWin: call(() => DarkSingleBossComingWin.openUI(9)),
  DartsUnLockDetailWin: call(() => DartsUnLockDetailWin.openUI(DartsConfigLO.getAll()[0] ?? missing('hidden weapon'))),
  EquipWearReplaceScene: journey('main gearPending', closing(EquipWearReplaceScene), () =>
    EquipWearReplaceScene.openUI(game.player.stateOf(wardrobe).curEquipInfos[0]?.id ?? 0, EquipAutoOperateMgr.ins),
  ),
  HangChapterIntroScene: call(() => HangChapterIntroScene.openUI(nothing)),
  MartialArtsCultivateComposeResultWin: call(() => MartialArtsCultivateComposeResultWin.openUI(rewards(), nothing)),
  MartialArtsGoodOrEvilResetWin: call(() => MartialArtsGoodOrEvilResetWin.openUI(card().id)),
  VipCustomerWin: call(() =>
    App.gui.openUI(VipCustomerWin, undefined, false, true, null, { wxAccount: 'wulin', qrCodeImg: '', avatarImg: '' }),
  ),
  WishLotteryChooseWin: journey(
    'MARTIAL_ARTS_LOTTERY_ENTER',
    'item2/tabBtn',
    'jumpBtn',
    'tenLotteryBtn',
    'backBtn',
    'changeBtn',
  ),
  EquipReplaceScene: journey('main gearPending', () => EquipReplaceScene.openUI(1, nothing)),
  GemstoneCompositeSelectTips: journey(
    'GEMSTONE_COMPOSITE',
    () => game.node('navbar').getComponent(RecipeNav)?.onKind(3),
    'costItem1',
  ),
  GemstonSelectWin: call(() => GemstonSelectWin.openUI(GemstoneInlayConfigLO.getAll()[0]?.slot ?? 0, 1)),
  GemstoneLevelUpFailWin: call(() => GemstoneLevelUpFailWin.openUI(rewards()[0])),
  GemstoneLevelUpSuccessWin: call(() => GemstoneLevelUpSuccessWin.openUI(rewards())),
  HeroLotteryDrawEffectScene: call(() => HeroLotteryDrawEffectScene.openUI(nothing)),
  ItemBoxChoiceWin: call(() =>
    ItemBoxChoiceWin.openUI(
      BagModule.ins.itemsMap.getValues().find((item) => item.checkBoxType === 3) ?? missing('chest of choice'),
    ),
  ),
  LineupDragList: call(sample('Lineup'), 'settingBtn'),
  LineupRoleSelectWin: call(() => void LineupRoleSelectWin.openUI()),
  LineupScene: call(sample('Lineup')),
  MarGemstoneCompositeFaildScene: call(() => MarGemstoneCompositeFaildScene.openUI(rewards()[0])),
  MartialArtsCultivateUpTierWin: call(() => MartialArtsCultivateUpTierWin.openUI(card().id)),
  MartialArtsGetJueXueScene: call(() => MartialArtsGetJueXueScene.openUI(card())),
  MartialArtsGoodOrEvilSuccessScene: call(() => MartialArtsGoodOrEvilSuccessScene.openUI(card().id)),
  MartialArtsUpStageSuccessWin: call(() => MartialArtsUpStageSuccessWin.openUI(card().id)),
  MartialArtsUpStageWin: call(() => MartialArtsUpStageWin.openUI(card().id)),
  MartialArtsUpStarSuccessWin: call(() => MartialArtsUpStarSuccessWin.openUI(card().id, rewards())),
  PetLotteryGetScene: call(
    () =>
      PetLotteryGetScene.openUIQueue(
        PetModule.ins.getPet(PetModule.ins.petList[0]?.petId ?? 0) ?? missing('companion'),
      ),
    PetLotteryGetScene.delayShowPetGetScene,
  ),
  PetSwitchWin: call(sample('PetSwitch')),
  WealthGodWin: call(sample('FortuneCats'), 'WealthGodEntryItem#1'),
  WingSkinPreviewWin: call(() => WingSkinPreviewWin.openUI(WingSkinConfigLO.getAll()[0]?.id ?? 0)),
  WishLotteryEffectScene: call(() => WishLotteryEffectScene.openUI(nothing)),
};
