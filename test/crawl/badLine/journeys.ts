import { EditBox } from '#engine/controls/EditBox';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { game, type LoginOptions } from '../../driver/GameDriver';

/** A path to tap, or something else that the player or the world does. */
export type Step = string | (() => unknown);

/** From the login to a tap. Its stages come on top of the crawl's own. */
export interface Way extends Pick<LoginOptions, 'stages' | 'channel'> {
  uiId: string;
  steps: readonly Step[];
}

const SURE = 'ConfirmWin/sureBtn';
const RAISE = 'MartialArtsEquipDetailWin/sureBtn';
const DEN = 'SuperPetIncubateDenItem#5';
const CHANGE = 'SuperPetDevelopSkillChangeScene';
const equipSlot = (place: number) => `MartialArtsEquipEnterItem#${place}`;
const qualityCost = (place: number) => `MartialArtsEquipUpQualityCostItem#${place}/qualityKImg`;
const choosePet = (name: string) => [`SuperPetSurveySelectPetWin/${name}`, 'SuperPetSurveySelectPetWin/sureBtn'];
const REWARDS = () => game.closeRewards();
const receive = (things: string) => () =>
  game.player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, game.player.give(things));
const type = (path: string, text: string) => () => Object.assign(game.node(path).getComponent(EditBox) ?? {}, { text });

/** "UI_ID stage stage", then the steps. */
function journey(start: string, ...steps: Step[]): Way {
  const [uiId = '', ...stages] = start.split(' ');
  return { uiId, stages, steps };
}

const onMiniHost = (way: Way): Way => ({ ...way, channel: 'mini' });

/** To the requests that tapping about does not reach: they need choices in the right order, typing, or another stage. */
export const JOURNEYS: readonly Way[] = [
  // Martial arts
  journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', 'speedBtn', 'MartialArtsOneKeyUpStarWin/onekeyBtn'),
  journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', '分解', '一键选择', 'sureBtn'),
  journey('MARTIAL_ARTS_UPGRAD', 'MartialArtsZhaoshiEnterItem#2', '穿戴#1', '天人合一', '卸下'),
  journey('MARTIAL_ARTS_ENTER', '心法', '燕回诀', 'MartialArtsZhaoshiStageWin/upBtn'),
  journey('MARTIAL_ARTS_HANDBOOK', '一键激活', '一键升级'),
  journey('MARTIAL_ARTS_HANDBOOK', 'handbookRewBtn', '拳掌造诣', 'MartialArtsProwessActivateWin/升级'),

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
    'clickBox/赤血',
    'levelMenu/selectBtn',
    'clickBox/5级',
    'MartialArtsGemstoneChangeItem#2',
    SURE,
    'MarGemstoneChangeTypeWin/changeBtn',
    'MarGemstoneTransformTypeItem#1',
    'MarGemstoneChangeTypeWin/sureBtn',
  ),

  // Companions and spirit pets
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

  // Gear, souls, hidden weapons, wings, meridians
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
  journey('WING', 'oneKeyUpgradeBtn', 'oneKeyUpgradeBtn', '升阶'),
  journey('WING wingNoSkin', 'changeBtn', 'WingSkinStarItem#4', 'sureBtn', 'wearBtn', 'WingSkinWin/upgradeBtn'),
  journey(
    'VEIN',
    'composeBtn',
    'VeinItemComposeWin/VeinElixirItem#1',
    'VeinElixirBoxItem#2',
    'VeinItemComposeWin/composeBtn',
  ),
  journey('VEIN', '督脉', 'chongAcupointsBtn', '温养穴位'),

  // The role
  journey('ROLE_INFO', '改名', type('RoleChangeNameTips/input', '风清扬'), 'changeBtn'),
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
