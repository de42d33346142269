import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { frames, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import { RewardModel } from '../reward/RewardModel';
import '../reward/parsers/index';
import './tips.contribution';
import type { RewardView } from './RewardView';

let target: Node;

async function open<T>(type: TipsType, ...args: unknown[]): Promise<T> {
  await TipsMgr.show(target, type, ...args);
  frames(2);
  return TipsMgr.ins.tips as T;
}

beforeEach(async () => {
  await useSampleTables();
  startGui();
  target = new Node('target');
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(target);
});

test('a thing with many ways to get it is explained on half the screen; the rest scrolls', async () => {
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1102, amount: 1 }, true);
  const ways = Array.from({ length: 9 }, () => ({ type: 'BACKPACK' }));
  const heights: number[] = [];
  for (const count of [0, 2, 9]) {
    const tips = await open<RewardView>(
      TipsType.REWARD_DETAIL,
      Object.assign(parser ?? {}, { getWays: () => ways.slice(0, count) }),
    );
    heights.push(tips.h);
    TipsMgr.ins.removeStackOnce();
  }
  expect(heights).toEqual([...heights].sort((a, b) => a - b));
  expect(heights[2]).toBe(640);
});
