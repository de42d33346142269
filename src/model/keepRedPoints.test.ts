import { beforeEach, expect, test } from 'vitest';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import { keepRedPoints } from './keepRedPoints';
import { CurrencyMgr } from './wallet/CurrencyMgr';
import { CurrencyMsg } from './wallet/CurrencyMsg';

const frames = (count = 3) => {
  for (let i = 0; i < count; i++) App.timer.step(16);
};
const isLit = () => RedPointMgr.ins.getRedPointVod('TOWER_DAILY').checkLight();

beforeEach(() => {
  useTables(rows(UiSettingLO, [{ id: 'TOWER' }]));
  ModuleMgr.ins.isInit = true;
});

test('a red point is tested once a frame after any change of its models, with the last test given', () => {
  const model = new Listener();
  let [floors, asked] = [0, 0];
  const keep = (needed: number) =>
    keepRedPoints('TOWER', [model], { TOWER_DAILY: () => ++asked > 0 && floors >= needed });

  keep(1);
  frames();
  expect([isLit(), asked]).toEqual([false, 1]);

  floors = 1;
  model.updateModel('CLIMBED');
  model.updateModel('REWARDED');
  frames();
  expect([isLit(), asked]).toEqual([true, 2]);

  keep(2);
  frames();
  expect([isLit(), asked]).toEqual([false, 3]);
});

test('only tests that read the wallet run when it changes; other changes are seen within seconds', () => {
  let [price, asked] = [0, 0];
  const own = (COPPER: number) => {
    CurrencyMgr.ins.onInit({ currencyMap: { COPPER } });
    CurrencyMgr.ins.updateModel(CurrencyMsg.WALL_CHANGE);
    frames();
  };
  keepRedPoints('TOWER', [], {
    TOWER_DAILY: () => ++asked > 0 && (price === 0 || CurrencyMgr.ins.copper >= price),
  });
  frames();
  own(5);
  expect([isLit(), asked]).toEqual([true, 1]);

  price = 10;
  frames(100);
  expect(isLit()).toBe(false);
  own(10);
  expect(isLit()).toBe(true);
});
