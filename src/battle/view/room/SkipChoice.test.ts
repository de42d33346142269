import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { BattleParam } from './BattleParam';
import { SkipChoice } from './SkipChoice';

beforeEach(() => {
  App.net = { send: vi.fn() };
});

test('skipping is unlocked after some battles, and the choice is kept while it is locked again', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockImplementation(() => {});
  let done = 2;
  const choice = new SkipChoice('ARENA_IGNORE', { done: () => done, needed: () => 5 });
  const isSkipped = () => {
    const param = new BattleParam();
    choice.applyTo(param);
    return param.ignore;
  };
  choice.toggle();
  expect([isSkipped(), toast.mock.calls]).toEqual([false, [['挑战3次后解锁']]]);

  done = 5;
  choice.toggle();
  expect([choice.isOn, isSkipped(), ClientDataModule.ins.getValue('ARENA_IGNORE')]).toEqual([true, true, true]);
  done = 0;
  expect([choice.isOn, isSkipped()]).toEqual([false, false]);
  done = 5;
  choice.toggle();
  expect(isSkipped()).toBe(false);
});
