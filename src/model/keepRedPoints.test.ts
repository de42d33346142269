import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { ModuleMgr } from '#framework/ModuleMgr';
import { RedPointMgr } from '#framework/RedPointMgr';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import { keepRedPoints } from './keepRedPoints';
import { CurrencyMgr } from './wallet/CurrencyMgr';
import { CurrencyMsg } from './wallet/CurrencyMsg';

test('a red point is asked once a frame after any change of its models or of the wallet, by the last test given', () => {
  useTables(rows(UiSettingLO, [{ id: 'TOWER' }]));
  ModuleMgr.ins.isInit = true;
  const model = new Listener();
  let [floors, asked] = [0, 0];
  const frames = () => {
    for (let i = 0; i < 3; i++) App.timer.step(16);
  };
  const isLit = () => RedPointMgr.ins.getRedPointVod('TOWER_DAILY').checkLight();
  const keep = (needed: number) =>
    keepRedPoints('TOWER', [model], { TOWER_DAILY: () => ++asked > 0 && floors >= needed });

  keep(1);
  frames();
  expect([isLit(), asked]).toEqual([false, 1]);

  floors = 1;
  model.updateModel('CLIMBED');
  model.updateModel('REWARDED');
  CurrencyMgr.ins.updateModel(CurrencyMsg.WALL_CHANGE);
  frames();
  expect([isLit(), asked]).toEqual([true, 2]);

  keep(2);
  frames();
  expect([isLit(), asked]).toEqual([false, 3]);
});
