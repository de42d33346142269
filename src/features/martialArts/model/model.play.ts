import { describe, expect, test } from 'vitest';
import { PlayerModule } from '#model/player/PlayerModule';
import { game } from '#test/driver/GameDriver';
import { cardConditions } from '../conditions';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { planSect } from '../deploy/planSect';
import { MartialArtsSelectMgr } from '../growth/MartialArtsSelectMgr';
import type { CardRecord, MartialArtsLoginInfo } from '../records';
import { MartialArtsModule } from './MartialArtsModule';
import { MartialArtsOutSideVoData } from './MartialArtsOutSideVoData';
import { ALL, SPECIAL } from './MartialArtsType';
import { MartialArtsUtil } from './MartialArtsUtil';
import { MartialArtsVoData } from './MartialArtsVoData';
import type { SectRow } from './rows/rowTypes';

const [SWORD, SABER, FOOTWORK, INNER] = [6, 18, 11, 12];

const record = (id: number, level: number, baseId = SWORD, star = 5): CardRecord => ({
  id,
  baseId,
  level,
  star,
  stage: 1,
  tierLv: 0,
});

/** A player with five open slots, whose login data bring these cards. */
async function playWith(info: Partial<MartialArtsLoginInfo>): Promise<MartialArtsModule> {
  await game.login({ stages: ['veteran'] });
  const model = MartialArtsModule.ins;
  model.onInit(info);
  model.onEnterGame();
  return model;
}

const atLevels = (...levels: number[]) => levels.map((level, index) => record(index + 1, level));

describe('levels', () => {
  test.each([
    { levels: [30, 28, 25, 24, 22, 5], cap: 42, together: 22 },
    { levels: [70, 25, 20, 12, 5], cap: 70, together: 5 },
    { levels: [9, 4], cap: 24, together: 4 },
    { levels: [9], cap: 20, together: 9 },
    { levels: [], cap: 20, together: 1 },
  ])('cards at $levels are capped at $cap and share $together', async ({ levels, cap, together }) => {
    const model = await playWith({ vos: atLevels(...levels) });
    expect([model.martialArtsLevel(), model.getTogetherLevel()]).toEqual([cap, together]);
  });

  test('a rollback moves the cap to the next card and takes the camp away', async () => {
    const model = await playWith({ vos: atLevels(60, 50, 3, 2, 1), campInfoMap: { 1: { baseId: 1, level: 2 } } });
    expect(model.martialArtsLevel()).toBe(60);
    model.updateMaRollback([1]);
    expect(model.martialArtsLevel()).toBe(50);
    expect(model.martialArtsVoToOnlyId(1)?.isNeverCamp()).toBe(true);
  });

  test('a spare card that lifts the together level strengthens a deployed one below it', async () => {
    const model = await playWith({ vos: atLevels(1, 30, 30, 30, 30, 10), mainSlot2Id: { 1: 1 } });
    const before = { player: PlayerModule.ins.fight, spare: model.martialArtsVoToOnlyId(6)?.fight };
    model.updateUpTop(6, 20, 2);
    expect(model.martialArtsVoToOnlyId(1)?.effectiveLevel).toBe(20);
    expect(PlayerModule.ins.fight).toBeGreaterThan(before.player);
    expect(model.martialArtsVoToOnlyId(6)?.oldFight).toBe(before.spare);

    model.updateMaDecompose([6]);
    game.frames(2);
    expect(model.martialArtsVoToOnlyId(1)?.effectiveLevel).toBe(1);
    expect(PlayerModule.ins.fight).toBeLessThan(before.player);
  });
});

test('the idle battle gets the new star of a deployed card', async () => {
  const model = await playWith({
    vos: [record(1, 1), record(2, 1), record(3, 1, SABER)],
    mainSlot2Id: { 1: 3, 2: 1, 3: 99 },
  });
  const casts = () => model.getLineupSkill().map(({ skillId, slotId, star }) => [skillId, slotId, star]);
  expect(casts()).toEqual([
    ['MA_18', 1, 5],
    ['MA_6', 2, 5],
  ]);
  model.updateStarUp({ costIds: [2], martialArtsVos: [record(1, 1, SWORD, 6)] }, false);
  expect(casts()[1]).toEqual(['MA_6', 2, 6]);
  expect(model.martialArtsOnlyIdsToBaseId(SWORD)).toEqual([1]);
  expect(model.historyStarNum(6)).toBe(1);
});

test('equal spares lie on one stack behind the deployed card, and stepping passes both', async () => {
  const vos = [...atLevels(1, 1, 1), record(4, 1, FOOTWORK, 4), record(5, 1, INNER, 4), record(6, 1, 999)];
  const model = await playWith({ vos, mainSlot2Id: { 1: 2 } });
  expect(model.overViewMartialArtsVos(ALL).map(({ onlyId, amount }) => [onlyId, amount])).toEqual([
    [2, 1],
    [1, 2],
    [4, 1],
    [5, 1],
  ]);
  expect(model.overViewMartialArtsVos(SPECIAL)).toHaveLength(2);

  const selection = MartialArtsSelectMgr.ins;
  selection.setSelecOnlyId(3);
  selection.changeSelectPartnerVo('next', ALL);
  expect(selection.selectMartialArtsVo()?.onlyId).toBe(4);
});

test('a spare is a candidate only when it beats the deployed card of its kind, and then comes last; a recommendation takes it', async () => {
  const vos = [
    record(1, 1),
    record(2, 1),
    record(3, 1, SABER),
    record(4, 1, SABER, 6),
    record(5, 1, 1, 3),
    record(6, 1, 33),
  ];
  await playWith({ vos, mainSlot2Id: { 1: 1, 2: 3 } });
  const deploy = MartialArtsDeployMgr.ins;
  expect(deploy.deployMartialArtsIds(false, ALL).slice(2)).toEqual([5, 4]);
  expect(deploy.deployMartialArtsIds(false, 'AN')).toEqual([]);
  expect(deploy.deployMartialArtsIds(true, 'AN')).toEqual([6]);
  expect(planSect({ main: [[SABER]] } as unknown as SectRow).lineup.mainSlot2Id).toEqual({ 1: 4 });
});

test("another player's card with the id of one's own has nothing of it", async () => {
  await playWith({
    vos: atLevels(40),
    mainSlot2Id: { 1: 1 },
    campInfoMap: { 1: { baseId: 1, level: 2 } },
    wearSkinMap: { 1: 7 },
  });
  const stranger = MartialArtsVoData.creatVo({ ...record(1, 1, SWORD, 99), stage: 99 });
  expect([stranger.isWear(), stranger.canTogetherLevel, stranger.campInfo, stranger.skinId()]).toEqual([
    false,
    false,
    undefined,
    undefined,
  ]);
  expect([stranger.star, stranger.stage]).toEqual([10, 13]);
});

test('a preview stays within the stars and stages of its kind', async () => {
  await game.login();
  const preview = new MartialArtsOutSideVoData();
  expect(preview.setMaxLo({ id: 1 })).toMatchObject({ star: 5, stage: 8, level: 80, isLimit: true });
  expect(preview.setMinLo({ id: 1 }, 9)).toMatchObject({ star: 5, level: 1, isLimit: false });
  expect(preview.setMinLo({ id: 1 }).star).toBe(3);
  expect(preview.setEnemyVo({ baseId: 1, star: 3, level: 130 }).stage).toBe(13);
});

test('attributes are paired with their next values, new ones last', () => {
  const next = [
    { type: 'DEFEND', value: 4 },
    { type: 'ATTACK', value: 15 },
  ];
  expect(MartialArtsUtil.attrAddValue([{ type: 'ATTACK', value: 10 }], next, true)).toEqual([
    { type: 'ATTACK', value: 10, addValue: 5 },
    { type: 'DEFEND', value: 0, addValue: 4 },
  ]);
});

test('two cards given at once arrive as two, and one that is taken leaves', async () => {
  await game.login();
  const model = MartialArtsModule.ins;
  for (const reward of game.player.give('209_806_2')) model.writeReward(reward);
  expect(model.cardsOf(model.martialArtsOnlyIdsToBaseId(8)).map(({ star }) => star)).toEqual([6, 6]);
  for (const cost of game.player.take('209_806_1')) model.writeCost(cost);
  expect([model.martialArtsOnlyIdsToBaseId(8)?.length, model.historyJueXueNum(6)]).toEqual([1, 1]);
  const passes = (content: string) => cardConditions['JUE_XUE_AMOUNT']?.checkCondition(content, false);
  expect(['1,6', '2,6', '1,7'].map(passes)).toEqual([true, false, false]);
});
