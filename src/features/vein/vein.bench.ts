import acupoints from '#sandbox/tables/vein/VeinAcupointConfigLO';
import levels from '#sandbox/tables/vein/VeinAcupointLevelConfigLO';
import warmLevels from '#sandbox/tables/vein/VeinAcupointWarmLevelConfigLO';
import { VEINS } from '#sandbox/tables/vein/veins';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { VeinVo } from './VeinVo';

figure('twelve meridians searched for something to do, in vain', { budget: 1 }, () => {
  useTables(acupoints, levels, warmLevels);
  const veins = [...VEINS, ...VEINS].map((vein) =>
    VeinVo.create({
      id: vein.id,
      acupointMap: vein.acupoints.map(({ id }) => ({ id, level: 3, warmLevel: 3, warmFixeValue: 0 })),
    }),
  );
  return () => veins.some((vein) => vein.hasWork);
});
