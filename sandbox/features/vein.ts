import type { AcupointRecord, VeinCommands, VeinLoginInfo, VeinRecord } from '#features/vein/records';
import { hostSources } from '#framework/core/hostSources';
import type { AttrValue } from '#model/attribute/AttrValue';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';
import { VeinAcupointConfigLO } from '#tables/vein/VeinAcupointConfigLO';
import { VeinAcupointLevelConfigLO } from '#tables/vein/VeinAcupointLevelConfigLO';
import { VeinAcupointWarmLevelConfigLO } from '#tables/vein/VeinAcupointWarmLevelConfigLO';
import { VeinConfigValueLO } from '#tables/vein/VeinConfigValueLO';
import { VeinInfoConfigLO } from '#tables/vein/VeinInfoConfigLO';
import { VeinPointItemConfigLO } from '#tables/vein/VeinPointItemConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { amountsOf, merged } from '../game/records';
import { ELIXIRS, rounded, VEIN_LEVEL, VEINS, WARM_HERB, WARMINGS } from '../tables/vein/veins';
import playerFeature from './player';

interface Meridians extends VeinLoginInfo {
  veinInfoIds: number[];
  veinVoMap: Record<number, Required<VeinRecord>>;
  /** The outcomes of the next strikes and compositions that are not certain anyway; after them chance decides. */
  forced: boolean[];
}

export default feature<Meridians, VeinCommands>({
  module: Idx.MODULE,
  state: () => ({
    veinInfoIds: [],
    forced: [],
    veinVoMap: byId(
      VEINS.map(({ id, acupoints }) => ({
        id,
        acupointMap: byId(acupoints.map((each) => ({ id: each.id, level: 1, warmLevel: 1, warmFixeValue: 0 }))),
      })),
    ),
  }),
  loginData: infoOf,
  stages: {
    /** The first meridian is half way through its third pass; the second lacks one strike to unlock the third. */
    veteran(state, player) {
      const levels = [4, 4, 4, 3, 3, 3, 3, 2, 2, 2, 2, 2, 2];
      for (const [index, acupoint] of acupointsOf(state).slice(0, levels.length).entries()) {
        acupoint.level = levels[index] ?? 1;
        acupoint.warmLevel = acupoint.level - (index === 2 ? 1 : 0);
        acupoint.warmFixeValue = rounded(warmRow(acupoint, -1)?.addRate ?? 0);
      }
      state.veinInfoIds = [1];
      for (const { id, level, rate } of ELIXIRS) if (level < 5) player.give(`2_${id}_${rate < 1 ? 13 - level : 2}`);
      player.give(`2_${WARM_HERB}_120`);
    },
    veinFailsOnce(state) {
      state.forced = [false, true];
    },
  },
  attrSource: 'VEIN',
  attrs: (state, player) => (player.stateOf(playerFeature).playerVo.level >= VEIN_LEVEL ? attrsOf(state) : []),
  answers: {
    [Idx.INFO]: infoOf,
    [Idx.CHONG_ACUPOINTS](state, { acupointId, itemId }, player) {
      const acupoint = find(state, acupointId);
      const { rate, level } = elixirOf(itemId);
      if (acupoint.warmLevel < acupoint.level) refuse('请先温养穴位');
      if (level !== acupoint.level) refuse('丹药与穴位不合');
      const { num, otherCosts } = levelRow(acupoint) ?? refuse(ErrorCode.NOT_FOUND);
      const costs = player.take([items(itemId, num), ...amountsOf(otherCosts)]);
      const success = succeeds(state, rate);
      if (success) acupoint.level++;
      player.tell('VEIN_STRIKE');
      return { costs, success };
    },
    [Idx.WARM](state, { acupointId }, player) {
      const acupoint = find(state, acupointId);
      const { addRate, costItem } = warmRow(acupoint) ?? refuse(ErrorCode.NOT_FOUND);
      if (acupoint.warmLevel >= acupoint.level) refuse('穴位已温养完毕');
      const costs = player.take(costItem);
      const step = (addRate - (warmRow(acupoint, -1)?.addRate ?? 0)) / WARMINGS;
      acupoint.warmFixeValue = rounded(acupoint.warmFixeValue + step);
      if (acupoint.warmFixeValue >= rounded(addRate)) acupoint.warmLevel++;
      player.tell('VEIN_WARM');
      return { costs, acupointVo: acupoint };
    },
    [Idx.CI_VEIN](state, { veinInfoId }) {
      const { needPoint } = VeinInfoConfigLO.get(veinInfoId) ?? refuse(ErrorCode.NOT_FOUND);
      const points = acupointsOf(state).reduce((sum, acupoint) => sum + (warmRow(acupoint)?.point ?? 0), 0);
      if (points < needPoint || state.veinInfoIds.includes(veinInfoId)) refuse(ErrorCode.FAILED);
      state.veinInfoIds.push(veinInfoId);
      return bare(0);
    },
    [Idx.COMPOSITION_RATE]: (_state, { num }) => rateOf(num),
    [Idx.COMPOSITION](state, { itemIds: [id = 0], itemNums: [count = 0] }, player) {
      const product = items(productOf(id), 1);
      const costs = player.take(items(id, count));
      return { costs, rewardResults: succeeds(state, rateOf(count)) ? player.give(product) : [] };
    },
    [Idx.COMPOSITION_ONE_KEY](_state, args, player) {
      const perfect = (VeinConfigValueLO.COMPOSITION_RATE?.indexOf(1) ?? 0) + 1;
      const consumed = Object.entries(args.items).map(([id, count]) => items(Number(id), count));
      const products = consumed.map(({ code, amount }) => items(productOf(code), Math.floor(amount / perfect)));
      return { costs: player.take(consumed), rewards: player.give(merged(products)) };
    },
  },
});

function infoOf({ veinInfoIds, veinVoMap }: Meridians): VeinLoginInfo {
  return { veinInfoIds, veinVoMap };
}

function byId<Thing extends { id: number }>(things: Thing[]): Record<number, Thing> {
  return Object.fromEntries(things.map((thing) => [thing.id, thing]));
}

function items(code: number, amount: number) {
  return { type: 'ITEM', code, amount };
}

function acupointsOf({ veinVoMap }: Meridians): AcupointRecord[] {
  return Object.values(veinVoMap).flatMap(({ acupointMap }) => Object.values(acupointMap));
}

function find(state: Meridians, acupointId: number): AcupointRecord {
  return acupointsOf(state).find(({ id }) => id === acupointId) ?? refuse(ErrorCode.NOT_FOUND);
}

function levelRow({ id, level }: AcupointRecord) {
  return VeinAcupointLevelConfigLO.getMultiOne(['acupointId', 'level'], [id, level]);
}

function warmRow({ id, warmLevel }: AcupointRecord, offset = 0) {
  return VeinAcupointWarmLevelConfigLO.getMultiOne(['acupointId', 'level'], [id, warmLevel + offset]);
}

function elixirOf(id: number) {
  return VeinPointItemConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
}

function productOf(id: number): number {
  return elixirOf(id).itemId || refuse('此丹已是极品');
}

function rateOf(count: number): number {
  return VeinConfigValueLO.COMPOSITION_RATE?.[count - 1] ?? 0;
}

function succeeds({ forced }: Meridians, rate: number): boolean {
  return rate >= 1 || (forced.shift() ?? hostSources.random() < rate);
}

function attrsOf(state: Meridians): AttrValue[] {
  const own = acupointsOf(state).flatMap((acupoint) => [
    ...(levelRow(acupoint)?.fixedValues ?? []),
    { type: VeinAcupointConfigLO.get(acupoint.id)?.warmFixeValue ?? '', value: acupoint.warmFixeValue },
  ]);
  return [...own, ...state.veinInfoIds.flatMap((id) => VeinInfoConfigLO.get(id)?.fixedValues ?? [])];
}
