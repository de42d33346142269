import { beforeEach, expect, test } from 'vitest';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { ChargeDayGiftBaseConfigLO } from '#tables/gifts/ChargeDayGiftBaseConfigLO';
import { ChargeDayGiftConfigLO } from '#tables/gifts/ChargeDayGiftConfigLO';
import { ChoiceRewardGroupConfigLO } from '#tables/gifts/ChoiceRewardGroupConfigLO';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { CustomGiftConfigLO } from '#tables/gifts/CustomGiftConfigLO';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { SuperValueBaseConfigLO } from '#tables/gifts/SuperValueBaseConfigLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { SevenDayRewardsConfigLO } from '#tables/sevenDay/SevenDayRewardsConfigLO';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { RiseSteadilyRewardConfigLO } from '#tables/smallEvents/RiseSteadilyRewardConfigLO';
import { useSampleTables } from '#test/useTables';
import { amountsOf, type Things } from '../../game/records';
import { TICKET_PRICES } from '../lottery/pools';
import { GOLD_OF_YUAN } from '../shop/prices';

const COPPER_OF_GOLD = 2000;

beforeEach(() => useSampleTables());

/** What one of each thing costs in gold: in the shop that lists it first, or as a prize by its chance. */
function readPrices(): Map<string, number> {
  const prices = new Map([
    ['CURRENCY_0', 1 / COPPER_OF_GOLD],
    ['CURRENCY_1', 1],
  ]);
  const [[, ticket]] = TICKET_PRICES;
  for (const { odd, rews } of LotteryThemeOddConfigLO.getMulti(['themeId'], ['MARTIAL_ARTS']))
    for (const { type, code } of amountsOf(rews)) if (type !== 'ITEM') prices.set(`${type}_${code}`, ticket / odd);
  for (const { rewards, costs } of GoodsSettingLO.getAll()) {
    const [thing, cost] = [amountsOf(rewards)[0], amountsOf(costs)[0]];
    const key = `${thing?.type}_${thing?.code}`;
    if (thing && cost?.type === 'CURRENCY' && !prices.has(key)) prices.set(key, worthOf(costs, prices) / thing.amount);
  }
  return prices;
}

const worthOf = (things: Things, prices: ReadonlyMap<string, number>) =>
  amountsOf(things).reduce((sum, { type, code, amount }) => sum + amount * (prices.get(`${type}_${code}`) ?? 0), 0);

const inMoney = (chargeId: number) => (ChargeGoodsLO.get(chargeId)?.price ?? 0) * (GOLD_OF_YUAN / 100);
const percent = (text: string) => Number.parseFloat(text) / 100;
/** "4折": four tenths of the price. */
const timesOf = (discount: string) => 10 / Number.parseFloat(discount);

/** The cheapest thing of a group: a player who doesn't look at prices may pick it. */
const cheapestOf = (group: number, prices: ReadonlyMap<string, number>) =>
  ChoiceRewardGroupConfigLO.getMulti(['group'], [group])
    .map(({ reward }) => (reward ? [reward] : []))
    .sort((a, b) => worthOf(a, prices) - worthOf(b, prices))[0] ?? [];

type Gift = [name: string, rewards: Things, price: number, claimed: number];

test('no gift is worth less than its percentage or its crossed-out price says', () => {
  const prices = readPrices();
  const gifts: Gift[] = [
    ...CommonGiftConfigLO.getAll().map(({ name, rewards, chargeId, costs, discountDesc }): Gift => {
      return [name, rewards, inMoney(chargeId) + worthOf(costs, prices), discountDesc];
    }),
    ...MysticGiftConfigLO.getAll().map(({ name, rewards, chargeGoodsId, discountsDesc }): Gift => {
      return [name, rewards, inMoney(chargeGoodsId), percent(discountsDesc)];
    }),
    ...SuperValueBaseConfigLO.getAll().map(({ name, rewards, chargeId, desc }): Gift => {
      return [name, rewards, inMoney(chargeId), percent(desc)];
    }),
    ...CustomGiftConfigLO.getAll().map(({ name, fixedReward, choiceRewardIds, chargeGoodsId, rebate }): Gift => {
      const picked = (choiceRewardIds ?? []).flatMap((group) => cheapestOf(group, prices));
      return [name, [...amountsOf(fixedReward), ...amountsOf(picked)], inMoney(chargeGoodsId), percent(rebate)];
    }),
    // Tokens of an event have no other price.
    ...LimitGiftConfigLO.getAll()
      .filter(({ rewards }) => worthOf(rewards, prices) > 0)
      .map(({ id, rewards, chargeId, costItems, discount }): Gift => {
        return [`${id}`, rewards, inMoney(chargeId) + worthOf(costItems, prices), timesOf(discount)];
      }),
    ...RiseSteadilyRewardConfigLO.getAll().map(({ giftName, chargeRewards, costItems, giftDiscout }): Gift => {
      return [giftName, chargeRewards, worthOf(costItems, prices), timesOf(giftDiscout)];
    }),
    ...FundBaseConfigLO.getAll().map(({ id, titleURL, buyRewards, chargeId, multiple }): Gift => {
      const levels = FundRewardsConfigLO.getMulti(['baseId'], [id]).map(({ chargeRewards }) => chargeRewards);
      return [titleURL, [buyRewards, ...levels].flatMap((each) => amountsOf(each)), inMoney(chargeId), multiple];
    }),
    ...SevenDayRewardsConfigLO.getAll().map((gift): Gift => {
      const { desc, day, rewards, chargeId, costItems, showCostItems } = gift;
      const price = inMoney(chargeId) + worthOf(costItems, prices);
      return [`${desc} ${day}`, rewards, price, chargeId ? 10 : worthOf(showCostItems, prices) / price];
    }),
  ];
  const praised = gifts.filter(([, , price, claimed]) => price * claimed > 0);
  const dear = praised.filter(([, rewards, price, claimed]) => worthOf(rewards, prices) < price * claimed);
  expect(praised.length).toBeGreaterThan(50);
  expect(dear.map(([name, rewards, price, claimed]) => [name, worthOf(rewards, prices) / price, claimed])).toEqual([]);
});

test('a pack that pays day by day brings whom or what it shows', () => {
  const vain = ChargeDayGiftBaseConfigLO.getAll().filter(({ id, content, showRew }) => {
    const brought = ChargeDayGiftConfigLO.getMulti(['baseId'], [id]).flatMap(({ rewards }) => amountsOf(rewards));
    const shown = amountsOf(ImmortalBaseConfigLO.get(content)?.unlockCosts ?? (showRew ? [showRew] : []));
    return !shown.every(({ type, code, amount }) =>
      brought.some((each) => each.type === type && each.code === code && each.amount >= amount),
    );
  });
  expect(vain.map(({ titleIcon }) => titleIcon)).toEqual([]);
});

test('a day has a video for every gift that asks for one', () => {
  const asked = CommonGiftConfigLO.getAll().filter(({ advertisement }) => advertisement);
  const videos = asked.reduce((sum, { buyLimit }) => sum + buyLimit, 0);
  expect(videos).toBeGreaterThan(0);
  expect(AdvertisementConfigLO.get('COMMON_GIFT')?.dailyTimes).toBeGreaterThanOrEqual(videos);
});
