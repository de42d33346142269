import { rows } from '#tables/core/TableWriter';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { figure } from '#test/bench/figure';
import { upTo } from '#test/upTo';
import { useTables } from '#test/useTables';
import { GemstoneCompsiteMgr } from './compose/GemstoneCompsiteMgr';
import { GemstoneModule } from './model/GemstoneModule';

/** 20 kinds of 12 levels with 21 gems each; 12 cards wear the best. Returns what changes the stock. */
function fillStock(): () => void {
  const kinds = upTo(20).map((id) => ({ id, type: `T${id}`, styleBaseId: (id % 4) + 1 }));
  useTables(
    rows(GemstoneConfigLO, kinds),
    rows(GemstoneInlayConfigLO, [{ id: 1 }, { id: 2 }, { id: 3 }]),
    rows(
      GemstoneTransformConfigLO,
      upTo(12).map((id) => ({ id })),
    ),
  );
  const byCard = <Value>(value: (id: number) => Value) => Object.fromEntries(upTo(12).map((id) => [id, value(id)]));
  GemstoneModule.ins.onInit({
    singleVos: kinds.flatMap(({ id }) =>
      upTo(12).map((level) => ({ id: id * 100 + level, baseId: id, level, amount: 21 })),
    ),
    gemstoneInlayInfo: byCard(() => ({ 1: '0_112', 2: '0_112', 3: '0_112' })),
    gemstoneStyleInfo: byCard((id) => ({ baseId: (id % 4) + 1, curLevel: -1, maxLevel: -1, active: false })),
  });
  return () => GemstoneModule.ins.stock.putIn(1, 1, '0_112');
}

figure('the red points of the gem slots of 12 cards, after a change', { budget: 1 }, () => {
  const change = fillStock();
  return () => {
    change();
    return upTo(12).map((cardId) => GemstoneModule.ins.marGemstoneWearRed(cardId));
  };
});

figure('the list of 5,000 gems that can be changed', { budget: 2 }, () => {
  const change = fillStock();
  return () => {
    change();
    return GemstoneCompsiteMgr.ins.gemstoneTransform();
  };
});
