import { expect, test } from 'vitest';
import { HangModule } from '#battle/modes/hang/HangModule';
import { MainUIMgr } from '#framework/MainUIMgr';
import { GuideMgr } from '#main/guides/GuideMgr';
import { FunctionOnMgr } from '#main/unlock/FunctionOnMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CLOSED } from '#sandbox/functions/ui';
import { world } from '#sandbox/game/acceptPlayer';
import { END_OF_ROAD } from '#sandbox/tables/tasks/road';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { FunctionOnConfigLO } from '#tables/main/FunctionOnConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { drawFromSeed } from '../drawFromSeed';
import { game } from '../driver/GameDriver';
import { launchOnSlowPhone } from './launchOnSlowPhone';
import { HAND, MS_BETWEEN_LOOKS, Newcomer, taskOnBar } from './Newcomer';
import { UNINVITED } from './plainToSee';

/** `ROAD_TO=…` stops at another task. What follows this one takes days. */
const LAST_TASK = process.env.ROAD_TO ?? '学成出师';
const LONGEST_TASK_MS = 150_000;
/** With luck the first gear drops, and is put on, before a task asks for it. */
const MAY_COME_TOO_LATE = 'EquipWearGuide';

/** Whether the condition belongs to something that opens on a later day. */
const isBeyondRoad = (conditionId: string) =>
  conditionId.startsWith('REALM_') || Number(/^LEVEL_(\d+)$/.exec(conditionId)?.[1] ?? 0) > END_OF_ROAD;

/** What happened while one task stood on the bar. */
interface Leg {
  task: string;
  celebrated: Set<string>;
  /** The blocks whose boss won. */
  lostAt: Set<number>;
  /** The scripts whose hand was followed. */
  ledBy: Set<string>;
}

/** `ROAD_SEEDS=1,2,3` tries other luck with draws, drops and blows. */
const seeds = (process.env.ROAD_SEEDS ?? '2').split(',').map(Number);

test.each(seeds)(
  'a new player follows the task bar and the hand from the comic until every function has opened (luck %i)',
  async (seed) => {
    drawFromSeed(seed);
    await launchOnSlowPhone();

    const legs = await walkTheRoad();

    const locked = UiSettingLO.getAll().filter(
      ({ conditionID: id }) => id !== CLOSED && !isBeyondRoad(id) && !ConditionMgr.checkCondition(id),
    );
    expect(locked.map(({ id }) => id)).toEqual([]);

    // Each function is celebrated once, and never two during one task. A celebration may still run when the next begins.
    const celebrations = legs.map(({ celebrated }, i) =>
      [...celebrated].filter((id) => !legs[i - 1]?.celebrated.has(id)),
    );
    const toCelebrate = FunctionOnConfigLO.getAll().filter(({ id }) => MainUIMgr.ins.checkFun(id));
    expect(celebrations.flat().sort()).toEqual(toCelebrate.map(({ id }) => id).sort());
    expect(celebrations.filter((each) => each.length > 1)).toEqual([]);

    // A player may get by without the hand, so a script that has stopped pointing would not show otherwise.
    const ledBy = new Set(legs.flatMap((leg) => [...leg.ledBy]));
    const tasks = TaskTrunkConfigLO.getAll();
    const road = tasks.slice(0, tasks.findIndex(({ desc }) => desc === LAST_TASK) + 1);
    const scripts = road.flatMap(({ guideId }) => {
      const guide = GuideSettingLO.get(guideId);
      return guide ? [guide.template, guide.templateComplete] : [];
    });
    expect([...new Set(scripts)].filter((name) => name && name !== MAY_COME_TOO_LATE && !ledBy.has(name))).toEqual([]);

    // A boss wins now and then, and is beaten by a stronger player later. Only the next boss may still be unbeaten.
    const lostAt = new Set(legs.flatMap((leg) => [...leg.lostAt]));
    expect([...lostAt].filter((block) => block <= HangModule.ins.blocksId).length).toBeGreaterThan(0);
    expect(lostAt.size).toBeLessThanOrEqual(HangModule.ins.blocksId / 3);
  },
);

async function walkTheRoad(): Promise<Leg[]> {
  const newcomer = new Newcomer();
  const legs: Leg[] = [];
  while (legs.at(-1)?.task !== LAST_TASK) legs.push(await doTask(newcomer));
  return legs;
}

/** Taps until another task stands on the bar. Before the first there is none: that leg is the way into the game. */
async function doTask(newcomer: Newcomer): Promise<Leg> {
  const leg: Leg = { task: taskOnBar().text, celebrated: new Set(), lostAt: new Set(), ledBy: new Set() };
  const taps: string[] = [];
  const deadline = world.now() + LONGEST_TASK_MS;
  while (taskOnBar().text === leg.task) {
    if (world.now() > deadline) throw new Error(`Stuck at "${leg.task}" after ${taps.slice(-12).join(', ')}`);
    watchScreen(leg);
    const tap = newcomer.nextTap();
    if (tap) {
      taps.push(tap.what);
      if (tap.what === HAND) leg.ledBy.add(GuideMgr.ins.currGuide?.constructor.name ?? '');
      game.tapAt(tap.at);
    }
    await game.pass(MS_BETWEEN_LOOKS);
  }
  return leg;
}

function watchScreen({ task, celebrated, lostAt }: Leg): void {
  const popUps = UNINVITED.filter((view) => game.sees(view));
  expect(popUps.length, `${popUps.join(' and ')} fight during "${task}"`).toBeLessThan(2);
  if (popUps.includes('FunctionOnScene')) celebrated.add(FunctionOnMgr.ins.functionId ?? '');
  if (popUps.includes('BattleFailScene')) lostAt.add(HangModule.ins.showBlockLO().id);
}
