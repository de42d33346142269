import type { BattleMap, ImmortalCommands, ImmortalLoginInfo, ImmortalRecord } from '#features/immortal/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { ImmortalLevelConfigLO } from '#tables/immortal/ImmortalLevelConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { armWithImmortals, favourRowsOf } from '../battles/armWithImmortals';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, items, merged } from '../game/records';
import { MAX_FAVOUR, PLAIN_FAVOUR, VISITING_CARD } from '../tables/immortal/immortals';
import { baseVoOf } from './player';

interface Circle extends ImmortalLoginInfo {
  battleMap: BattleMap;
}

export default feature<Circle, ImmortalCommands>({
  module: Idx.MODULE,
  state: () => ({ immortals: {}, battleMap: {} }),
  stages: {
    /** The first has eight rewards waiting, the fourth is at the cap; the last asks for more than level 130. */
    veteran(state, player) {
      for (const [configId, level, drawn] of [
        [7501, 12, 4],
        [7502, 13, 13],
        [7504, MAX_FAVOUR, MAX_FAVOUR],
        [7505, 3, 3],
      ] as const) {
        const drawLevelRewards = Array.from({ length: drawn }, (_, below) => below + 1);
        state.immortals[configId] = { configId, level, exp: 20, drawLevelRewards };
      }
      state.battleMap = { 1: 7501, 2: 7502 };
      player.give(`2_1501_25,2_1502_4,2_1503_40,2_1505_2,2_${VISITING_CARD}_6`);
    },
  },
  attrSource: 'IMMORTAL',
  attrs: ({ immortals }) => Object.values(immortals).flatMap(attrsOf),
  privileges: ({ immortals }) =>
    Object.values(immortals).flatMap(
      (immortal) =>
        favourRowsOf(immortal)
          .filter(({ privilegedIds }) => privilegedIds)
          .at(-1)?.privilegedIds ?? [],
    ),
  arms({ immortals, battleMap }, fighter) {
    armWithImmortals(
      fighter,
      Object.values(battleMap).map((id) => find(immortals, id)),
    );
  },
  answers: {
    [Idx.GET_INFO]: (state) => state,
    [Idx.UNLOCK]({ immortals }, { immortalId }, player) {
      const kind = ImmortalBaseConfigLO.get(immortalId) ?? refuse(ErrorCode.NOT_FOUND);
      if (immortals[immortalId]) refuse('这位仙人已经出山');
      checkLevelFor(kind.unlockOpenId, player);
      const costs = player.take(kind.unlockCosts);
      const info = { configId: immortalId, level: 1, exp: 0 };
      immortals[immortalId] = info;
      player.tellReached('IMMORTAL_INVITED', Object.keys(immortals).length);
      return { costs, info };
    },
    [Idx.GIVING_GIFT]({ immortals }, { immortalId, gifts }, player) {
      const immortal = find(immortals, immortalId);
      if (immortal.level >= MAX_FAVOUR) refuse('好感度已满');
      let missing = missingFavour(immortal);
      const given = Object.entries(gifts).flatMap(([id, sent]) => {
        const amount = Math.min(sent, Math.ceil(missing / favourOf(Number(id))));
        missing -= amount * favourOf(Number(id));
        return amount > 0 ? items(Number(id), amount) : [];
      });
      const costs = player.take(given);
      for (const { code, amount } of given) immortal.exp += amount * favourOf(code);
      for (let full = fullAt(immortal); immortal.exp >= full; full = fullAt(immortal)) {
        immortal.exp -= full;
        immortal.level++;
      }
      player.tell(
        'IMMORTAL_GIFT',
        given.reduce((sum, { amount }) => sum + amount, 0),
      );
      return { costs, immortalInfo: immortal };
    },
    [Idx.DRAW_LEVEL_REWARD]({ immortals }, { immortalId, levels }, player) {
      const immortal = find(immortals, immortalId);
      const drawn = immortal.drawLevelRewards ?? [];
      const due = favourRowsOf(immortal).filter(({ level }) => levels.includes(level) && !drawn.includes(level));
      if (due.length !== levels.length) refuse(ErrorCode.FAILED);
      immortal.drawLevelRewards = [...drawn, ...levels];
      return player.give(merged(due.flatMap(({ rewards }) => amountsOf(rewards))));
    },
    [Idx.BATTLE](state, { battleMap }, player) {
      for (const [slot, id] of Object.entries(battleMap)) {
        const { conditionId } = ImmortalBattleConfigLO.get(slot) ?? refuse(ErrorCode.NOT_FOUND);
        checkLevelFor(conditionId, player);
        find(state.immortals, id);
      }
      state.battleMap = battleMap;
      return bare(0);
    },
  },
});

function find(immortals: Circle['immortals'], id: number): ImmortalRecord {
  return immortals[id] ?? refuse(ErrorCode.NOT_FOUND);
}

/** Refuses below a level: immortals and their slots have no other conditions. */
function checkLevelFor(conditionId: string, player: Player): void {
  const asked = ConditionSettingLO.get(conditionId)?.conditions ?? [];
  const isMet = asked.every(({ content }) => baseVoOf(player).level >= Number(content));
  if (!isMet && !player.skipsConditions) refuse('等级不足');
}

function fullAt(immortal: ImmortalRecord): number {
  return (immortal.level < MAX_FAVOUR && favourRowsOf(immortal).at(-1)?.tolExp) || Number.POSITIVE_INFINITY;
}

/** The favour that is missing up to the cap: no more gifts are taken than bring it. */
function missingFavour({ configId, level, exp }: ImmortalRecord): number {
  const ahead = ImmortalLevelConfigLO.getMulti(['baseId'], [configId]).filter((row) => row.level >= level);
  return ahead.reduce((sum, row) => (row.level < MAX_FAVOUR ? sum + row.tolExp : sum), -exp);
}

function favourOf(itemId: number): number {
  return Number.parseInt(ItemConfigLO.get(itemId)?.useContent ?? '', 10) || PLAIN_FAVOUR;
}

function attrsOf(immortal: ImmortalRecord): AttrValue[] {
  const levels = favourRowsOf(immortal);
  const extras = levels.filter((each) => each.subFixedValues).at(-1)?.subFixedValues ?? [];
  return [...levels.flatMap((each) => each.fixedValues ?? []), ...extras];
}
