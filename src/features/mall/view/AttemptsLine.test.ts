import { expect, test, vi } from 'vitest';
import { Director } from '#engine/scene/Director';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { TimerMgr } from '#framework/time/TimerMgr';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import { AttemptsLine } from './AttemptsLine';

test('the button buys what the line shows now, not what it showed first', () => {
  startGui();
  const line = createView(AttemptsLine);
  Director.ins.root.addChildLast(line);
  const [first, second] = [vi.fn(), vi.fn()];
  for (const buy of [undefined, first, second]) line.show({ left: 1, buy });
  const { node } = line.addBtn;
  for (const phase of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_END]) node.event(phase, { currentTarget: node });
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test('a line that was hidden for a while says how much stamina there is now, and when more comes', () => {
  startGui();
  useTables(rows(VitalitySettingLO, [{ id: 1, limit: 10, recoveryInterval: 60 }]));
  const now = vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(1_000_000);
  const record = { id: 1, value: 7, preRecoverDate: 1_000_000, dailyRecoverTimes: 0, dailyBuyTimes: 0 };
  VitalityModule.ins.onInit({ vitalityInfos: [record] });
  const line = createView(AttemptsLine);
  Director.ins.root.addChildLast(line);
  line.showStamina(1);
  line.node.active = false;
  now.mockReturnValue(1_090_000);
  line.node.active = true;
  expect([line.leftTF.text, line.nextTF.visible, line.nextTF.text]).toEqual(['8/10', true, '00:30后+1']);
  now.mockRestore();
});
