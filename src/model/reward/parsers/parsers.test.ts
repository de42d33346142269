import { expect, test, vi } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { useTables } from '#test/useTables';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { RewardBoxPreviewWin } from '../../bag/view/RewardBoxPreviewWin';
import { PlayerModule } from '../../player/PlayerModule';
import '../../tips/RewardView';
import { RewardModel } from '../RewardModel';
import './index';

const parserOf = (type: string, code: number) => {
  const parser = RewardModel.ins.getClientParser({ type, code, amount: 1 }, false);
  if (!parser) throw new Error(`${type} has no parser`);
  return parser;
};

test('a tap on a chest shows what is in it, a tap on another item its tips', () => {
  useTables(
    rows(ItemConfigLO, [
      { id: 1, name: '木匣', useType: 'BOX' },
      { id: 2, name: '丹药' },
    ]),
  );
  const content = vi.spyOn(RewardBoxPreviewWin, 'openUI').mockReturnValue();
  const tips = vi.spyOn(TipsMgr, 'show').mockReturnValue(undefined as never);
  const item = parserOf('ITEM', 1);
  item.clickHandler(new Node());
  expect([content.mock.calls.length, tips.mock.calls.length]).toEqual([1, 0]);
  App.pool.recover(item);
  const next = parserOf('ITEM', 2);
  expect([next, next.getName()]).toEqual([item, '丹药']);
  next.clickHandler(new Node());
  expect([content.mock.calls.length, tips.mock.calls.length]).toEqual([1, 1]);
  vi.restoreAllMocks();
});

test('the player has one or none of each dress item, whatever else they own', () => {
  const { ins } = PlayerModule;
  ins.onInit({ playerVo: { ...ins.vo, titles: { 1: -1, 2: -1, 3: 5 } } });
  expect([1, 3, 4].map((id) => parserOf('TITLE', id).getTotalNum())).toEqual([1, 0, 0]);
});
