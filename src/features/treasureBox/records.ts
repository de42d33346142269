import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TreasureBoxModuleIdx as Idx } from '#net/protocol/TreasureBoxModuleIdx';

/** The score box: the one that the score pays for next. */
interface ScoreBox {
  /** The kind of box. */
  scoreBoxId: number;
  obtainScoreBoxCost: number;
}

/** The login data. */
export interface TreasureBoxInfo extends ScoreBox {
  /** How many of each kind the player has. */
  boxId2Amount: Record<string, number>;
  score: number;
}

export interface OpenedBoxes {
  /** The score that they brought. */
  obtainExp: number;
  rewardResults: RewardRecord[];
  /** The boxes themselves. */
  costs: RewardRecord[];
}

export interface ExchangedBox extends ScoreBox {
  curScore: number;
  /** The boxes that the score has paid for. */
  rewardResults: RewardRecord[];
}

export interface TreasureBoxCommands {
  [Idx.OPEN_BOX](args: { boxId: number; amount: number }): OpenedBoxes;
  [Idx.EXCHANGE_BOX](): ExchangedBox;
  [Idx.ONE_KEY_EXCHANGE_BOX](): ExchangedBox;
}
