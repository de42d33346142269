import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { UiId } from '#framework/UiId';
import { joinSamples } from '#sandbox/tableArchive';
import { MARTIAL_ARTS } from '#sandbox/tables/martialArts/martialArts';
import { rows, type TableSample } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import { hasCardToRaise } from '../model/redPoints';
import type { CardRecord } from '../records';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { getUpSatrMartialArtsCosts } from './materials/materialSearch';
import { UpStarCostSelection } from './materials/UpStarCostSelection';
import { MartialArtsBaseIdUpSatrCostVoData } from './plans/MartialArtsBaseIdUpSatrCostVoData';
import { resetUpStarPlans } from './resetUpStarPlans';

const SAMPLES = import.meta.glob<TableSample>(
  '/sandbox/tables/{martialArts*,cultivation,gemstone,item,attribute}/*LO.ts',
  { eager: true, import: 'default' },
);
const SWORD = 6;

/** A card as it is drawn; every fifth is of one kind. */
function drawn(id: number): CardRecord {
  const art = MARTIAL_ARTS[id % 5 === 0 ? SWORD - 1 : id % MARTIAL_ARTS.length];
  return { id, baseId: art?.id ?? SWORD, star: art?.star ?? 5, level: 1, stage: 1, tierLv: 0 };
}

/** Nine cards are deployed. Their next star needs a card of six stars, which is searched for in vain. */
function loginData() {
  const kinds = MARTIAL_ARTS.filter(({ star }) => star === 5).slice(0, 9);
  const lineup = kinds.map((art, index) => ({ ...drawn(index + 1), baseId: art.id, star: 9 }));
  const slots = (cards: CardRecord[]) => Object.fromEntries(cards.map(({ id }, index) => [index + 1, id]));
  return {
    vos: [...lineup, ...Array.from({ length: 991 }, (_, index) => drawn(index + 10))],
    mainSlot2Id: slots(lineup.slice(0, 5)),
    assistSlot2Id: slots(lineup.slice(5)),
  };
}

/** A thousand cards, in a game where all but the gemstones is open and stars cost no money. */
function collect(): MartialArtsModule {
  const samples = joinSamples(Object.entries(SAMPLES)).map(({ table, records }) => {
    const isStars = table === MartialArtsStarConfigLO;
    return { table, records: isStars ? records.map((row) => ({ ...row, costs: undefined })) : records };
  });
  const functions = Object.values(UiId).filter((id) => id.startsWith('MARTIAL_ARTS') && !id.includes('GEMSTONE'));
  useTables(
    ...samples,
    rows(
      UiSettingLO,
      functions.map((id) => ({ id })),
    ),
  );
  ModuleMgr.ins.isInit = true;
  const model = MartialArtsModule.ins;
  model.onInit(loginData());
  model.onEnterGame();
  MartialArtsOneKeyMgr.ins.changeOneKeyUpEnterStarRed();
  return model;
}

figure('the dots of 9 deployed cards among 1,000, after a drop', { budget: 2 }, () => {
  const model = collect();
  if (model.deployedCards().some((card) => card.redPoint())) throw new Error('A lit dot cuts the search short');
  return hasCardToRaise;
});

figure('the dots of 9 deployed cards among 1,000, after a new card', { budget: 2 }, () => {
  collect();
  return () => {
    resetUpStarPlans();
    hasCardToRaise();
  };
});

figure('a draw of 100 cards on top of 1,000', { budget: 4 }, () => {
  const model = collect();
  const cards = Array.from({ length: 100 }, (_, index) => drawn(1001 + index));
  return () => {
    const start = performance.now();
    for (const contents of cards) model.writeReward({ type: 'MARTIAL_ARTS', code: 0, amount: 1, contents });
    const ms = performance.now() - start;
    model.updateMaDecompose(cards.map(({ id }) => id));
    return ms;
  };
});

figure('a login with 1,000 cards', { budget: 15 }, () => {
  const model = collect();
  return () => {
    model.onInit(loginData());
    model.onEnterGame();
  };
});

figure('the candidates of a material window and of the hub, among 1,000 cards', { budget: 4 }, () => {
  collect();
  return () => {
    resetUpStarPlans();
    getUpSatrMartialArtsCosts({ star: 5, baseId: 0, type: '', count: 2 }, new UpStarCostSelection(), true);
    MartialArtsOneKeyMgr.ins.upstarOnlyIds(ALL);
    MartialArtsOneKeyMgr.ins.oneKeyUpStarRed(true);
  };
});

figure('the quick up-star of 1,000 cards', { budget: 50 }, () => {
  collect();
  return () => MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
});

figure('the most cards that reach 10 stars, among 1,000', { budget: 50 }, () => {
  const card = collect().cards.find(({ baseId, star }) => baseId === SWORD && star === 5);
  return () => {
    const planner = card && new MartialArtsBaseIdUpSatrCostVoData(card);
    planner?.setFinallyStar(10);
    planner?.maxCosts();
  };
});
