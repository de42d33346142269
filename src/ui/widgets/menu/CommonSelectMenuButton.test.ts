import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { createView } from '../../layout/bind';
import { CommonMenuData } from './CommonMenuData';
import { CommonSelectMenu } from './CommonSelectMenu';
import { CommonSelectMenuButton } from './CommonSelectMenuButton';

function open(count: number, maxH: number, mask: Node | null = null) {
  const chosen: unknown[] = [];
  const button = Object.assign(createView(CommonSelectMenuButton), { maxH });
  Director.ins.root.addChildLast(button);
  const entries = Array.from({ length: count }, (_, key) => new CommonMenuData(`第${key}组`, null, key));
  button.setMenu(entries, (entry) => chosen.push(entry.key), mask);
  const menu = button.parent?.getComponentInChildren(CommonSelectMenu) as CommonSelectMenu;
  return { button, menu, chosen };
}

function tap(x: number, y: number): void {
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
}

test('a choice closes the list, names the button and is reported once; the list opens at it again', () => {
  const { button, menu, chosen } = open(10, 200);
  expect([button.selectTF.text, menu.visible]).toEqual(['第0组', false]);
  tap(0, 0);
  expect([menu.visible, menu.y, menu.h, menu.panel.getScrollOffset().y]).toEqual([true, -36, 200, 0]);
  tap(0, -36 - 16 - 72 - 10);
  expect([button.selectTF.text, menu.visible, chosen]).toEqual(['第1组', false, [1]]);
  button.showKeySelect('9');
  button.showKeySelect('none');
  tap(0, 0);
  expect([button.selectTF.text, chosen]).toEqual(['第9组', [1]]);
  expect(menu.panel.getScrollOffset().y).toBe(0);
  button.showKeySelect(9);
  expect(menu.panel.getScrollOffset()).toEqual(menu.panel.getMaxScrollOffset());
});

test('without a greatest height the list shows every entry; a tap beside it closes it', () => {
  const mask = new Node().size(720, 1280);
  Director.ins.root.addChildLast(mask);
  mask.visible = false;
  const { menu, chosen } = open(3, 0, mask);
  tap(0, 0);
  expect([menu.h, menu.parent, menu.y]).toEqual([3 * 72 + 32, mask, -36]);
  tap(300, 500);
  expect([menu.visible, mask.visible, chosen]).toEqual([false, false, []]);
});
