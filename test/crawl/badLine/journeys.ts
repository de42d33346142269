import { Host } from '#engine/host/Host';
import { Node } from '#engine/scene/Node';
import { ActivityModule } from '#features/activity/ActivityModule';
import { FortuneCatParser } from '#features/fortuneCat/FortuneCatParser';
import { WealthGodWin } from '#features/fortuneCat/view/WealthGodWin';
import { ImmortalDetailScene } from '#features/immortal/detail/ImmortalDetailScene';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { SidebarRewardWin } from '#features/invitation/view/SidebarRewardWin';
import { HangMgr } from '#features/mainLine/HangMgr';
import { MartialArtsOneKeyMgr } from '#features/martialArts/growth/MartialArtsOneKeyMgr';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { OrderModule } from '#features/payment/OrderModule';
import { PetWin } from '#features/pet/growth/view/PetWin';
import { PetHelper } from '#features/pet/PetHelper';
import { PetModule } from '#features/pet/PetModule';
import { AnsweringModule } from '#features/quiz/AnsweringModule';
import { MainUIMgr } from '#framework/MainUIMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CreateRoleWin } from '#login/view/CreateRoleWin';
import { BagModule } from '#model/bag/BagModule';
import { CostSO } from '#model/reward/CostSO';
import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import hang from '#sandbox/features/hang';
import pets from '#sandbox/features/pet';
import { finishTasks } from '#sandbox/features/task';
import { world } from '#sandbox/game/acceptPlayer';
import { PetItem } from '#sandbox/tables/pet/companions';
import { NORMAL_CAT } from '#sandbox/tables/smallEvents/activities';
import { game } from '../../driver/GameDriver';
import { PetSummonHost } from '../../driver/PetSummonHost';
import { HINTS } from '../../hints';
import { journey, meanwhile, onMiniHost, REWARDS, receive, reopen, SURE, type, type Way } from '../journey';

const RAISE = 'MartialArtsEquipDetailWin/sureBtn';
const DEN = 'SuperPetIncubateDenItem#5';
const CHANGE = 'SuperPetDevelopSkillChangeScene';
const equipSlot = (place: number) => `MartialArtsEquipEnterItem#${place}`;
const qualityCost = (place: number) => `MartialArtsEquipUpQualityCostItem#${place}/qualityKImg`;
const choosePet = (name: string) => [`SuperPetSurveySelectPetWin/${name}`, 'SuperPetSurveySelectPetWin/sureBtn'];
const use = (baseId: number) => () => BagModule.ins.getItemByBaseID(baseId)?.openUseWin(new Node());
const cardOf = (baseId: number, star: number) =>
  MartialArtsModule.ins.cards.find((each) => each.baseId === baseId && each.star === star);
const openCard = (onlyId: () => number | undefined) => () =>
  MainUIMgr.ins.openFun('MARTIAL_ARTS_UPGRAD', [0, { onlyId: onlyId() }]);
const openCardIn = (slot: number) => openCard(() => MartialArtsModule.ins.mainSlot2Id[slot]);
const chooseForUpStar = (baseId: number, star: number) => () => {
  const place = MartialArtsOneKeyMgr.ins.upstarOnlyIds('ALL').indexOf(cardOf(baseId, star)?.onlyId ?? 0) + 1;
  if (place) game.tap(`MartialArtsCultivateItem#${place}`);
};
const openPet = (name: string) => () => {
  const pet = PetModule.ins.getPets().find((each) => each.name === name);
  if (pet) PetWin.openUI(pet);
};
const openSummons = () => PetSummonHost.openUI();
async function answerRightly(): Promise<void> {
  await game.pass(2000);
  if (game.sees('ansA')) game.tap(`ans${AnsweringModule.ins.getCurQestion()?.answer}`);
}
const onMiniGame = () => {
  Host.onMiniGame = true;
};
const visit = (id: number) => () => {
  const immortal = ImmortalModule.ins.getImmortalById(id);
  if (immortal) ImmortalDetailScene.openUI(immortal);
};
const visitCat = () => WealthGodWin.openUI(ActivityModule.ins.getActivityVoById(NORMAL_CAT, FortuneCatParser));
function refuseClaimAfterPayment(): void {
  const { MODULE: module, COMMAND_DRAW_ITEM_REWARD: command } = ActivityModuleIdx;
  if (game.sees('TestPayWin')) world.cuts.push({ module, command, at: 'refusal' });
}
const comeBack = [
  meanwhile(() => Object.assign(game.player.stateOf(hang), { offlineIdleMinute: 150 })),
  () => HangMgr.ins.openOfflineIdleReward(() => {}),
];
export const VIDEO_GIFT = journey('PERIOD_GIFT_DAILY', 'GiftRow#2/观看广告');
export const VIDEO_FOR_CAT = journey('main', visitCat, 'WealthGodWin/adBtn');

/** To the requests that tapping about does not reach. Those of newer features stand in their hints. */
export const JOURNEYS: readonly Way[] = [
  ...HINTS.flatMap(({ journeys = [] }) => journeys),

  // Martial arts
  journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', 'speedBtn', 'MartialArtsOneKeyUpStarWin/onekeyBtn'),
  journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', '分解', '一键选择', 'sureBtn'),
  journey('MARTIAL_ARTS_UPGRAD', 'MartialArtsZhaoshiEnterItem#2', '穿戴#1', '天人合一', '卸下'),
  journey('MARTIAL_ARTS_ENTER', '心法', '燕回诀', 'MartialArtsZhaoshiStageWin/upBtn'),
  journey('MARTIAL_ARTS_HANDBOOK', '一键激活', '一键升级'),
  journey('MARTIAL_ARTS_HANDBOOK', 'handbookRewBtn', '拳掌造诣', 'MartialArtsProwessActivateWin/升级'),

  journey(
    'main',
    openCard(() => cardOf(8, 7)?.onlyId),
    'upgradBtn',
    'upgradBtn',
    'MartialArtsUpStageCostItem',
    'MartialArtsUpStarSelectItem#1',
    'MartialArtsUpStarSelectItem#2',
    'selectBtn',
    'MartialArtsUpStageWin/sureBtn',
  ),
  journey('main new', receive('2_1102_100,0_0_100000'), 'martialArtsBtn', 'MartialArtsOverItem#1', 'upgradBtn'),
  journey('MARTIAL_ARTS_UPGRAD', 'upgradBtn', 'resetBtn', 'MartialArtsLevelResetWin/sureBtn'),
  journey(
    'MARTIAL_ARTS_UPGRAD',
    '正邪',
    '激活',
    '柔劲 0级',
    '修炼',
    '道心 0级',
    '修炼',
    'attrPanel/MartialArtsUpStarCostItem',
    'MartialArtsUpStarSelectItem#1',
    'MartialArtsUpStarSelectItem#2',
    'MartialArtsUpStarCostsWin/确定',
    '修炼',
    '激活',
  ),
  journey('main', openCardIn(2), '正邪', '晋升'),
  journey('MARTIAL_ARTS_UPGRAD', '皮肤', '洛水神女', 'MartialArtsSkinView/sureBtn', 'MartialArtsSkinView/sureBtn'),
  journey('MARTIAL_ARTS_UPGRAD', '潜修', 'MartialArtsCultivateMaterialItem#2/coverBox', '镶嵌'),
  journey('main', openCardIn(3), '潜修', 'MartialArtsCultivateView/sureBtn'),
  journey('MARTIAL_ARTS_CULTIVATE_ENTER', '回退', 'MartialArtsCultivateItem#1', 'backBtn'),
  journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', chooseForUpStar(6, 6), '同名升星', '立即升星'),
  journey(
    'MARTIAL_ARTS_LOTTERY_ENTER',
    'tenLotteryBtn/drawBtn',
    ...reopen('MARTIAL_ARTS_LOTTERY_ENTER'),
    'proBox',
    'MartialArtsLotteryExchangeItem#1',
    'activeBtn',
  ),
  journey(
    'MARTIAL_ARTS_LOTTERY_ENTER',
    '许愿池',
    'tenLotteryBtn/drawBtn',
    ...reopen('MARTIAL_ARTS_LOTTERY_ENTER'),
    '许愿池',
    'changeBtn',
    'list/WishLotteryChooseItem#2',
  ),

  // The equipment of cards, and gemstones
  journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '一键添加', 'MartialArtsEquipRefineView/sureBtn'),
  journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '熔炉', 'MartialArtsEquipDecomposeItem#1', '分解'),
  journey('MARTIAL_ARTS_EQUIP', equipSlot(1), RAISE, '升阶', 'MartialArtsEquipUpStageView/sureBtn'),
  journey(
    'MARTIAL_ARTS_EQUIP',
    equipSlot(2),
    RAISE,
    '升品',
    qualityCost(1),
    '选择#1',
    qualityCost(2),
    '选择#4',
    SURE,
    'MartialArtsEquipUpQualityView/sureBtn',
  ),
  journey(
    'MARTIAL_ARTS_GEMSTONE',
    'nextBtn',
    'styleList/灵动',
    'selectBtn',
    ...[1, 2, 3].flatMap((slot) => [`MarGemstoneItem#${slot}`, 'sureBtn']),
    'styleUpBtn',
    'MartialArtsStyleUpgradWin/激活',
    '冥想升级',
    'MartialArtsStyleUpgradWin/closeBtn',
    'resetBtn',
    SURE,
  ),
  journey(
    'MARTIAL_ARTS_GEMSTONE gemSucceeds',
    'upBtn',
    'navbar/赤血',
    'navbar/血阳',
    'navbar/4级',
    'onekeyBtn',
    'MartialArtsGemstoneUpWin/upBtn',
  ),
  journey(
    'MARTIAL_ARTS_GEMSTONE',
    'upBtn',
    'changeBtn',
    'typeMenu/selectBtn',
    'CommonSelectMenu/赤血',
    'levelMenu/selectBtn',
    'CommonSelectMenu/5级',
    'MartialArtsGemstoneChangeItem#2',
    SURE,
    'MarGemstoneChangeTypeWin/changeBtn',
    'MarGemstoneTransformTypeItem#1',
    'MarGemstoneChangeTypeWin/sureBtn',
  ),

  // Companions and spirit pets
  journey('PET', openPet('苏晚晴'), 'awakeBtn', 'soulBtn'),
  journey(
    'PET',
    meanwhile(() => Object.assign(game.player.stateOf(pets).petVoList[0] ?? {}, { soulLevel: 9 })),
    receive(`2_${PetItem.SOUL}_9000`),
    openPet('苏晚晴'),
    'awakeBtn',
    'soulBtn',
    'PetSoulSkillItem#2/chooseBtn',
  ),
  journey('PET', openPet('阿牛'), 'freeBtn', 'PetCostConfirmWin/确定'),
  journey(
    'PET_SUMMON',
    () => MainUIMgr.ins.openFun('ADVERTISMENT_CARD'),
    'SuperCardView/￥68',
    'TestPayWin/okPayBtn',
    ...reopen('PET_SUMMON'),
    'exchangeBtn',
    'PetLotteryResultCard#2',
    'activeBtn',
  ),
  journey('main', openSummons, 'refreshBtn', 'NoRemindConfirmWin/sureBtn'),
  journey('main', openSummons, 'modelTwo/buyBtn'),
  journey('main', openSummons, 'petCell', 'PetFloodItem#3', 'PetFloodPreviewWin/btn'),
  journey('main', () => PetHelper.ins.buyCell({ costs: new CostSO('0_1_100') }), SURE),
  journey('SUPER_PET', '图鉴', 'SuperPetHandBookItem#6/badge'),
  journey('FIRST_RANK', 'tabPanel/侠客', 'AchieveRankTopItem#1', 'achBtn', 'AchieveRankItem#1/drawBtn'),
  journey('PET', 'lineupThree', 'PetSwitchItem#2', 'certainBtn', 'lineupOne', 'PetSwitchItem#3', 'certainBtn'),
  journey(
    'SUPER_PET',
    '孵化',
    `${DEN}/maskBox`,
    'unLockBtn',
    `${DEN}/addImg`,
    '紫霞灵蛋',
    'startBtn',
    `${DEN}/timeBox`,
    'SpeedUpItem#1/useBtn',
  ),
  journey(
    'SUPER_PET',
    'changeBtn',
    ...choosePet('墨竹熊'),
    'SuperPetSurveyView/SuperPetSurveyPassiveSkillItem#5',
    SURE,
  ),
  journey(
    'SUPER_PET',
    'inheritBtn',
    'selectItem',
    'SuperPetSurveySelectPetItem#1',
    'targetItem',
    'SuperPetSurveySelectPetItem#1',
    'SuperPetSurveyExtendWin/sureBtn',
  ),
  journey(
    'SUPER_PET',
    'cultivateBtn',
    'preBox',
    ...choosePet('金睛虎'),
    'passiveSkillBox/SuperPetDevelopPassiveSkillItem#2',
    'devourBtn',
    `${CHANGE}/slotBox/SuperPetSurveyPassiveSkillItem#2`,
    `${CHANGE}/sureBtn`,
  ),
  journey('SUPER_PET', 'cultivateBtn', '学习', '2级厚皮', 'learnBtn'),
  journey(
    'SUPER_PET',
    'cultivateBtn',
    '封印',
    'SuperPetSealView/玄猫',
    'SuperPetSealView/SuperPetDevelopPassiveSkillItem',
    'SuperPetSealView/sureBtn',
  ),

  // Gear, souls, hidden weapons
  journey(
    'main gearPending',
    'EquipWearReplaceScene/锻造',
    'openDecomposeBtn',
    'EquipDecomposeItem#1',
    'EquipDecomposeView/decomposeBtn',
  ),
  journey('EQUIPMENT', 'disintBtn', 'EquipmentBaseItem#1/checkBox', '确认分解'),
  journey(
    'EQUIPMENT',
    'tabPanel/洗练',
    'checkBtn',
    'EquipmentWashView/EquipmentBaseItem#1',
    'EquipmentWearReplaceWin/放入',
    'washBtn',
    'saveBtn',
  ),
  journey('WEAPON', 'tabPanel/合成', 'oneKeyBtn', 'compositeBtn'),
  journey(
    'WEAPON',
    'tabPanel/装配',
    'oneKeyWearBtn',
    'presetBtn',
    'DartsPresetSlotItem#3/selectBtn',
    '自身重伤',
    'saveBtn',
  ),

  journey('main gearPending', 'EquipWearReplaceScene/replaceBtn'),
  journey('EQUIPMENT', 'EquipmentBaseItem#1', 'wearBtn'),
  journey('IMMORTAL', visit(7503), 'unlockBtn'),
  journey('IMMORTAL', 'ImmortalItem#2/diImg', 'deployBtn', 'ImmortalDeploySelectItem#1', 'sureBtn'),

  // The bag, shops and activities
  journey('BACKPACK', use(1304), 'useBtn'),
  journey('BACKPACK', use(1302), 'choiceList/plusBtn', 'useBtn'),
  journey('BACKPACK', use(1303), 'useBtn'),
  journey('BACKPACK', '碎片', 'composeAllBtn', 'useBtn'),
  journey('WELFARE_BOX', 'SignView/第9天', 'NoRemindConfirmWin/sureBtn'),
  journey('MALL_ENTER', '黑市', 'refreshBtn'),
  journey('SUPER_VALUE', receive('2_4701_100'), 'DailyChargeWin/￥1', SURE),
  journey('ADVERTISMENT_CARD', 'buyBtn'),
  journey('CHARGE_DAY_GIFT', 'daysView/buyBtn', refuseClaimAfterPayment, 'TestPayWin/okPayBtn', 'daysView/领取'),
  VIDEO_GIFT,
  VIDEO_FOR_CAT,
  journey(
    'WELFARE_BOX',
    '七日狂欢',
    'tabList/今日礼包',
    'SevenDaysGiftItem#1/免费',
    REWARDS,
    'SevenDaysGiftItem#1/￥6',
  ),
  journey(
    'WELFARE_BOX',
    'SignView/第10天',
    REWARDS,
    () => OrderModule.ins.createOrder(1, 1),
    'TestPayWin/okPayBtn',
    'SignView/第10天',
  ),
  journey(
    'ANSWERING',
    '博闻',
    'sureBtn',
    answerRightly,
    'sureBtn',
    REWARDS,
    answerRightly,
    'sureBtn',
    REWARDS,
    'accBox/prizeCell#1',
  ),

  // The main line
  journey(
    'main',
    'chpaterBox',
    'sweepBtn',
    'HangSweepWin/sweepBtn',
    REWARDS,
    'HangSweepWin/sweepBtn',
    REWARDS,
    'HangSweepWin/sweepBtn',
  ),
  journey('main', ...comeBack, 'OfflineIdleRewardWin/drawBtn'),
  journey('main', () => finishTasks(game.player, 'MISSION'), 'targetSystemView'),
  journey('main', () => finishTasks(game.player, 'TRUNK'), 'taskBarView/clickBox'),

  // The role
  journey('ROLE_AVATAR', '头像框', 'dressList/鎏金', 'wearBtn', '气泡', 'DressItem#2', 'wearBtn'),
  onMiniHost(journey('FISSION_INVITE', '好友升级', 'MilestoneMarker#2/prizeCell')),
  onMiniHost(journey('SUBSCRIBE_GIFT', onMiniGame, 'SubscribeGiftWin/订阅', 'SubscribeGiftWin/领取')),
  onMiniHost(journey('ENSHRINE', () => SdkFacade.favorite(), 'CollectRewardWin/领取')),
  onMiniHost(journey('main', () => SidebarRewardWin.openUI(), 'SidebarRewardWin/去侧边栏', 'SidebarRewardWin/领取')),
  journey('main', () => CreateRoleWin.openUI(), type('CreateRoleWin/input', '柳听风'), 'CreateRoleWin/enterBtn'),
  journey('ROLE_INFO', '改名', type('RoleChangeNameTips/input', '柳听风'), 'changeBtn'),
  journey(
    'ROLE_FIGURE',
    receive('2_1401_100'),
    'RoleFigureItem#5',
    'activeBtn',
    'RoleUnlockWin/确定',
    'RoleFigureView/wearBtn',
  ),
  onMiniHost(
    journey(
      'FISSION_INVITE',
      'firstView/分享',
      'shareBtn',
      REWARDS,
      'firstView/inviteBtn',
      REWARDS,
      '每日邀请',
      'MilestoneMarker#1/prizeCell',
    ),
  ),
];
