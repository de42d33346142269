import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';

/** A slot that is open and empty has no `skillId`. */
export interface SkillRecord {
  skillId?: Id | null | undefined;
  skillLevel: number;
}

export interface SuperPetRecord {
  id: Id;
  baseId: number;
  level: number;
  /** Gathered within the level. */
  exp: number;
  /** The aptitude. */
  intelligence: number;
  battle: boolean;
  activeSkillLevel: number;
  /** Gained by devouring; it may wait for the player to choose its slot. */
  swallowSkill?: SkillRecord | null;
  /** The values by their attribute's place in `INIT_VALUE`. */
  initValues?: Record<number, number>;
  /** The skills by their slot; a locked slot is missing. */
  skillInfo?: Record<number, SkillRecord>;
}

/** Both are 0 in an empty den. */
export interface DenRecord {
  baseId: number;
  endTime: number;
}

export interface HandbookProgress {
  /** The stage of aptitude that is entered for each kind. */
  handbooks: Record<number, number>;
  handbooksExp: number;
  handbooksLevel: number;
}

export interface Handbook extends HandbookProgress {
  /** The best stage ever owned of each kind. */
  historyStars: Record<number, number>;
  /** The levels whose reward was taken. */
  drawGallery: number[];
}

export interface SuperPetInfo extends Handbook {
  /** The open dens. */
  incubateMap: Record<number, DenRecord>;
  /** How many of each book. */
  skillBooks: Record<number, number>;
}

export interface SuperPetLoginData {
  pets?: SuperPetRecord[];
  petInfo?: Partial<SuperPetInfo>;
}

export interface SwallowContent {
  pet: SuperPetRecord;
  skill?: SkillRecord | null;
}

/** Stands for "no slot" in a request: no skill is appointed, or the gained one is given up. */
export const NO_SLOT = -1;

/** `costs` are written into their models before a handler runs. */
type Paid<Content = unknown> = Content & { costs?: RewardRecord[] };

export interface SuperPetCommands {
  [Idx.INFO](): SuperPetLoginData;
  [Idx.INCUBATE](args: { index: number; itemId: number }): Paid<{ info?: DenRecord }>;
  [Idx.OPEN_INCUBATE](args: { index: number }): Paid;
  [Idx.DRAW_INCUBATE](args: { index: number }): RewardRecord[];
  [Idx.HANDBOOK_UP](args: { baseIds: number[] }): HandbookProgress & { rewardResults?: RewardRecord[] };
  [Idx.DRAW_GALLERY_REWARD](args: { configIds: number[] }): RewardRecord[];
  [Idx.SWALLOW](args: { petId: Id; otherPetId: Id; index: number }): Paid<SwallowContent>;
  [Idx.SWALLOW_CONFIRM](args: { petId: Id; index: number }): SuperPetRecord;
  [Idx.INHERIT](args: { petId: Id; otherPetId: Id }): SuperPetRecord;
  [Idx.LEVEL_UP](args: { petId: Id; costNum: number }): Paid<{ pet: SuperPetRecord }>;
  [Idx.BATTLE](args: { petId: Id; battle: boolean }): Bare<number>;
  [Idx.INCUBATE_SPEED_UP](args: { index: number; itemId: number; num: number }): Paid<{ incubateInfo: DenRecord }>;
  [Idx.OPEN_PET_SKILL_SLOT](args: { petId: Id; index: number }): Paid;
  /** `skillBookIds` is one book. */
  [Idx.SKILL_BOOK_LEARN](args: { petId: Id; skillBookIds: number; index: number }): { superPetVo: SuperPetRecord };
  [Idx.SKILL_BOOK_SEAL](args: { petId: Id; index: number }): RewardRecord[];
}
