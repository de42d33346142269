import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { useTables } from '#test/useTables';
import * as models from '../lateModel';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { GainWayJumper } from './GainWayJumper';
import { openWays } from './openWays';

const went: unknown[][] = [];
const features: Record<string, object> = {
  MallModule: { commonOpenById: (good: string) => went.push(['buy', good]) },
  GuideTriggerMgr: { has: (id: string) => id === 'GUIDE', check: (id: string) => went.push(['guide', id]) },
};
class Functions extends MainUIMgr {
  openFun = (...target: unknown[]) => void went.push(['open', ...target]);
  checkFun = () => true;
  isInMain = () => true;
  closeAllWinReturnToMainScene(): void {}
}

beforeEach(() => {
  went.length = 0;
  useTables(rows(GoodsSettingLO, [{ id: 701 }]));
  const { CLS } = MainUIMgr;
  MainUIMgr.CLS = Functions;
  vi.spyOn(models, 'lateModel').mockImplementation((name) => features[name] as never);
  return () => {
    MainUIMgr.CLS = CLS;
    vi.restoreAllMocks();
  };
});

test('a way is looked up among goods first, then guides, then functions', () => {
  const jumper = new GainWayJumper('UI_A,5');
  jumper.exe();
  jumper.exe(7);
  jumper.changeByGain({ type: 'UI_B', actionName: '' });
  for (const target of ['', '701', 'GUIDE']) {
    jumper.run();
    jumper.change(target);
  }
  jumper.run();
  expect(went).toEqual([
    ['open', 'UI_A', '5'],
    ['open', 'UI_A', 7],
    ['open', 'UI_B', undefined],
    ['buy', '701'],
    ['guide', 'GUIDE'],
  ]);
});

test('a channel without payments leaves out the way to the charge window', () => {
  const parser = {
    getWays: () => ['CHARGE', 'CHARGE,1', 'UI_A'].map((type) => ({ type })),
  } as unknown as BaseRewardParser;
  vi.spyOn(App, 'config', 'get').mockReturnValue({ checkFlag: () => true } as never);
  expect(openWays(parser).map(({ type }) => type)).toEqual(['CHARGE,1', 'UI_A']);
});
