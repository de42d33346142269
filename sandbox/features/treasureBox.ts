import type { TreasureBoxCommands, TreasureBoxInfo } from '#features/treasureBox/records';
import { TreasureBoxModuleIdx as Idx } from '#net/protocol/TreasureBoxModuleIdx';
import { anyOf } from '../game/anyOf';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, merged } from '../game/records';
import { build } from '../homestead/estate';
import { BOXES, boxes } from '../tables/treasureBox/boxes';
import homestead from './installation';

const kindOf = (id: number) => BOXES[id - 1] ?? refuse('没有这种宝匣');
const VETERAN_BOXES = [64, 12, 5, 3, 0];

/** The score box is one of each kind in turn. */
function takeScoreBox(chests: TreasureBoxInfo): string {
  const kind = chests.scoreBoxId;
  if (chests.score < chests.obtainScoreBoxCost) refuse('积分不足');
  chests.score -= chests.obtainScoreBoxCost;
  chests.scoreBoxId = (kind % BOXES.length) + 1;
  chests.obtainScoreBoxCost = kindOf(chests.scoreBoxId).price;
  return boxes(kind, 1);
}

function answer({ score, scoreBoxId, obtainScoreBoxCost }: TreasureBoxInfo, won: readonly string[], player: Player) {
  return {
    curScore: score,
    scoreBoxId,
    obtainScoreBoxCost,
    rewardResults: player.give(merged(won.flatMap((each) => amountsOf(each)))),
  };
}

export default feature<TreasureBoxInfo, TreasureBoxCommands>({
  module: Idx.MODULE,
  state: () => ({ boxId2Amount: {}, score: 0, scoreBoxId: 1, obtainScoreBoxCost: kindOf(1).price }),
  stages: {
    veteran(chests, player) {
      for (const [index, amount] of VETERAN_BOXES.entries()) if (amount > 0) player.give(boxes(index + 1, amount));
      Object.assign(chests, { score: 180, scoreBoxId: 3, obtainScoreBoxCost: kindOf(3).price });
    },
    noBoxes(chests) {
      Object.assign(chests, { boxId2Amount: {}, score: 0 });
    },
    /** A treasury that adds to all that boxes hold. */
    treasury(_chests, player) {
      build(player.stateOf(homestead), player, 6, 1, 15);
    },
    /** Enough score for many boxes at once. */
    boxScore(chests) {
      chests.score = 2400;
    },
  },
  holds: {
    TREASURE_BOX: {
      change({ boxId2Amount }, code, amount) {
        const left = (boxId2Amount[code] ?? 0) + amount;
        if (left < 0) return null;
        boxId2Amount[code] = left;
        return { ...kindOf(code), amount: left };
      },
    },
  },
  answers: {
    [Idx.OPEN_BOX](chests, { boxId, amount }, player) {
      const { finds, score } = kindOf(boxId);
      const costs = player.take(boxes(boxId, amount));
      const found = merged(Array.from({ length: amount }, () => amountsOf(anyOf(finds))).flat());
      const share = 1 + player.privilege('BOX_ADDITION', boxId);
      const rewards = found.map((each) =>
        each.type === 'MARTIAL_ARTS' ? each : { ...each, amount: Math.round(each.amount * share) },
      );
      chests.score += score * amount;
      player.tell('OPEN_BOX', amount);
      player.tell('TREASURE_BOX', amount);
      return { obtainExp: score * amount, rewardResults: player.give(rewards), costs };
    },
    [Idx.EXCHANGE_BOX]: (chests, _args, player) => answer(chests, [takeScoreBox(chests)], player),
    [Idx.ONE_KEY_EXCHANGE_BOX](chests, _args, player) {
      const won = [takeScoreBox(chests)];
      while (chests.score >= chests.obtainScoreBoxCost) won.push(takeScoreBox(chests));
      return answer(chests, won, player);
    },
  },
});
