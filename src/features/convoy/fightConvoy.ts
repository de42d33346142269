import type { PackedReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';

/** What the result shows of an attack. */
export interface AttackFigures {
  addScore: number;
  /** The attack was on a defender, who may win, and not on the cart. */
  isDuel: boolean;
}

/** Plays an attack that the server has decided. */
export function fightConvoy(
  report: PackedReport,
  figures: AttackFigures,
  rewards: readonly RewardRecord[] | null | undefined,
  onEnd?: (isWin?: boolean) => void,
): void {
  const rews = RewardModel.ins.getClientParserList(rewards ?? []);
  BattleRoomMgr.ins.enter(report, onEnd, { rews, ...figures });
}
