import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { rows } from '#tables/core/TableWriter';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import { EndlessLayerConfigLO } from '#tables/endlessTrial/EndlessLayerConfigLO';
import { EndlessTierConfigLO } from '#tables/endlessTrial/EndlessTierConfigLO';
import { useTables } from '#test/useTables';
import { EndlessChallengeState, EndlessModule } from './EndlessModule';
import { withChoice } from './EndlessPreset';
import type { EndlessBuffLvVo, EndlessInfoVo } from './records';
import { nextReset } from './tiers';

const model = () => EndlessModule.ins;
const buff = (buffId: number, buffLv = 1, quality = 2): EndlessBuffLvVo => ({ buffId, buffLv, quality });

// Three layers of three tiers. The quick challenge pays from the second layer on.
beforeEach(() => {
  App.net = { send: vi.fn() };
  ModuleMgr.ins.isInit = true;
  useTables(
    rows(
      EndlessTierConfigLO,
      [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => ({ id, layer: Math.ceil(id / 3), level: 1 + ((id - 1) % 3) })),
    ),
    rows(EndlessLayerConfigLO, [
      { id: 1, tierId: 3, backLevel: 2 },
      { id: 2, tierId: 6, backLevel: 5, rewards: '0_1_5' },
      { id: 3, tierId: 9, backLevel: 8, rewards: '0_1_5' },
    ]),
    rows(EndlessCellConfigLO, [
      { id: 1, unLockLevel: 1 },
      { id: 2, unLockLevel: 3 },
      { id: 3, unLockLevel: 6 },
    ]),
    rows(
      EndlessBuffLevelConfigLO,
      [1, 2].flatMap((buffId) => [1, 2].map((level) => ({ id: 10 * buffId + level, buffId, level, quality: 2 }))),
    ),
  );
});

test.each<[string, Partial<EndlessInfoVo>, keyof typeof EndlessChallengeState, number?]>([
  ['a newcomer with a choice', { selectTimes: 1 }, 'NEVER_CLEARED'],
  ['a new day below the second layer', { historyTierId: 5 }, 'CONTINUE'],
  ['a new day, with a choice of yesterday', { historyTierId: 6, selectTimes: 1 }, 'QUICK_CHALLENGE'],
  ['the quick challenge is used', { historyTierId: 6, layerStatus: true }, 'CONTINUE'],
  ['a choice in the climb', { historyTierId: 6, maxTierId: 3, buffPoolList: [buff(1)] }, 'CHOOSE_BUFF'],
  [
    'a choice where the layer begins again',
    { historyTierId: 7, maxTierId: 5, selectTimes: 1 },
    'CHOOSE_BUFF_AT_BACK_LEVEL',
  ],
  ['an empty offer', { historyTierId: 6, maxTierId: 3, buffPoolList: [] }, 'CONTINUE'],
  ['the last tier', { historyTierId: 9, maxTierId: 9, selectTimes: 1 }, 'CLEARED_ALL'],
  ['after a first victory', { historyTierId: 6 }, 'CONTINUE', 2],
  ['after the last victory', { historyTierId: 8, maxTierId: 8 }, 'CLEARED_ALL', 10],
])('what follows: %s', (_, info, state, ahead) => {
  model().onInit(info);
  expect(model().challengeBtnState(ahead)).toBe(EndlessChallengeState[state]);
});

test.each([
  ['onto its twin', { 2: buff(1) }, buff(1), 2, true],
  ['into the first free cell', { 1: buff(2) }, buff(1), 2, false],
  ['beside a better twin', { 1: buff(1, 1, 3) }, buff(1), 2, false],
  ['onto a twin that has grown up, unmarked', { 1: buff(1, 2) }, buff(1), 1, false],
  ['nowhere by itself: the third cell is locked', { 1: buff(2), 2: buff(2) }, buff(1), undefined, false],
])('a buff goes %s', (_, cellMap, offered, cellId, isMarked) => {
  model().onInit({ maxTierId: 5, cellMap });
  expect([model().buffs.cellFor(offered), model().buffs.checkIsHaveSameBuff(offered)]).toEqual([cellId, isMarked]);
});

test.each([
  ['takes a free priority', {}, 1, 7, { 1: 7 }],
  ['replaces another', { 1: 7 }, 1, 8, { 1: 8 }],
  ['moves', { 1: 7 }, 2, 7, { 2: 7 }],
  ['changes places', { 1: 7, 2: 8 }, 1, 8, { 1: 8, 2: 7 }],
  ['stays', { 1: 7, 2: 8 }, 1, 7, { 1: 7, 2: 8 }],
  ['goes', { 1: 7 }, 1, undefined, {}],
])('a preferred buff %s', (_, preset, priority, buffId, after) => {
  expect(withChoice(preset, priority, buffId)).toEqual(after);
});

test('a stored preset that is none counts as empty', () => {
  for (const stored of ['{', 'null', 0]) {
    ClientDataModule.ins.setValue('endless_preset_vo', stored);
    expect(model().preset.presetVo).toEqual({});
  }
});

test('the verdict decides, and a battle of the last climb raises only the highest tier', () => {
  const ofDay = () => [model().maxTierId, model().historyTierId, model().buffs.buffPoolList.length];
  model().onInit({ historyTierId: 4, maxTierId: 4 });
  model().attackEnd(5, {});
  expect(ofDay()).toEqual([4, 4, 0]);
  model().attackEnd(5, { isWin: true, lvVoList: [buff(1)] });
  expect(ofDay()).toEqual([5, 5, 1]);
  model().onInfoReset();
  model().attackEnd(6, { isWin: true, lvVoList: [buff(1)] }, false);
  expect(ofDay()).toEqual([0, 6, 0]);
});

test('a quick challenge without a choice takes none of the offers that follow', () => {
  model().onInit({ historyTierId: 6 });
  model().updateEndlessChance({ tireId: 5, rewardResults: [] });
  model().attackEnd(6, { isWin: true, lvVoList: [buff(1)] });
  expect(model().buffs.choicesLeft).toBe(1);
});

test.each([
  [4, 59, 0],
  [5, 0, 1],
  [23, 0, 1],
])('at %i:%i the climb ends at five, %i days later', (hour, minute, days) => {
  const now = new Date(2026, 4, 6, hour, minute);
  expect(new Date(nextReset(now.getTime()))).toEqual(new Date(2026, 4, 6 + days, 5));
});
