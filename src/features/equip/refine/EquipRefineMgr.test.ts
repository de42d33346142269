import { beforeEach, expect, test, vi } from 'vitest';
import '#model/reward/CostSOs';
import { useSampleTables } from '#test/useTables';
import { EquipModule } from '../EquipModule';
import { EquipRefineMgr, RefineState, TrammelState } from './EquipRefineMgr';

function login(stage: number, level: number, trammelsLevel = 0): void {
  const slots = EquipModule.ins.equipTypeLose.map(({ equipType }) => [equipType, { equipType, level }]);
  const slotInfos = Object.fromEntries(slots);
  EquipModule.ins.onInit({ dailyBuildAmount: 0, curEquipInfos: [], slotInfos, stage, trammelsLevel });
}

beforeEach(useSampleTables);

test('trammels, stage and levels above the first add attributes, but only once refine is open', () => {
  login(2, 3, 2);
  expect(EquipModule.ins.getAttr()).toEqual([]);
  vi.spyOn(EquipRefineMgr.ins, 'isRefineUnlock', 'get').mockReturnValue(true);
  login(2, 3, 2);
  const attrs = EquipModule.ins.getAttr() ?? [];
  expect(attrs.slice(0, 3).map(({ type }) => type)).toEqual(['DAMAGE_REDUCE', 'DAMAGE_BOOST', 'HP']);
  expect(attrs.slice(3)).toEqual(Array(8).fill({ type: 'ATTACK', value: 8 }));
});

test.each([
  [1, 4, RefineState.LEVEL_UP, 1104],
  [1, 5, RefineState.STAGE_UP, 1103],
  [3, 15, RefineState.STAGE_LIMIT, undefined],
  [0, 1, RefineState.STAGE_UP, undefined],
])('in stage %i at level %i the next step is %i and costs item %s', (stage, level, state, item) => {
  login(stage, level);
  expect([EquipRefineMgr.ins.refineState, EquipRefineMgr.ins.refineCosts?.item1st?.code]).toEqual([state, item]);
});

test.each([
  [2, [TrammelState.ACTIVE, TrammelState.CAN_ACTIVATE, TrammelState.BEHIND_PREDECESSOR], true],
  [1, [TrammelState.ACTIVE, TrammelState.STAGE_TOO_LOW, TrammelState.BEHIND_PREDECESSOR], false],
])('with the first trammel active in stage %i the states are %j', (stage, states, isLit) => {
  login(stage, 1, 1);
  expect([1, 2, 3].map((id) => EquipRefineMgr.ins.trammelState(id))).toEqual(states);
  expect(EquipRefineMgr.ins.trammelsRed).toBe(isLit);
});
