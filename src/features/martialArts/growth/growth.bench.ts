import KINDS from '#sandbox/tables/martialArts/MartialArtsConfigLO';
import LEVELS from '#sandbox/tables/martialArts/MartialArtsLevelCostConfigLO';
import STAGES from '#sandbox/tables/martialArts/MartialArtsStageCostConfigLO';
import STARS from '#sandbox/tables/martialArts/MartialArtsStarConfigLO';
import QUALITIES from '#sandbox/tables/martialArts/MartialArtsStarQualityConfigLO';
import { MARTIAL_ARTS } from '#sandbox/tables/martialArts/martialArts';
import { values } from '#tables/core/TableWriter';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { MartialArtsBaseIdUpSatrCostVoData } from './plans/MartialArtsBaseIdUpSatrCostVoData';

const SWORD = 6;

/** A thousand cards as they are drawn, and every fifth of one kind. Their stars cost no money. */
function collect(): MartialArtsModule {
  const stars = { ...STARS, records: STARS.records.map((row) => ({ ...row, costs: undefined })) };
  const constants = values(MartialArtsValueConfigLO, { ONE_KEY_UPSTAR: 5, UPGRADE_STAR_CONDITION_REQUIRE: 10 });
  useTables(KINDS, LEVELS, STAGES, QUALITIES, stars, constants);
  const model = MartialArtsModule.ins;
  for (let id = 1; id <= 1000; id++) {
    const art = MARTIAL_ARTS[id % 5 === 0 ? SWORD - 1 : id % MARTIAL_ARTS.length];
    if (art) model.newGetMartialArtsVo({ id, baseId: art.id, star: art.star, level: 1, stage: 1, tierLv: 0 });
  }
  return model;
}

figure('the star dots of 9 cards among 1,000', { budget: 2 }, () => {
  const lineup = collect().cards.slice(0, 9);
  return () => void lineup.filter((card) => card.starVo.starRed());
});

figure('the quick up-star of 1,000 cards', { budget: 50 }, () => {
  collect();
  return () => MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
});

figure('the most cards that reach 10 stars, among 1,000', { budget: 50 }, () => {
  const card = collect().cards.find(({ baseId }) => baseId === SWORD);
  return () => {
    const planner = card && new MartialArtsBaseIdUpSatrCostVoData(card);
    planner?.setFinallyStar(10);
    planner?.maxCosts();
  };
});
