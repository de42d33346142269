import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { CBaseView } from '../base/CBaseView';
import { LongPressBtn } from './LongPressBtn';

const CALLBACKS = ['onPointDown', 'onPointUp', 'onClick', 'onLongPressDown', 'onLongPressClick'] as const;

test.each([
  ['a tap', 5, [0, 0], ['onPointDown', 'onClick', 'onPointUp']],
  ['a long press', 20, [0, 0], ['onPointDown', 'onLongPressDown', 'onPointUp']],
  ['a press until the bar is full', 40, [0, 0], ['onPointDown', 'onLongPressDown', 'onLongPressClick', 'onPointUp']],
  ['a trembling finger', 5, [3, -4], ['onPointDown', 'onClick', 'onPointUp']],
  ['a drag to the left', 40, [-6, 0], ['onPointDown']],
])('%s of %i frames', (_, frames, [x, y], expected) => {
  const node = new Node().size(100, 100);
  Director.ins.root.addChildLast(node);
  const button = Object.assign(node.addComponent(LongPressBtn), { timeToTrigger: 0.25, intervalTime: 0.25 });
  const log: string[] = [];
  for (const name of CALLBACKS) button[name] = () => log.push(name);
  TouchInput.ins.start(0, 0);
  TouchInput.ins.move(x, y);
  for (let i = 0; i < frames; i++) Director.ins.step(1 / 60);
  TouchInput.ins.end(x, y);
  expect(log).toEqual(expected);
});

test.each([
  ['a tap on the icon', 5, ['icon']],
  ['a long press', 20, ['held']],
])('in a row with an item and an icon, %s of %i frames counts only once', (_, frames, expected) => {
  const [row, item, icon] = [100, 80, 40].map((size) => new Node().size(size, size).addComponent(CBaseView));
  const log: string[] = [];
  if (!row || !item || !icon) return;
  row.addChildLast(item);
  item.addChildLast(icon);
  Director.ins.root.addChildLast(row);
  row.setTap(() => log.push('row'));
  icon.setTap(() => log.push('icon'));
  const press = Object.assign(item.addComponent(LongPressBtn), { timeToTrigger: 0.25 });
  press.onClick = () => log.push('item');
  press.onLongPressDown = () => log.push('held');
  TouchInput.ins.start(0, 0);
  for (let i = 0; i < frames; i++) Director.ins.step(1 / 60);
  TouchInput.ins.end(0, 0);
  expect(log).toEqual(expected);
});
