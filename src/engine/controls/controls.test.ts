import { afterEach, expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { TouchInput } from '../input/TouchInput';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { Label } from '../text/Label';
import { Button } from './Button';
import { ControlEvent } from './ControlEvent';
import { EditBox } from './EditBox';
import { ProgressBar } from './ProgressBar';
import { Slider } from './Slider';

afterEach(() => {
  EditBox.openField = null;
});

function add(name = 'control'): Node {
  const node = new Node(name).size(200, 80);
  Director.ins.root.addChildLast(node);
  return node;
}

function tap(x = 0, y = 0): void {
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
}

test('a button shrinks under a finger, and reports taps while it is interactable', () => {
  const node = add().scaleXY(2, 2);
  const button = node.addComponent(Button);
  const clicks: unknown[] = [];
  node.on(ControlEvent.CLICK, clicks, clicks.push);
  TouchInput.ins.start(0, 0);
  Timer.gSysTimer.step(100);
  expect(node.scaleX).toBeCloseTo(1.84);
  node.active = false;
  expect(node.scaleX).toBe(2);
  node.active = true;
  tap();
  button.interactable = false;
  tap();
  expect(clicks).toEqual([button]);
  // Only views have ordinary listeners for taps on the node.
  expect(node.hasListener(NodeEvent.TOUCH_END)).toBe(false);
});

test('an edit box opens a field for the player and takes its text', () => {
  const node = add();
  const editBox = node.addComponent(EditBox);
  editBox.placeholder = '名字';
  const label = node.getComponentInChildren(Label) as Label;
  const log: string[] = [];
  for (const type of [ControlEvent.TEXT_CHANGED, ControlEvent.EDITING_DID_ENDED, ControlEvent.EDITING_RETURN]) {
    node.on(type, null, () => log.push(type));
  }
  EditBox.openField = () => ({ follow: () => {}, show: () => {}, close: () => log.push('closed') });
  expect(label.text).toBe('名字');
  tap();
  expect([editBox.isFocused, label.visible]).toEqual([true, false]);
  editBox.text = '沈孤鸿';
  editBox.text = '沈孤鸿';
  editBox.confirm();
  expect(log).toEqual(['text-changed', 'closed', 'editing-did-ended', 'editing-return']);
  expect([label.text, label.visible]).toEqual(['沈孤鸿', true]);
  editBox.kind = 'password';
  editBox.text = 'abc';
  expect(label.text).toBe('●●●');
});

test('text that a button clears stays cleared, although the field loses the focus only after the tap', () => {
  const editBox = add().addComponent(EditBox);
  let typed = '';
  EditBox.openField = () => ({
    follow: () => {},
    show: (text) => (typed = text),
    close: () => (editBox.text = typed),
  });
  tap();
  editBox.text = typed = '你好';
  editBox.text = '';
  editBox.blur();
  expect(editBox.text).toBe('');
});

test('the field of an edit box closes when a view is hidden with the box', () => {
  const view = add();
  const editBox = new Node().size(200, 80).addComponent(EditBox);
  view.addChildLast(editBox);
  let isOpen = false;
  EditBox.openField = () => {
    isOpen = true;
    return { follow: () => {}, show: () => {}, close: () => (isOpen = false) };
  };
  tap();
  Director.ins.step(0.1);
  expect(isOpen).toBe(true);
  view.visible = false;
  Director.ins.step(0.1);
  expect([isOpen, editBox.isFocused]).toEqual([false, false]);
});

test('a slider follows the finger between its ends, and only the finger raises its event', () => {
  const node = add();
  const slider = node.addComponent(Slider);
  slider.handle = new Node().size(40, 40);
  node.addChildLast(slider.handle);
  const seen: number[] = [];
  node.on(ControlEvent.SLIDE, null, () => seen.push(slider.progress));
  slider.progress = 0.25;
  expect(slider.handle.x).toBe(-40);
  TouchInput.ins.start(0, 0);
  TouchInput.ins.move(400, 0);
  TouchInput.ins.flushMoves();
  expect([seen, slider.handle.x]).toEqual([[0.5, 1], 80]);
});

test.each([
  [0.5, 100],
  [-1, 0],
  [0 / 0, 0],
  [2, 200],
])('a progress bar at %d is %d long, also after its track was resized', (progress, length) => {
  const node = add();
  const bar = node.addComponent(ProgressBar);
  bar.bar = new Node().anchor(0, 0.5);
  node.addChildLast(bar.bar);
  bar.rate = progress;
  expect([bar.bar.w, bar.bar.x]).toEqual([length, -100]);
  node.w = 400;
  expect(bar.bar.w).toBe(length * 2);
});
