import { expect, test } from 'vitest';
import { Timer } from './core/Timer';
import { SwitchStateMgr } from './modules/SwitchStateMgr';
import { ClickInterval } from './time/ClickInterval';

test('a tap that comes too soon after an accepted one of the same object is ignored', () => {
  class Shop {
    bought = 0;
    @ClickInterval(200)
    buy(amount: number): void {
      this.bought += amount;
    }
  }
  const [one, other] = [new Shop(), new Shop()];
  for (const wait of [0, 150, 100]) {
    Timer.gSysTimer.step(wait);
    one.buy(1);
  }
  other.buy(5);
  expect([one.bought, other.bought]).toEqual([2, 5]);
});

test('a switch stays as the player has set it, and announces its change', () => {
  const changes: unknown[] = [];
  SwitchStateMgr.ins.on(SwitchStateMgr.STATE_CHANGE, null, (_type, keys) => changes.push(keys));
  for (const isOn of [false, true, true]) SwitchStateMgr.set('ONEKEY_PLANT', isOn);
  Timer.gSysTimer.step(16);
  expect([SwitchStateMgr.get('ONEKEY_PLANT'), changes]).toEqual([true, [['ONEKEY_PLANT']]]);
});
