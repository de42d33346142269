import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { MallHelper } from './MallHelper';

figure('the order of a mall of 120 goods', { budget: 0.2 }, () => {
  const goods = Array.from({ length: 120 }, (_, id) => ({
    id,
    mallId: 'MALL',
    sort: (id * 37) % 120,
    condition: [{ type: 'OPEN_SERVER', content: `${id % 7}` }],
  }));
  useTables(rows(GoodsSettingLO, goods));
  ModuleMgr.ins.isInit = true;
  return () => MallHelper.ins.getGoodsLoById('MALL');
});
