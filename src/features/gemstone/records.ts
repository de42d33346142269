import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GemstoneModuleIdx as Idx } from '#net/protocol/GemstoneModuleIdx';

/** A stack of gems with one attribute, or one gem with two. */
export interface GemRecord {
  id: number;
  baseId: number;
  level: number;
  /** Of a stack: how many are not inlaid. */
  amount?: number;
  /** For a gem with two attributes. */
  isInlay?: boolean;
}

/** The `onlyId` of the gem in each slot. Its keys are text when they are read. */
export type SlotMap = Record<number, string>;

export interface StyleInfo {
  baseId: number;
  /** The level in effect; −1 while there is none. */
  curLevel: number;
  /** The highest level paid for; −1 before the activation. */
  maxLevel: number;
  active: boolean;
}

export interface GemstoneLoginInfo {
  singleVos: GemRecord[];
  /** The server spells it so. */
  doubledVos: GemRecord[];
  /** The slots and the style of each card, by its id. */
  gemstoneInlayInfo: Record<number, SlotMap>;
  gemstoneStyleInfo: Record<number, StyleInfo>;
}

export interface LevelUpResult {
  successes?: number;
  /** How many of the lower gems are gone. */
  reduce?: number;
  /** The stack of the new level, after the change. */
  vo?: GemRecord;
}

export interface DoubleAttrResult {
  /** None when it failed. */
  gemstoneVo?: GemRecord;
  /** Each of these stacks has lost one gem. */
  costIds?: number[];
}

export interface GemstoneCommands {
  [Idx.INLAY](args: { slotMap: SlotMap }): unknown;
  [Idx.SINGLE_INLAY](args: { maId: number; slot: number; inlayGemId: string }): RewardRecord[];
  [Idx.TYPE_UNLOAD](args: { maId: number }): unknown;
  [Idx.UNLOAD](args: { maId: number; slot: number }): RewardRecord[];
  [Idx.SYNTHESIS](args: { baseId: number; count: number }): { rewards: RewardRecord[] };
  [Idx.LEVEL_UP](args: { gemstoneId: number; num: number }): LevelUpResult;
  [Idx.DOUBLE_ATTR_SYNTHESIS](args: { baseId: number; gemstoneIds: number[] }): DoubleAttrResult;
  [Idx.DECOMPOSE](args: { gemstoneIds: number[] }): unknown;
  [Idx.STYLE_UNLOCK](args: { maId: number; baseId: number }): unknown;
  [Idx.STYLE_LEVEL_UP](args: { maId: number }): unknown;
  [Idx.STYLE_RESET](args: { maId: number }): RewardRecord[];
  [Idx.SELECT_STYLE](args: { maId: number; styleId: number }): Bare<number>;
  [Idx.GEMSTONE_TRANSFORM](args: { gemstoneId: number; targetBaseId: number; amount: number }): {
    rewards: RewardRecord[];
  };
}
