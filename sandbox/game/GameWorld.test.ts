import { expect, test } from 'vitest';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import battle from '../features/battle';
import { errorCodeFile } from './errorCodes';
import { feature, refuse } from './feature';
import { GameWorld } from './GameWorld';
import { DAY_MS, HOUR_MS } from './WorldClock';

test('skipped days pass in order, and each job sees its own time', () => {
  const log: string[] = [];
  const note = (what: string) => () => {
    const now = new Date(world.now());
    log.push(`${what} ${now.getDate()}/${now.getHours()}`);
  };
  const world = new GameWorld([feature({ module: 9, newDay: note('day'), fiveOClock: note('five') })]);
  world.reset(() => new Date(2026, 5, 10, 10).getTime());
  world.welcome(world.createPlayer('u.1_3', '甲', 1));
  world.at(world.now() + 16 * HOUR_MS, note('job'));
  world.at(world.now() + 3 * DAY_MS, note('too late'));
  world.passTime(2 * DAY_MS);
  expect(log).toEqual(['day 11/0', 'job 11/2', 'five 11/5', 'day 12/0', 'five 12/5']);
});

test.each([
  ['u.1_3', []],
  ['u.1_2', ['veteran']],
  ['u~rich.1_2', ['veteran', 'rich']],
])('the role of %s enters the stages %j, once', (account, entered) => {
  const stages = { veteran: (log: string[]) => log.push('veteran'), rich: (log: string[]) => log.push('rich') };
  const world = new GameWorld([feature<string[]>({ module: 9, state: () => [], stages })]);
  const player = world.createPlayer(account, '甲', 1);
  world.welcome(player);
  world.welcome(player);
  expect(world.loginData(player)[9]).toEqual(entered);
  expect(() => world.createPlayer('v.1_3', '乙', 1, ['vetran'])).toThrow('no stage "vetran"');
});

test('features share a module, but no command', () => {
  const part = (field: string, command: number) =>
    feature({ module: 9, state: () => ({ [field]: command }), answers: { [command]: () => null } });
  const world = new GameWorld([part('a', 1), part('b', 2)]);
  expect(world.loginData(world.createPlayer('u.1_3', '甲', 1))[9]).toEqual({ a: 1, b: 2 });
  expect(() => new GameWorld([part('a', 1), part('b', 1)])).toThrow('module 9, command 1');
});

test('a text that a feature refuses with is known to the client beforehand', () => {
  const code = Number(/(-\d+):查无此人/.exec(errorCodeFile())?.[1]);
  expect(() => refuse('查无此人')).toThrow(`refused with ${code}`);
  expect(() => refuse('无人写过')).toThrow('has no code');
});

test('an uploaded result is judged by the feature of its battle type', () => {
  const tower = feature({ module: 9, battles: { TOWER: (_state, { isWin }) => ({ isWin }) } });
  const player = new GameWorld([battle, tower]).createPlayer('u.1_3', '甲', 1);
  const upload = (type: string, battleResult: string) =>
    battle.answers?.[BattleModuleIdx.UPLOAD_BATTLE_RESULT]?.(
      player.stateOf(battle),
      { vo: { type, battleResult } },
      player,
    );
  expect(upload('TOWER', 'ATTACK')).toMatchObject({
    result: 'ATTACK',
    battleType: 'TOWER',
    moduleObj: { isWin: true },
  });
  expect(upload('TOWER', 'TIME_OUT')).toMatchObject({ moduleObj: { isWin: false } });
  expect(() => upload('GUARD', 'ATTACK')).toThrow('GUARD');
});
