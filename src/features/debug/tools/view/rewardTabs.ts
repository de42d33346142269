import { RewardSO } from '#model/reward/RewardSO';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { EquipFixedConfigLO } from '#tables/gear/EquipFixedConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { RewardItemLO } from '#tables/item/RewardItemLO';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';

interface Row {
  readonly id: number | string;
}

export interface RewardTab {
  readonly name: string;
  readonly type: number | undefined;
  readonly rewList: readonly RewardSO[];
}

interface Source {
  /** Absent when the id of each row tells it. */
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
