import { type AnyClass, ClassRegistry } from '#engine/scene/ClassRegistry';
import { TipsType } from './TipsType';

/** The views of the tips by their class names; the views belong to the features that they explain. */
const VIEWS: Readonly<Partial<Record<TipsType, string>>> = {
  [TipsType.REWARD_DETAIL]: 'RewardView',
  [TipsType.PET_BUFF_TIPS]: 'PetBuffTips',
  [TipsType.PET_MARTIAL_ARTS_DETAIL]: 'PetMartialArtsDetailTips',
  [TipsType.IMMORTAL_VIEW]: 'ImmortalTips',
  [TipsType.IMMORTAL_SKILL_VIEW]: 'ImmortalSkillTips',
  [TipsType.EQUIP_EMPTY_TIPS]: 'EquipEmptyView',
  [TipsType.MAIN_LINE_MAX_QUALITY_DETIAL_VIEW]: 'MainLineMaxQualityDetailTips',
  [TipsType.BATTLE_BUFF_DETAIL_TIPS]: 'BattleBuffDetailView',
  [TipsType.DIFFICULTY_RATING_TIPS]: 'DifficultyRatingTips',
  [TipsType.SKILL_BUFF_TIPS]: 'SkillBuffTips',
  [TipsType.BARRAGE_DETAIL_TIPS]: 'BarrageTips',
  [TipsType.BARRAGE_SETTING_TIPS]: 'BarrageSettingTips',
  [TipsType.GEMSTONE_DETAIL_TIPS]: 'GemstoneDetailTips',
  [TipsType.GEMSTONE_COMPSITE_SELECT]: 'GemstoneCompositeSelectTips',
  [TipsType.ATRRIBUT_DETAIL]: 'AttrDetailTips',
  [TipsType.CUT_A_KNIFE_SEND_TIPS]: 'CutAKnifeSendTips',
  [TipsType.TEAM_DUNGEON_INVITE_CHANNEL]: 'TeamDungeonInviteChannelView',
  [TipsType.MARTIAL_ARTS_STYLE_DETAIL_TIPS]: 'MartialArtsStyleDetailTips',
  [TipsType.MAR_GEMSTONE_COST_SELECT_VIEW]: 'MarGemstoneCostSelectTips',
  [TipsType.MAR_GEMSTONE_TRANSFORM_VIEW]: 'MarGemstoneTransformTips',
  [TipsType.GROUP_FIGHTING_FIRST_STAGE_REW_VIEW]: 'GroupFightingFirstStageRewTips',
  [TipsType.MARTIAL_ARTS_EQUIP_STAGE_EXTRA_VIEW]: 'MartialArtsEquipStageExtraTips',
  [TipsType.MARTIAL_ARTS_CAMP_DETAIL_VIEW]: 'MartialArtsGoodOrEvilDetailView',
  [TipsType.MARTIAL_ARTS_CAMP_ATTRIBUTE_DETAIL_VIEW]: 'MartialArtsCampAttrDetailTips',
  [TipsType.MAIN_STORAGE_TIPS]: 'MainStorageDrawerView',
  [TipsType.PLAYER_AVATAR_DETAIL_VIEW]: 'PlayerAvatarDetailTips',
  [TipsType.PET_DUNGEON_BUFF_DETAIL_VIEW]: 'PetDungeonBuffDetailTips',
  [TipsType.PET_DUNGEON_PET_DETAIL_VIEW]: 'PetDungeonMainPetDetailView',
};

/** Which view shows the details of which kind of thing. */
export class TipsReg {
  static tipsCls(type: TipsType): AnyClass | undefined {
    const name = VIEWS[type];
    return name === undefined ? undefined : ClassRegistry.byName(name);
  }
}
