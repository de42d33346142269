import type { ThousandContent } from '#features/lottery/thousand/ThousandLotteryParser';
import { ServerClass } from '#framework/ServerClass';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { ThousandLotteryConfigLO } from '#tables/lottery/ThousandLotteryConfigLO';
import { ThousandLotteryPoolConfigLO } from '#tables/lottery/ThousandLotteryPoolConfigLO';
import hang from '../features/hang';
import { activityType } from '../game/activityType';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { amountsOf } from '../game/records';

const CARDS_OF_SLOT = 10;

const stageOf = (activityId: number, round: number) =>
  ThousandLotteryConfigLO.getMultiOne(['activityId', 'round'], [activityId, round]) ?? refuse(ErrorCode.NOT_FOUND);

export default activityType<ThousandContent>({
  type: 'THOUSAND_LOTTERY',
  runs: () => ({ days: 365 }),
  content: () => ({ round: 1 }),
  veteran({ content }) {
    content.round = 7;
  },
  buy({ id, content }, { goodsId: slot }, player) {
    if (slot === null || content.drawList?.[slot]) return refuse('这一组已经抽取');
    const pool = ThousandLotteryPoolConfigLO.getMulti(['poolId'], [stageOf(id, content.round).poolId]);
    // Rewards like any other, but without contents: nobody owns them yet.
    const addition = Array.from({ length: CARDS_OF_SLOT }, () => anyByWeight(pool, ({ odd }) => odd))
      .flatMap(({ rewards }) => amountsOf(rewards))
      .map((card) => ({ ...card, _cls_: ServerClass.REWARD }));
    content.drawList = { ...content.drawList, [slot]: addition };
    player.tell('THOUSAND_DRAW');
    return { addition };
  },
  draw({ id, content }, { itemId: slot }, player) {
    const drawn = content.drawList?.[slot ?? ''] ?? refuse(ErrorCode.NOT_FOUND);
    const cleared = HangBlocksSettingLO.get(player.stateOf(hang).blocksId)?.level ?? 0;
    if (cleared < stageOf(id, content.round).level) refuse('没有领取次数，请通关关卡获得');
    Object.assign(content, { round: content.round + 1, drawList: {} });
    return { rewardResults: player.give(drawn) };
  },
});
