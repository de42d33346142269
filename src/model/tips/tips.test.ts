import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { frames, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import * as models from '../lateModel';
import { RewardModel } from '../reward/RewardModel';
import '../reward/parsers/index';
import './tips.contribution';
import type { MartialArtsCampAttrDetailTips } from './levels/MartialArtsCampAttrDetailTips';
import type { RewardView } from './RewardView';

let target: Node;
let features: Record<string, object>;
/** The rows of a list, from top to bottom. */
const rowsOf = (tips: { panel: { content: Node | null } }) => tips.panel.content?.children ?? [];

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
  features = {};
  vi.spyOn(models, 'lateModel').mockImplementation((name) => features[name] as never);
});

afterEach(() => vi.restoreAllMocks());

test('before its first level an attribute of a camp stands at 0 and no level is bright', async () => {
  const campVo = { baseId: 1, level: 0, campAttrLv: () => -1 };
  features = { MartialArtsModule: { martialArtsVoToOnlyId: () => ({ campVo }) } };
  const tips = await open<MartialArtsCampAttrDetailTips>(TipsType.MARTIAL_ARTS_CAMP_ATTRIBUTE_DETAIL_VIEW, 1, 1);
  const colors = rowsOf(tips).map((row) => row.getComponentInChildren<{ fontColor: string }>('Label')?.fontColor);
  expect([tips.levelTF.text, colors]).toEqual(['0级', Array(5).fill('#878C91')]);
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
