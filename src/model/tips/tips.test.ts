import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { frames, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { RewardModel } from '../reward/RewardModel';
import '../reward/parsers/index';
import './tips.contribution';
import { RewardView } from './RewardView';

let target: Node;

beforeEach(async () => {
  await useSampleTables();
  startGui();
  target = new Node('target');
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(target);
});

test('tips with many ways to get the thing take half the screen, and the rest scrolls', async () => {
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1102, amount: 1 }, true);
  const ways = Array.from({ length: 9 }, () => ({ type: 'BACKPACK' }));
  const heights: number[] = [];
  for (const count of [0, 2, 9]) {
    if (!parser) throw new Error('There is no such item');
    await TipsMgr.show(target, RewardView, Object.assign(parser, { getWays: () => ways.slice(0, count) }));
    frames(2);
    heights.push(TipsMgr.ins.tips?.h ?? 0);
    TipsMgr.ins.removeStackOnce();
  }
  expect(heights).toEqual([...heights].sort((a, b) => a - b));
  expect(heights[2]).toBe(640);
});
