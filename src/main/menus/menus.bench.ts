import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { figure } from '#test/bench/figure';
import { frames, startGui } from '#test/startGui';
import { useFunctions } from '#test/useFunctions';
import { useTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { MainLeftSwiper } from '../widgets/MainLeftSwiper';
import { MainMoreMenuView } from './MainMoreMenuView';
import { MainSideMenuView } from './MainSideMenuView';

const CALLS = 100_000;
const PLACEMENTS = ['RIGHT_OUT', 'RIGHT_IN', 'More', 'SWIPER_LEFT'];

/** Opens 150 functions that stand in menus. The returned listener tells the menus of changes. */
function openFunctions(): Listener {
  const tasks = new Listener();
  const settings = Array.from({ length: 150 }, (_, sort) => ({
    id: `F${sort}`,
    type: PLACEMENTS[sort % PLACEMENTS.length],
    conditionID: 'OPEN',
    storageBoxData: sort === 0 ? ['F1'] : [],
    sort,
  }));
  const conditions = [{ type: 'OPEN_SERVER', content: '1' }];
  useTables(rows(ConditionSettingLO, [{ id: 'OPEN', conditions }]), rows(UiSettingLO, settings));
  ModuleMgr.ins.isInit = true;
  ConditionMgr.reset();
  useFunctions({ menuEvents: (r) => r.reg(tasks, 'CHANGE') });
  return tasks;
}

figure('the menus after a task event, 150 functions', { budget: 0.5 }, () => {
  startGui();
  const tasks = openFunctions();
  const drawer = Object.assign(createView(MainSideMenuView), { isDrawer: true });
  for (const menu of [drawer, createView(MainMoreMenuView), createView(MainLeftSwiper)]) {
    App.gui.getLayerByName(LayerType.UI)?.addChildLast(menu);
  }
  frames(2);
  return () => tasks.event('CHANGE');
});

figure('whether a function is open, memory for each question', { budget: 0.1, unit: 'bytes' }, () => {
  openFunctions();
  return () => {
    const before = process.memoryUsage().heapUsed;
    let open = 0;
    for (let i = 0; i < CALLS; i++) if (MainUIMgr.ins.checkFun('F0')) open++;
    const grown = Math.max(0, process.memoryUsage().heapUsed - before);
    return open === CALLS ? grown / CALLS : Number.POSITIVE_INFINITY;
  };
});
