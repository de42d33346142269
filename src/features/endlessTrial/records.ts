import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EndlessModuleIdx as Idx } from '#net/protocol/EndlessModuleIdx';

/** A buff, offered or held. */
export interface EndlessBuffLvVo {
  buffId: number;
  buffLv: number;
  /** 2 to 5. */
  quality: number;
}

/** The buffs that are held, by the ids of their cells. */
export type EndlessCells = Readonly<Record<number, EndlessBuffLvVo>>;

/** Which buffs the player prefers: their ids by priority, 1 first. */
export type EndlessPresetMap = Readonly<Record<number, number>>;

export interface EndlessInfoVo {
  /** The highest tier that was ever cleared. */
  historyTierId: number;
  /** The highest one of today's climb. */
  maxTierId: number;
  /** Buffs that the player may still choose, apart from an offer that came with a victory. */
  selectTimes: number;
  /** The offer, of which one buff can be taken. Undefined: there may be one; see `EndlessBuffs.isOfferKnown`. */
  buffPoolList: readonly EndlessBuffLvVo[] | null | undefined;
  cellMap: EndlessCells;
  /** Today's quick challenge is used. */
  layerStatus: boolean;
  /** The stage rewards that are drawn. */
  drawStage?: number[];
}

/** The server's verdict on a battle. */
export interface EndlessVerdict {
  isWin?: boolean;
  /** The buffs that the victory offers. */
  lvVoList?: readonly EndlessBuffLvVo[] | null;
  rewardResults?: RewardRecord[];
}

export interface QuickChallenge {
  /** How far it has led. */
  tireId: number;
  selectTimes?: number;
  rewardResults: RewardRecord[];
}

export interface EndlessCommands {
  [Idx.OPEN_CHANCE](): QuickChallenge;
  /** The server knows which tier is next. */
  [Idx.CHALLENGE](): { battleInitInfo: BattleInitInfo };
  /** `index`: the place in the offer. */
  [Idx.SELECT_BUFF](args: { index: number; cellId: number }): { cellId: number; buffId: EndlessBuffLvVo };
  [Idx.GIVE_BUFF](): Bare<number>;
  [Idx.GET_SELECT_BUFFS](): EndlessBuffLvVo[] | null;
  /** `layer`: the id of the stage reward. */
  [Idx.DRAW_STAGE_REWARD](args: { layer: number }): RewardRecord[];
  [Idx.SELECT_PRESETS](args: { buffIds: EndlessPresetMap }): Bare<number>;
  [Idx.ONE_KEY_SELECT](): EndlessCells;
}
