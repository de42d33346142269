import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ClientDataModule } from './ClientDataModule';

test('a value is sent when it changes; a day’s marks are forgotten at its end without a request', () => {
  const send = vi.fn();
  App.net = { send };
  const { ins } = ClientDataModule;
  ins.onInit({ clientData: { known: 1 } });
  ins.setValue('known', 1);
  ins.setValue('seen', null);
  ins.setValue('seen', 0);
  ins.setDayValue('greeted', null);
  ins.onZeroHour();
  expect(send.mock.calls.map(([, , args]) => args)).toEqual([
    { key: 'seen', value: 0 },
    { key: 'greeted', value: null },
  ]);
  expect([ins.getValue('seen'), ins.checkDay('greeted')]).toEqual([0, false]);
});
