import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { frames, ms, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import '../reward/parsers';
import type { RewardRecord } from '../reward/RewardRecord';
import { CommonFlyEffect } from './CommonFlyEffect';
import { CommonFlyEffectData } from './CommonFlyEffectData';
import { FlyEffectContainer } from './FlyEffectContainer';
import { FlyPlanType, FlyRewardTag, FlyTargetType } from './flyTypes';

beforeEach(() => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  useTables();
  startGui();
});

afterEach(() => vi.restoreAllMocks());

const gold = (amount: number, meta?: string) => ({ type: 'CURRENCY', code: 0, amount, meta });
const item = { type: 'ITEM', code: 1, amount: 10 };

function place(x: number, y: number): Node {
  const node = new Node('place').pos(x, y);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(node);
  return node;
}

/** Steps the time until the flight has ended, and returns how long it took. */
async function settle(flight: Promise<void>): Promise<number> {
  let isOver = false;
  void flight.then(() => {
    isOver = true;
  });
  let time = 0;
  for (; !isOver && time < 9000; time += 50) {
    ms(50);
    await vi.waitFor(() => {});
  }
  return time;
}

test('coins fly as several icons, things as one; each reward starts at its own node, the rest at the last node', () => {
  const nodes = [place(10, 0), place(-200, 50)];
  const data = CommonFlyEffectData.create([gold(10), gold(3), item, null, gold(1)], nodes);
  expect(data.getList().map((each) => each.num)).toEqual([6, 3, 1, 1]);
  expect(data.getList().map((each) => each.startX)).toEqual([10, -200, -200, -200]);
});

test('rewards fly to the place that a view has set, from the third frame on', () => {
  CommonFlyEffect.setTarget(FlyTargetType.CURRENCY_1, place(300, 500));
  CommonFlyEffect.setTarget(FlyTargetType.DEFAULT, place(0, -400));
  const ends = () => {
    const rewards = [
      // The code of copper is 0, which a server may leave out.
      { type: 'CURRENCY', amount: 1 } as RewardRecord,
      gold(1, FlyRewardTag.__HANG_UP_FLY_REWARD_TAG),
      gold(1, FlyRewardTag.__INSTALLATION_FLY_REWARD_TAG),
    ];
    return CommonFlyEffectData.create(rewards, place(0, 0))
      .getList()
      .map(({ endX, endY }) => [endX, endY]);
  };
  expect(ends()[0]).toEqual([0, 0]);
  frames(4);
  expect(ends()).toEqual([
    [300, 500],
    [300, 500],
    [0, -400],
  ]);
});

test.each([FlyPlanType.DEFAULT, FlyPlanType.HANG])(
  'a flight of the plan %s ends and leaves nothing behind',
  async (plan) => {
    const flight = CommonFlyEffect.Play(CommonFlyEffectData.create([gold(4), item], place(0, 0)), plan);
    expect(FlyEffectContainer.ins.children).toHaveLength(5);
    expect(await settle(flight)).toBeLessThan(2500);
    ms(300);
    await vi.waitFor(() => expect(FlyEffectContainer.ins.children).toHaveLength(0));
  },
);

test('a flight that is cut short ends too, and an empty one ends at once', async () => {
  const flight = CommonFlyEffect.PlayOnce(item, [place(0, 0), place(50, 0)], FlyPlanType.HANG);
  frames(2);
  for (const child of [...FlyEffectContainer.ins.children]) child.destroy();
  await flight;
  await CommonFlyEffect.Play(CommonFlyEffectData.create([gold(1)], []));
});
