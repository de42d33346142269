import { type ByWeapon, type DartsCommands, type DartsVo, numericEntries, type SlotMap } from '#features/darts/records';
import { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsConfigValueLO } from '#tables/darts/DartsConfigValueLO';
import { DartsLotteryConfigLO } from '#tables/darts/DartsLotteryConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { armWithDarts, attrsOfDarts, levelRowOf } from '../darts/armWithDarts';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { MAX_LEVEL, TICKET, WEAPONS } from '../tables/darts/weapons';

interface Pouch {
  dartsVos: DartsVo[];
  dartsFragment: ByWeapon;
  dartsIds: SlotMap;
  lotteryInfoVo: { level: number; exp: number };
  /** How many draws there were: the outcome follows from this, so that every play sees the same. */
  draws: number;
  combinations: number;
}

/** What a weapon turns into when it is drawn again. */
const FRAGMENTS_FOR_TWIN = 2;
const GOLDEN_RATIO = 0.618034;

/** A number between 0 and 1, evenly spread over the counts. */
const chance = (count: number) => (count * GOLDEN_RATIO) % 1;
const missing = () => refuse(ErrorCode.NOT_FOUND);
const fragments = (code: number, amount: number) => ({ type: 'DARTS_FRAGMENT', code, amount });
const find = ({ dartsVos }: Pouch, id: number) => dartsVos.find(({ baseId }) => baseId === id);

const newPouch = (): Pouch => ({
  dartsVos: [],
  dartsFragment: {},
  dartsIds: {},
  lotteryInfoVo: { level: 1, exp: 0 },
  draws: 0,
  combinations: 0,
});

const loginData = ({ dartsVos, dartsFragment, dartsIds, lotteryInfoVo }: Pouch) => ({
  dartsVos,
  dartsFragment,
  dartsIds,
  lotteryInfoVo,
});

/** One of a quality's weapons, or its fragments when it is owned. */
function win(pouch: Pouch, player: Player, quality: number, twinFragments: number) {
  const kinds = WEAPONS.filter((weapon) => weapon.quality === quality);
  const { id } = kinds[pouch.draws % kinds.length] ?? missing();
  return player.give(find(pouch, id) ? fragments(id, twinFragments) : { type: 'DARTS', code: id, amount: 1 });
}

function drawOne(pouch: Pouch, player: Player) {
  const info = pouch.lotteryInfoVo;
  const { qualityInfo, exp } = DartsLotteryConfigLO.get(info.level) ?? missing();
  const { keys, values } = qualityInfo ?? missing();
  let roll = chance(++pouch.draws) * values.reduce((sum, weight) => sum + weight);
  let index = 0;
  while (roll >= (values[index] ?? Infinity)) roll -= values[index++] ?? 0;
  if (exp > 0 && ++info.exp >= exp) Object.assign(info, { level: info.level + 1, exp: 0 });
  return win(pouch, player, Number(keys[index]), FRAGMENTS_FOR_TWIN);
}

export default feature<Pouch, DartsCommands>({
  module: Idx.MODULE,
  state: newPouch,
  loginData,

  stages: {
    /** Two weapons are at the top with fragments to spare, and two wait to be made. */
    veteran(pouch, player) {
      const levels = { 1: MAX_LEVEL, 2: 12, 3: 6, 4: MAX_LEVEL, 5: 14, 6: 9, 7: 8, 8: 4, 10: 3, 11: 1, 13: 5, 14: 1 };
      pouch.dartsVos = numericEntries(levels).map(([baseId, level]) => ({ baseId, level }));
      pouch.dartsFragment = {
        1: 54,
        2: 9,
        3: 31,
        4: 26,
        5: 34,
        6: 7,
        7: 5,
        8: 12,
        9: 30,
        11: 11,
        12: 43,
        13: 27,
        15: 18,
        16: 6,
      };
      pouch.dartsIds = { 1: 13 };
      pouch.lotteryInfoVo = { level: 4, exp: 260 };
      player.give(`2_${TICKET}_23`);
    },
    // The following stages come after `veteran`.
    noDarts(pouch, player) {
      Object.assign(pouch, newPouch());
      player.take(`2_${TICKET}_20`);
    },
    dartsLotteryTop(pouch) {
      pouch.lotteryInfoVo = { level: DartsLotteryConfigLO.getAll().length, exp: 0 };
    },
  },

  holds: {
    DARTS: {
      isOneByOne: true,
      change(pouch, baseId, amount, player) {
        if (amount < 0) return null;
        if (!find(pouch, baseId)) pouch.dartsVos.push({ baseId, level: 1 });
        player.tellReached('DARTS_OWNED', pouch.dartsVos.length);
        player.tellReached('DARTS_LEVEL', 1);
        return find(pouch, baseId);
      },
    },
    DARTS_FRAGMENT: {
      change({ dartsFragment }, id, amount) {
        const count = (dartsFragment[id] ?? 0) + amount;
        if (count < 0) return null;
        dartsFragment[id] = count;
        return count;
      },
    },
  },

  attrSource: 'DARTS',
  attrs: ({ dartsVos, dartsIds }) => attrsOfDarts(dartsVos, dartsIds),
  arms: ({ dartsVos, dartsIds }, fighter) => armWithDarts(fighter, dartsVos, dartsIds),

  answers: {
    [Idx.INFO]: loginData,

    [Idx.LOTTERY](pouch, { times }, player) {
      const costs = player.take(
        DartsConfigValueLO.LOTTERY_COSTS,
        DartsConfigValueLO.LOTTERY_COST_TIMES?.get(times) ?? missing(),
      );
      const rewardResults = Array.from({ length: times }, () => drawOne(pouch, player)).flat();
      player.tell('DARTS_LOTTERY', times);
      return { infoVo: pouch.lotteryInfoVo, rewardResults, costs };
    },

    [Idx.DEPLOY](pouch, { nowDeploy }, player) {
      const ids = Object.values(nowDeploy ?? {});
      if (new Set(ids).size < ids.length || !ids.every((id) => find(pouch, id))) return bare(ErrorCode.NOT_FOUND);
      pouch.dartsIds = { ...nowDeploy };
      player.tellReached('DARTS_DEPLOYED', ids.length);
      return bare(0);
    },

    [Idx.PRESET](pouch, { changePreset }) {
      const changes = numericEntries(changePreset);
      if (!changes.every(([id]) => find(pouch, id))) return bare(ErrorCode.NOT_FOUND);
      for (const [id, presetId] of changes) Object.assign(find(pouch, id) ?? {}, { presetId });
      return bare(0);
    },

    [Idx.LEVEL_UP](pouch, { levelUpMap }, player) {
      const gains = numericEntries(levelUpMap).map(([id, count]) => ({ weapon: find(pouch, id) ?? missing(), count }));
      const prices = gains.map(({ weapon: { baseId, level }, count }) => {
        if (level + count > MAX_LEVEL) refuse('暗器等级已达上限');
        const steps = Array.from({ length: count }, (_, step) => levelRowOf({ baseId, level: level + step }));
        return fragments(
          baseId,
          steps.reduce((sum, row) => sum + (row?.costNum ?? 0), 0),
        );
      });
      const costs = player.take(prices);
      for (const { weapon, count } of gains) {
        weapon.level += count;
        player.tellReached('DARTS_LEVEL', weapon.level);
      }
      return { costs };
    },

    [Idx.COMPOSITE](pouch, { costs: ids }, player) {
      const { quality } = DartsConfigLO.get(ids[0] ?? 0) ?? missing();
      const { costNum, num, successRate } = DartsQualityConfigLO.get(quality) ?? missing();
      if (ids.length !== num) refuse('合成材料不足');
      const prices = [...new Set(ids)].map((id) => fragments(id, costNum * ids.filter((each) => each === id).length));
      const costs = player.take(prices);
      if (chance(++pouch.combinations) >= successRate) return { costs, rewardResults: [] };
      const lacking = WEAPONS.find((weapon) => weapon.quality === quality + 1 && !find(pouch, weapon.id));
      const made = lacking && player.give({ type: 'DARTS', code: lacking.id, amount: 1 });
      return { costs, rewardResults: made ?? win(pouch, player, quality + 1, costNum) };
    },

    [Idx.COMPOSITE_FRAGMENT](pouch, { compositeFragmentIds: ids }, player) {
      if (new Set(ids).size < ids.length || ids.some((id) => find(pouch, id))) refuse('已拥有该暗器');
      const costs = player.take(ids.map((id) => fragments(id, (DartsConfigLO.get(id) ?? missing()).compositeNum)));
      return { costs, rewards: player.give(ids.map((code) => ({ type: 'DARTS', code, amount: 1 }))) };
    },
  },
});
