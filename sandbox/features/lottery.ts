import type {
  DrawRow,
  LotteryCommands,
  LotteryInfo,
  LotteryRecord,
  ThemeContent,
} from '#features/lottery/recruit/records';
import { LotteryModuleIdx as Idx } from '#net/protocol/LotteryModuleIdx';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { LotteryScoreGiftConfigLO } from '#tables/lottery/LotteryScoreGiftConfigLO';
import { LotteryScoreGiftPreviewConfigLO } from '#tables/lottery/LotteryScoreGiftPreviewConfigLO';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { LotteryThemeRewardConfigLO } from '#tables/lottery/LotteryThemeRewardConfigLO';
import { LotteryWishBaseConfigLO } from '#tables/lottery/LotteryWishBaseConfigLO';
import { LotteryWishTargetConfigLO } from '#tables/lottery/LotteryWishTargetConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import lotteryTheme from '../activities/lotteryTheme';
import { anyByWeight, anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf } from '../game/records';
import { ARTS_SCORE, artsOfStar, Ticket } from '../tables/lottery/pools';
import { firstStarId, MARTIAL_ARTS } from '../tables/martialArts/martialArts';
import { COMPANIONS } from '../tables/pet/companions';
import { activityOf, isRunning } from './activity';
import advertisement from './advertisement';
import martialArts from './martialArts';
import pet from './pet';
import { hasLevelFor } from './player';
import { countPast } from './task';

type Draws = { [Field in keyof LotteryInfo]-?: NonNullable<LotteryInfo[Field]> };

const SCORE_OF_A_DRAW = 10;
/** The fragments for a companion who has joined already. */
const SPARE_FRAGMENTS = 10;
/** The arts of five stars, which a building of the homestead makes more likely. */
const FIVE_STARS = artsOfStar(5).map(({ id }) => firstStarId(id));

function recordOf({ records }: Draws, type: string): LotteryRecord {
  records[type] ??= { id: Object.keys(records).length + 1, notHitTimes: 0, total: 0, specialRewardTimes: 0 };
  return records[type];
}

function setDrawn(draws: Draws, type: string, total: number, notHitTimes: number): LotteryRecord {
  return Object.assign(recordOf(draws, type), { total, notHitTimes, specialRewardTimes: notHitTimes });
}

export default feature<Draws, LotteryCommands>({
  module: Idx.MODULE,
  state: () => ({ records: {}, scoreMap: {}, wishMap: {}, wishDrawCntMap: {}, lotteryDailyTimes: {} }),
  stages: {
    /** The next large draw of the tower and of the companions hits the guarantee; that of the wish pool unlocks it. */
    veteran(draws, player) {
      const log = (times: number, artId: number) => ({
        times,
        reward: { type: 'MARTIAL_ARTS', code: firstStarId(artId), amount: 1 },
      });
      countPast(player, 'LOTTERY_ARTS', 174);
      setDrawn(draws, 'MARTIAL_ARTS', 174, 53).specialRewardLogs = [log(23, 33), log(60, 24), log(38, 8)];
      setDrawn(draws, 'MARTIAL_ARTS_WISH', 12, 12);
      setDrawn(draws, 'ZHAO_SHI', 44, 44);
      setDrawn(draws, 'PET_LOTTERY', 37, 37);
      draws.scoreMap[ARTS_SCORE] = 940;
      player.give(`2_${Ticket.ARTS}_2,2_${Ticket.CAMP}_5,2_${Ticket.WISH}_2,2_${Ticket.MOVE}_12`);
      player.give(`2_${Ticket.COMPANION}_12`);
    },
    rich(_draws, player) {
      player.give(`2_${Ticket.ARTS}_24,2_${Ticket.WISH}_13`);
    },
  },
  newDay(draws) {
    draws.lotteryDailyTimes = {};
  },
  answers: {
    [Idx.GET_INFO]: (draws) => draws,
    [Idx.LOTTERY](draws, { id }, player) {
      const row = LotteryConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
      const theme = themeOf(row.themeId, player);
      if (row.themeId && !theme) refuse('活动已结束');
      if (!row.costs) useViewing(draws, row, player);
      const costs = player.take(row.costs);
      const showResult = Array.from({ length: row.actions }, () => drawOnce(draws, row, player));
      const fixed = player.give(row.rewards);
      const rewardResult = [...fixed, ...showResult.flatMap((thing) => player.give(granted(thing, player)))];
      const score = row.scoreType ? (draws.scoreMap[row.scoreType] ?? 0) + SCORE_OF_A_DRAW * row.actions : 0;
      if (row.scoreType) draws.scoreMap[row.scoreType] = score;
      if (theme) theme.score += row.value;
      player.tell(row.type.startsWith('MARTIAL_ARTS') ? 'LOTTERY_ARTS' : `LOTTERY_${row.type}`, row.actions);
      const { wishDrawCntMap } = draws;
      return { costs, score, record: recordOf(draws, row.type), wishDrawCntMap, rewardResult, showResult };
    },
    [Idx.DRAW_SCORE_GIFT]({ scoreMap }, { id, index }, player) {
      const gift = LotteryScoreGiftConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
      const choice = LotteryScoreGiftPreviewConfigLO.getMultiOne(
        ['scoreType', 'rewardId'],
        [id, gift.rewardsId?.[index] ?? 0],
      );
      const rewards = amountsOf(choice?.rews ?? refuse(ErrorCode.NOT_FOUND));
      const score = (scoreMap[id] ?? 0) - gift.score;
      if (score < 0) refuse('积分不足');
      scoreMap[id] = score;
      return { score, rewardResults: player.give(anyOf(rewards)) };
    },
    [Idx.WISH]({ wishMap }, { configId, cancel }) {
      const { parameter } = LotteryWishTargetConfigLO.get(configId) ?? refuse(ErrorCode.NOT_FOUND);
      if (cancel) delete wishMap[parameter];
      else wishMap[parameter] = configId;
      return null;
    },
    [Idx.DRAW_THEME_REWARD](_draws, { themeRewardIds }, player) {
      const drawIds = [...new Set(themeRewardIds)];
      const due = drawIds.map((id) => {
        const row = LotteryThemeRewardConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
        const theme = themeOf(row.themeId, player) ?? refuse('活动已结束');
        if (theme.score < row.score || theme.hadDrawThemeReward?.includes(id)) refuse('奖励不可领取');
        return { row, theme };
      });
      for (const { row, theme } of due) theme.hadDrawThemeReward = [...(theme.hadDrawThemeReward ?? []), row.id];
      return { rewardResults: due.flatMap(({ row }) => player.give(row.rewards)), drawIds };
    },
  },
});

/** What the player has done in a theme that is running. */
function themeOf(themeId: number, player: Player): ThemeContent | undefined {
  const id = LotteryThemeConfigLO.get(themeId)?.activityId ?? 0;
  return isRunning(player, id) ? activityOf(player, lotteryTheme, id).content : undefined;
}

/** Each video that was watched to its end pays for one draw, in any pool of its placement. */
function useViewing({ lotteryDailyTimes }: Draws, row: DrawRow, player: Player): void {
  const rows = LotteryConfigLO.getMulti(['advertisement'], [row.advertisement]);
  const used = rows.reduce((sum, { id }) => sum + (lotteryDailyTimes[id] ?? 0), 0);
  if (used >= (player.stateOf(advertisement).viewTimes[row.advertisement] ?? 0)) refuse('请先看完广告');
  lotteryDailyTimes[row.id] = (lotteryDailyTimes[row.id] ?? 0) + row.actions;
}

/** What the player can win now: the odds leave out what needs a higher level. */
function lotsOf({ chooseType }: DrawRow, player: Player) {
  const extra = player.privilege('LOTTERY', chooseType) / FIVE_STARS.length;
  return LotteryThemeOddConfigLO.getMulti(['themeId'], [chooseType]).flatMap(({ rews, pros, spFilter }) => {
    const locked = (spFilter?.keys ?? []).filter((condition) => !hasLevelFor(condition, player));
    const hidden = locked.flatMap((condition) => spFilter?.get(condition) ?? []);
    return amountsOf(rews)
      .map((thing, index) => ({
        thing,
        chance: (pros?.[index] ?? 0) + (FIVE_STARS.includes(thing.code) ? extra : 0),
      }))
      .filter(({ thing }) => !hidden.includes(thing.code));
  });
}

/** The odds begin with the best rewards, which share a chance: the guarantee is any of them. */
function drawOnce(draws: Draws, row: DrawRow, player: Player): Amount {
  const lots = lotsOf(row, player);
  const best = lots.filter(({ chance }) => chance === lots[0]?.chance);
  const record = recordOf(draws, row.type);
  const times = record.notHitTimes + 1;
  const isGuaranteed = times >= row.notHitTimes;
  const wish = dueWish(draws, row.activityId, row.notHitTimes - times);

  const usual = record.total === 0 ? lots.filter(({ thing }) => isFirstPrize(thing, player)) : lots;
  const lot = isGuaranteed ? anyOf(best) : anyByWeight(usual.length > 0 ? usual : lots, ({ chance }) => chance);
  const isHit = !wish && best.includes(lot);
  setDrawn(draws, row.type, record.total + 1, isHit ? 0 : times);
  if (isHit) record.specialRewardLogs = [{ times, reward: lot.thing }, ...(record.specialRewardLogs ?? [])];
  return wish ?? lot.thing;
}

/**
 * The first draw of a pool is no material and nothing that the player owns. Of the martial arts it is a strong one that
 * strikes: the next task asks for it.
 */
function isFirstPrize(thing: Amount, player: Player): boolean {
  const { type, code } = thing;
  if (type !== 'MARTIAL_ARTS') return type !== 'ITEM' && granted(thing, player) === thing;
  return MARTIAL_ARTS.some((art) => firstStarId(art.id) === code && art.star > 3 && art.power > 0);
}

/** Counts the draw for the pool's wish. A wish whose last draw would be the guarantee's comes one draw before. */
function dueWish({ wishMap, wishDrawCntMap }: Draws, key: number, untilGuarantee: number): Amount | undefined {
  const reward = LotteryWishTargetConfigLO.get(wishMap[key] ?? 0)?.reward;
  if (!reward) return undefined;
  const count = (wishDrawCntMap[key] ?? 0) + 1;
  const left = (LotteryWishBaseConfigLO.get(key)?.wishTimes ?? 0) - count;
  const isDue = untilGuarantee > 0 && left <= Number(untilGuarantee === 1);
  wishDrawCntMap[key] = isDue ? 0 : count;
  return isDue ? amountsOf(reward)[0] : undefined;
}

/** What can be owned only once comes as fragments the second time. */
function granted(thing: Amount, player: Player): Amount {
  if (thing.type === 'PET' && player.stateOf(pet).petVoList.some(({ baseId }) => baseId === thing.code)) {
    return {
      type: 'ITEM',
      code: COMPANIONS.find(({ id }) => id === thing.code)?.fragment ?? 0,
      amount: SPARE_FRAGMENTS,
    };
  }
  if (thing.type === 'ZHAO_SHI' && player.stateOf(martialArts).zhaoShiInfoMap[thing.code]) {
    return amountsOf(MartialArtsZhaoShiConfigLO.get(thing.code)?.fragmentRewards)[0] ?? thing;
  }
  return thing;
}
