import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import KINDS from '#sandbox/tables/martialArts/MartialArtsConfigLO';
import STAGES from '#sandbox/tables/martialArts/MartialArtsStageCostConfigLO';
import STARS from '#sandbox/tables/martialArts/MartialArtsStarConfigLO';
import EQUIPS from '#sandbox/tables/martialArtsEquip/MartialArtsEquipConfigLO';
import SLOTS from '#sandbox/tables/martialArtsEquip/MartialArtsEquipTypeConfigLO';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { slotTypes } from './model/equipRows';
import { MartialArtsEquipMgr } from './model/MartialArtsEquipMgr';

figure('the equipment dots of 12 cards among 500 pieces', { budget: 2 }, () => {
  useTables(KINDS, STAGES, STARS, EQUIPS, SLOTS);
  const model = MartialArtsModule.ins;
  const equipment = MartialArtsEquipMgr.ins;
  const kinds = MartialArtsEquipConfigLO.getAll();
  for (let id = 1; id <= 12; id++) model.newGetMartialArtsVo({ id, baseId: 6, star: 5, level: 1, stage: 1, tierLv: 0 });
  equipment.initData(
    Array.from({ length: 500 }, (_, id) => ({ id, baseId: kinds[id % kinds.length]?.id ?? 0, level: 0, stage: 0 })),
  );
  return () => {
    for (const card of model.cards) for (const type of slotTypes()) equipment.redPoint(card, type);
  };
});
