import type { Achiever } from '#features/firstAchieve/FirstAchieveModel';
import type { Bare, Id } from '#framework/requests/Commands';
import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';

/** The side that a card has taken, and what was raised on the way there. */
export interface CampInfo {
  baseId?: number;
  level?: number;
  campAttrInfoMap?: Record<number, number>;
}

/** One owned card. */
export interface CardRecord {
  id: number;
  baseId: number;
  level: number;
  stage: number;
  star: number;
  tierLv: number;
  /** Worn pieces by their type. */
  equipIds?: Record<number, number>;
  /** Cultivation materials by their slot, and how many of each were placed. */
  materialIds?: Record<number, number>;
  material2Num?: Record<number, number>;
  /** Only the cards of other players bring it; the player's own stands in `campInfoMap`. */
  campInfo?: CampInfo;
}

/** The card in each filled slot. */
export type SlotMap = Record<number, number>;

export interface DeployLineup {
  mainSlot2Id: SlotMap;
  assistSlot2Id: SlotMap;
}

export interface MoveRecord {
  zhaoShiId: number;
  lv: number;
  stage: number;
  /** The card that wears it. */
  maId?: number | null;
}

/** An attribute that a stage has added to a piece. Without `fixedValue`, the attribute's id, it is a blank place. */
export interface EquipExtraAttr {
  fixedValue?: string | null;
  level: number;
}

/** One owned piece of equipment. */
export interface EquipRecord {
  id: number;
  baseId: number;
  level: number;
  /** Gathered towards the next level. */
  exp?: number;
  stage: number;
  /** The card that wears it. */
  wearId?: number | null;
  equipAttrs?: EquipExtraAttr[];
  /** What a wash has drawn, until it is taken. */
  washEquipAttrs?: EquipExtraAttr[];
}

export interface MartialArtsLoginInfo extends DeployLineup {
  vos: CardRecord[];
  /** Two maps by kind: the star that the handbook shows, and the highest that a card has had. */
  handbooks: Record<number, number>;
  historyStars: Record<number, number>;
  mastery2Lv: Record<string, number>;
  mastery2Exp: Record<string, number>;
  drawGallery: number[];
  campInfoMap: Record<number, CampInfo>;
  campHistoryLv: Record<number, number>;
  cultivationHistoryLv: Record<number, number>;
  equipSmeltLevel: number;
  equipSmeltExp: number;
  skins: number[];
  wearSkinMap: Record<number, number>;
  equipVos: EquipRecord[];
  zhaoShiInfoMap: Record<number, MoveRecord>;
  /** The first players to reach each achievement of a kind. */
  achievementInfos: { id: number; firstAchieveMap: Record<number, Id> }[];
  drawAchievement: Record<number, number[]>;
}

/** One unit to be spent: a card or an item that stands in for one. The other field is empty. */
export interface UpStarCostParam {
  martialArtsId: number | null;
  itemId: number | null;
}

export interface StarUpParam {
  id: number;
  /** One list for each card cost of the star's row. */
  costIds: UpStarCostParam[][];
}

/** Raises `num` cards of one kind to `upStar`. The lists pay the costs that name a kind, only a type, and neither. */
export interface OneKeyStarUpParam {
  maId: number;
  upStar: number;
  num: number;
  costBaseIds: UpStarCostParam[];
  typeCostIds: UpStarCostParam[];
  allCostIds: UpStarCostParam[];
}

/** The items that a request has taken; they are written off before its reply is handled. */
interface Paid {
  costs?: readonly RewardRecord[];
}

export interface StarUpResult extends Paid {
  /** The cards that are gone. */
  costIds?: number[];
  martialArtsVos?: CardRecord[];
  rewardResults?: RewardRecord[];
}

export interface HandbookResult {
  handbooks: Record<number, number>;
  mastery2Exp: Record<string, number>;
  rewardResults?: RewardRecord[];
}

export interface MoveLevels extends Paid {
  zhaoShi2Lv: Record<number, number>;
}

export interface MoveStages extends Paid {
  zhaoShi2Stage: Record<number, number>;
}

export interface EquipWearParam {
  id: number;
  wearIds: number[];
}

export interface OneKeyRefineResult extends Paid {
  /** The pieces that gained a level. */
  equipChanges?: { id: number }[];
  equips?: EquipRecord[];
}

export type WashResult = Paid;

export interface FirstAchiever {
  achievementId: number;
  playerBaseVo: Achiever;
}

export interface AchievementArrival {
  baseId: number;
  achievementIds: number[];
  playerId: Id;
}

export interface MartialArtsCommands {
  /** `level` is the number of levels to add. */
  [Idx.LEVEL_UP](args: { maId: number; level: number }): Paid & { vo: CardRecord };
  [Idx.UP_TOP](args: { maId: number }): Paid & { level: number; stage: number };
  [Idx.STAGE_UP](args: { maId: number; costIds: UpStarCostParam[] }): Paid;
  [Idx.STAR_UP](args: { params: StarUpParam[] }): StarUpResult;
  [Idx.ONE_KEY_STAR_UP](args: OneKeyStarUpParam): StarUpResult;
  [Idx.RESET](args: { maIds: number[] }): CostAndReward;
  [Idx.MA_DECOMPOSE](args: { maIds: number[] }): RewardRecord[];
  [Idx.MA_ROLLBACK](args: { maIds: number[] }): CostAndReward;
  [Idx.DEPLOY](args: { deployParam: DeployLineup }): Bare<number>;

  /** Without kinds: all that can be. */
  [Idx.ACTIVE_HANDBOOK](args: { baseIds: number[] | null }): HandbookResult;
  [Idx.HANDBOOK_UP](args: { baseIds: number[] | null }): HandbookResult;
  [Idx.DRAW_GALLERY_REWARD](args: { galleryId: number }): RewardRecord[];
  [Idx.ACTIVE_MASTERY_GALLERY](args: { type: string; level: number }): Bare<number>;
  [Idx.DRAW_ACHIEVEMENT_REWARD](args: { achievementId: number }): RewardRecord[];
  [Idx.GET_ACHIEVEMENT_INFO](args: { baseId: number }): FirstAchiever[];

  [Idx.ZHAOSHI_UP_LV](args: { zhaoShiIds: number[]; oneKey: boolean }): MoveLevels;
  [Idx.ZHAOSHI_UP_STAGE](args: { zhaoShiIds: number[]; oneKey: boolean }): MoveStages;
  [Idx.ZHAOSHI_USE](args: { zhaoShiId2MaId: Record<number, number> }): unknown;
  [Idx.ZHAOSHI_TAKE_OFF](args: { zhaoShiIds: number[] }): Bare<number>;

  [Idx.EQUIP_WEAR](args: { param: EquipWearParam[] }): Bare<number>;
  [Idx.EQUIP_TAKE_OFF](args: { equipIds: number[] }): Bare<number>;
  [Idx.EQUIP_REFINE](args: { equipId: number; useItems: Record<number, number> }): Paid & { equip: EquipRecord };
  [Idx.EQUIP_ONEkEY_REFINE](args: { mId: number }): OneKeyRefineResult;
  [Idx.EQUIP_DECOMPOSE](args: { equipIds: number[] }): {
    equipSmeltLevel?: number;
    equipSmeltExp?: number;
    rewardResult: RewardRecord[];
  };
  [Idx.EQUIP_STAGE_UP](args: {
    equipId: number;
    itemId: number | null;
  }): Paid & { hit: boolean; martialArtsEquipVo: EquipRecord };
  [Idx.EQUIP_QUALITY_UP](args: { equipId: number; costEquipIds: number[] }): Paid & { martialArtsEquipVo: EquipRecord };
  [Idx.WASH_ATTRS_EQUIP](args: { equipId: number }): WashResult;
  [Idx.CHANGE_ATTRS_EQUIP](args: { equipId: number }): Bare<number>;

  [Idx.CAMP_ATTR_ACTIVE](args: { maId: number; campAttrId: number; costIds: UpStarCostParam[][] }): Paid;
  [Idx.CAMP_CHOOSE](args: { maId: number; baseId: number }): Paid;
  [Idx.CAMP_LEVEL_UP](args: { maId: number }): Paid;
  [Idx.CAMP_RESET](args: { maId: number }): CostAndReward;

  [Idx.ACTIVE_SKIN](args: { skinIds: number[] }): Paid;
  [Idx.WEAR_SKIN](args: { maId: number; skinId: number }): Bare<number>;
  [Idx.CONDITION_ACTIVE_SKIN](): number[];
}
