import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { createView } from '../../layout/bind';
import { CommonMenuData } from './CommonMenuData';
import { CommonSelectMenu } from './CommonSelectMenu';
import { CommonSelectMenuButton } from './CommonSelectMenuButton';

function open(count: number, maxH: number) {
  const chosen: unknown[] = [];
  const button = Object.assign(createView(CommonSelectMenuButton), { maxH });
  Director.ins.root.addChildLast(button);
  const entries = Array.from({ length: count }, (_, key) => new CommonMenuData(`第${key}组`, null, key));
  button.setMenu(entries, (entry) => chosen.push(entry.key));
  const list = () => button.parent?.getComponentInChildren(CommonSelectMenu) as CommonSelectMenu | null;
  return { button, list, chosen };
}

function tap(x: number, y: number): void {
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
}

test('a choice closes the list, is shown on the button and reported once; the list opens at it again', () => {
  const { button, list, chosen } = open(10, 200);
  expect([button.selectTF.text, list()]).toEqual(['第0组', null]);
  tap(0, 0);
  const menu = list() as CommonSelectMenu;
  expect([menu.visible, menu.y, menu.h, menu.panel.getScrollOffset().y]).toEqual([true, -36, 200, 0]);
  tap(0, -36 - 16 - 72 - 10);
  expect([button.selectTF.text, list(), chosen]).toEqual(['第1组', null, [1]]);
  button.showKeySelect('9');
  button.showKeySelect('none');
  tap(0, 0);
  expect([button.selectTF.text, chosen]).toEqual(['第9组', [1]]);
  expect(menu.panel.getScrollOffset().y).toBe(0);
  button.showKeySelect(9);
  expect(menu.panel.getScrollOffset()).toEqual(menu.panel.getMaxScrollOffset());
});

test('without a greatest height the list shows all entries; a tap elsewhere closes it, as does its window', () => {
  const { button, list, chosen } = open(3, 0);
  tap(0, 0);
  expect([list()?.h, list()?.y]).toEqual([3 * 72 + 32, -36]);
  tap(300, 500);
  expect([list(), chosen]).toEqual([null, []]);
  tap(0, 0);
  button.node.active = false;
  expect(list()).toBeNull();
});
