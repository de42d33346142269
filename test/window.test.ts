import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { LetterItem, LetterWin, manyLetters } from '../e2e/samples/Window';
import { frames, startGui } from './startGui';
import { useSampleTables } from './useTables';

/** A finger on the middle of an element that goes up by this much and lifts. */
function touch(target: Component, up = 0): void {
  const { x, y } = App.gui.camera.worldToScreen(target.node.localToWorld({ x: 0, y: 0 }));
  TouchInput.ins.start(x, y);
  for (let step = 1; step <= 4 && up; step++) {
    TouchInput.ins.move(x, y + (up * step) / 4);
    frames();
  }
  TouchInput.ins.end(x, y + up);
  frames();
}

test('the window of the browser samples is scrolled, pressed and written in without a screen', async () => {
  startGui();
  await useSampleTables();
  LetterWin.openUI(manyLetters(1000));
  frames(30);
  const window = App.gui.getUI(LetterWin) as LetterWin;
  const list = window.letterList;
  const shown = () => {
    const rows = list.node.getChildByName('container')?.children ?? [];
    return rows.map((row) => Number(row.getComponent(LetterItem)?.fromTF.text.match(/\d+/)?.[0]));
  };
  expect(shown()).toEqual([1, 2, 3, 4]);

  touch(list, 400);
  expect(Math.min(...shown())).toBeGreaterThan(1);
  list.scrollTo(0);
  touch(window.typeTabs.node.children[2]?.components[0]);
  expect(shown()).toEqual([1, 4, 7, 10]);
  window.nameInput.text = '丐帮';
  frames();
  expect(shown()).toEqual([10, 22, 34, 46]);
  touch(window.deleteBtn);
  expect([shown(), list.emptyStateView?.visible]).toEqual([[], true]);
});
