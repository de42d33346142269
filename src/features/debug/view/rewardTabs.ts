import { RewardSO } from '#model/reward/RewardSO';
import { ChatBubbleConfigLO } from '#tables/ChatBubbleConfigLO';
import { CultivationMaterialConfigLO } from '#tables/CultivationMaterialConfigLO';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import { DartsConfigLO } from '#tables/DartsConfigLO';
import { EquipConfigLO } from '#tables/EquipConfigLO';
import { EquipFixedConfigLO } from '#tables/EquipFixedConfigLO';
import { EquipmentBaseConfigLO } from '#tables/EquipmentBaseConfigLO';
import { GemstoneLevelConfigLO } from '#tables/GemstoneLevelConfigLO';
import { IconConfigLO } from '#tables/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/IconOutLineConfigLO';
import { ItemConfigLO } from '#tables/ItemConfigLO';
import { MartialArtsEquipConfigLO } from '#tables/MartialArtsEquipConfigLO';
import { MartialArtsStarConfigLO } from '#tables/MartialArtsStarConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/MartialArtsZhaoShiConfigLO';
import { PetBaseConfigLO } from '#tables/PetBaseConfigLO';
import { RewardItemLO } from '#tables/RewardItemLO';
import { SuperPetConfigLO } from '#tables/SuperPetConfigLO';
import { SuperPetSkillConfigLO } from '#tables/SuperPetSkillConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/SuperPetSkillLevelConfigLO';
import { TitleConfigLO } from '#tables/TitleConfigLO';
import { TreasureBoxConfigLO } from '#tables/TreasureBoxConfigLO';
import { VitalitySettingLO } from '#tables/VitalitySettingLO';

interface Row {
  readonly id: number | string;
}

export interface RewardTab {
  readonly name: string;
  readonly type: number | undefined;
  readonly rewList: readonly RewardSO[];
}

interface Source {
  /** None: the id of each row tells it. */
  readonly type?: RewardTypeCode;
  readonly name: string;
  readonly func: () => readonly Row[];
}

/** A skill that is used by itself has no book. */
const hasBook = ({ skillId }: { skillId: number }) => !SuperPetSkillConfigLO.get(skillId)?.active;

const SOURCES: readonly Source[] = [
  { name: '货币', func: () => RewardItemLO.getAll() },
  { type: RewardTypeCode.ITEM, name: '道具', func: () => ItemConfigLO.getAll() },
  { type: RewardTypeCode.TREASURE_BOX, name: '宝箱', func: () => TreasureBoxConfigLO.getAll() },
  { type: RewardTypeCode.MARTIAL_ARTS, name: '武学', func: () => MartialArtsStarConfigLO.getAll() },
  { type: RewardTypeCode.ZHAO_SHI, name: '招式', func: () => MartialArtsZhaoShiConfigLO.getAll() },
  { type: RewardTypeCode.EQUIP, name: '装备', func: () => EquipConfigLO.getAll() },
  { type: RewardTypeCode.EQUIP, name: '固定装备', func: () => EquipFixedConfigLO.getAll() },
  { type: RewardTypeCode.MARTIAL_ARTS_EQUIP, name: '武学装备', func: () => MartialArtsEquipConfigLO.getAll() },
  { type: RewardTypeCode.PET, name: '侠客', func: () => PetBaseConfigLO.getAll() },
  { type: RewardTypeCode.EQUIPMENT, name: '风物', func: () => EquipmentBaseConfigLO.getAll() },
  { type: RewardTypeCode.DARTS, name: '暗器', func: () => DartsConfigLO.getAll() },
  { type: RewardTypeCode.DARTS_FRAGMENT, name: '暗器碎片', func: () => DartsConfigLO.getAll() },
  { type: RewardTypeCode.GEMSTONE, name: '宝石', func: () => GemstoneLevelConfigLO.getAll() },
  { type: RewardTypeCode.VITALITY, name: '体力', func: () => VitalitySettingLO.getAll() },
  { type: RewardTypeCode.ICON, name: '头像', func: () => IconConfigLO.getAll() },
  { type: RewardTypeCode.CHAT_BUBBLE, name: '气泡', func: () => ChatBubbleConfigLO.getAll() },
  { type: RewardTypeCode.ICON_OUTLINE, name: '外框', func: () => IconOutLineConfigLO.getAll() },
  { type: RewardTypeCode.TITLE, name: '称号', func: () => TitleConfigLO.getAll() },
  { type: RewardTypeCode.CULTIVATION_MATERIAL, name: '潜修素材', func: () => CultivationMaterialConfigLO.getAll() },
  { type: RewardTypeCode.SUPER_PET, name: '新宠物', func: () => SuperPetConfigLO.getAll() },
  {
    type: RewardTypeCode.SUPER_PET_SKILL,
    name: '新宠物技能书',
    func: () => SuperPetSkillLevelConfigLO.getAll().filter(hasBook),
  },
];

/** Every reward that the config tables know, by its kind. */
export function rewardTabs(): RewardTab[] {
  return SOURCES.map(({ type, name, func }) => {
    const rewards = func().map(({ id }) => ({
      type,
      code: Number(id),
      ...(typeof id === 'string' ? partsOf(id) : {}),
    }));
    return {
      name,
      type: type ?? rewards.at(-1)?.type,
      rewList: rewards.map((reward) => new RewardSO(`${reward.type}_${reward.code}_1`)),
    };
  });
}

/** A type's name, which may hold "_" itself, "_" and the code. */
export function partsOf(id: string): { type: RewardTypeCode; code: number } {
  const cut = id.lastIndexOf('_');
  const type = RewardTypeCode[id.slice(0, cut) as keyof typeof RewardTypeCode];
  return { type, code: Number.parseInt(id.slice(cut + 1), 10) };
}
