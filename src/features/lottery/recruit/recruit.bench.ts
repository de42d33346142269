import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { frames, ms, startGui } from '#test/startGui';
import { MartialArtsLotteryPoolOddWin } from './permanent/MartialArtsLotteryPoolOddWin';
import '#model/model.contribution';
import { rows } from '#tables/core/TableWriter';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { LotteryModule } from './LotteryModule';

figure('the red points of 12 pools with 300 rows', { budget: 0.1 }, () => {
  const types = Array.from({ length: 12 }, (_, index) => `POOL_${index}`);
  const draws = Array.from({ length: 300 }, (_, id) => ({ id, type: `POOL_${id % 12}`, actions: id, costs: '2_1_10' }));
  useTables(rows(LotteryConfigLO, draws));
  return () => {
    for (const type of types) RedPointMgr.ins.updateRedPoint(type, LotteryModule.ins.pool(type).isInviting);
  };
});

figure('opening the odds of a pool again, 4 groups with 150 rewards', { budget: 4 }, () => {
  const items = Array.from({ length: 150 }, (_, id) => ({ id, name: `物品${id}`, quality: 1 }));
  const groups = [0, 1, 2, 3].map((id) => {
    const rews = items.flatMap((item) => (item.id % 4 === id ? `2_${item.id}_1` : []));
    return { id, themeId: 'ARTS', odd: 0.25, rews: rews.join(','), pros: rews.map(() => 0.01) };
  });
  useTables(
    rows(ItemConfigLO, items),
    rows(LotteryThemeOddConfigLO, groups),
    rows(LotteryConfigLO, [{ id: 1, type: 'ARTS', costs: '2_1_1', chooseType: 'ARTS' }]),
  );
  startGui();
  const open = () => {
    const start = performance.now();
    MartialArtsLotteryPoolOddWin.openUI({ type: 'ARTS' });
    frames(2);
    const passed = performance.now() - start;
    ms(400);
    MartialArtsLotteryPoolOddWin.closeUI();
    ms(400);
    return passed;
  };
  open();
  return open;
});
