import { beforeEach, expect, test } from 'vitest';
import { App } from '#framework/App';
import { ms, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { PopMsg } from './PopMsg';
import { PopMsgUI } from './PopMsgUI';

/** The visible messages with their heights, the lowest first. */
const shown = () =>
  (App.gui.getLayerByName(LayerType.MSG)?.children ?? [])
    .map((node) => [node.getComponent(PopMsgUI)?.popStr.text, node.y])
    .sort(([, a], [, b]) => Number(a) - Number(b));

beforeEach(async () => {
  startGui();
  await PopMsg.init();
});

test('each new message pushes the older ones up, and all disappear by themselves', () => {
  PopMsg.showByArray(['甲', '乙', '丙']);
  expect(shown()).toEqual([
    ['丙', 60],
    ['乙', 120],
    ['甲', 180],
  ]);
  ms(3000);
  expect([shown(), PopMsg.nowPopNum]).toEqual([[], 0]);
  // The same nodes are used for the next messages.
  PopMsg.show('丁');
  expect(shown()).toEqual([['丁', 60]]);
});

test('a delayed message is shown once for each text, and not after it was stopped', () => {
  PopMsg.delayMsg('甲', 100);
  PopMsg.delayMsg('甲', 200);
  PopMsg.delayMsg('乙', 100);
  PopMsg.stopDelayMsg('乙');
  ms(400);
  expect(shown()).toEqual([['甲', 60]]);
});

test('a message that is wider than the screen is broken into lines, and covers no other', () => {
  PopMsg.showByArray(['字'.repeat(90), '甲']);
  const [long, short] = (App.gui.getLayerByName(LayerType.MSG)?.children ?? []).map((node) => {
    const { w = 0, h = 0 } = node.getComponent(PopMsgUI)?.bgImg ?? {};
    return { w, top: node.y + h / 2, bottom: node.y - h / 2 };
  });
  expect(long?.w).toBeLessThan(720);
  expect(long?.bottom).toBeGreaterThan(short?.top ?? 0);
});
