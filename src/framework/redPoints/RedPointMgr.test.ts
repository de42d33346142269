import { expect, test } from 'vitest';
import { Timer } from '../core/Timer';
import { RedPointMgr, type RedPointVod } from './RedPointMgr';

test('a point is lit by itself or by any point below it, however its id is written', () => {
  const mgr = RedPointMgr.ins;
  const parent = mgr.getRedPointVod('MAIN');
  parent.subKeys = ['MAIL', 7];
  expect(parent.checkLight()).toBe(false);
  mgr.updateRedPoint('7', true);
  expect(parent.checkLight()).toBe(true);
  const view = { name: 'MAIN', red: { visible: false } };
  mgr.upRedShow(view);
  expect(view.red.visible).toBe(true);
  mgr.updateRedPoint(7, false);
  expect(parent.checkLight()).toBe(false);
  mgr.updateRedPoint('MAIN', true);
  expect(parent.checkLight()).toBe(true);
  mgr.upRedShow({ ...view, name: '' });
  expect(view.red.visible).toBe(false);
});

test('views are told of a change once, on the next frame', () => {
  const changes: unknown[] = [];
  RedPointMgr.ins.on(RedPointMgr.RED_POINT_CHANGE, null, (_type, points: RedPointVod[] = []) =>
    changes.push(points.map((point) => point.key)),
  );
  RedPointMgr.ins.updateRedPoint('A', false);
  RedPointMgr.ins.updateRedPoint('B', true);
  RedPointMgr.ins.updateRedPoint('B', true);
  Timer.gSysTimer.step(16);
  expect(changes).toEqual([['B']]);
});
