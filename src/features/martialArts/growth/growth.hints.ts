import { journey, receive, rewards, some } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { anyCard, openCard } from '../martialArts.hints';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsUpStageSuccessWin } from './level/MartialArtsUpStageSuccessWin';
import { MartialArtsUpStageWin } from './level/MartialArtsUpStageWin';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { MartialArtsUpStarSuccessWin } from './star/MartialArtsUpStarSuccessWin';

const cardOf = (baseId: number, star: number) =>
  MartialArtsModule.ins.cards.find((each) => each.baseId === baseId && each.star === star);
const chooseForUpStar = (baseId: number, star: number) => () => {
  const place = MartialArtsOneKeyMgr.ins.upstarOnlyIds('ALL').indexOf(cardOf(baseId, star)?.onlyId ?? 0) + 1;
  if (place) game.tap(`MartialArtsCultivateItem#${place}`);
};

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', 'speedBtn', 'MartialArtsOneKeyUpStarWin/onekeyBtn'),
    journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', '分解', '一键选择', 'sureBtn'),
    journey(
      'main',
      openCard(() => cardOf(8, 7)?.onlyId),
      'upgradBtn',
      'upgradBtn',
      'MartialArtsUpStageCostItem',
      'MartialArtsUpStarSelectItem#1',
      'MartialArtsUpStarSelectItem#2',
      'selectBtn',
      'MartialArtsUpStageWin/sureBtn',
    ),
    journey('main new', receive('2_1102_100,0_0_100000'), 'martialArtsBtn', 'MartialArtsOverItem#1', 'upgradBtn'),
    journey('MARTIAL_ARTS_UPGRAD', 'upgradBtn', 'resetBtn', 'MartialArtsLevelResetWin/sureBtn'),
    journey('MARTIAL_ARTS_CULTIVATE_ENTER', '回退', 'MartialArtsCultivateItem#1', 'backBtn'),
    journey('MARTIAL_ARTS_CULTIVATE_ENTER manyCards', chooseForUpStar(6, 6), '同名升星', '立即升星'),
  ],
  dots: { MartialArtsUpStarCostsWin: [...some('MartialArtsUpStarSelectItem', 4), 'selectBtn'] },
  windows: {
    MartialArtsCultivateNewOnekeyUpstarWin: journey('MARTIAL_ARTS_CULTIVATE_ENTER', 'onekeyBtn'),
    MartialArtsLevelResetWin: journey('MARTIAL_ARTS_UPGRAD', 'resetBtn'),
    MartialArtsMutualismWin: journey('MARTIAL_ARTS_GEMSTONE', 'bondBox'),
    MartialArtsOneKeyUpStarWin: journey('MARTIAL_ARTS_CULTIVATE_ENTER', 'speedBtn'),
    MartialArtsUpStageSuccessWin: journey('main', () => MartialArtsUpStageSuccessWin.openUI(anyCard().id)),
    MartialArtsUpStageWin: journey('main', () => MartialArtsUpStageWin.openUI(anyCard().id)),
    MartialArtsUpStarCostsWin: journey('MARTIAL_ARTS_UPSTAR', 'MartialArtsUpStarCostItem#1'),
    MartialArtsUpStarMaterialSelectWin: journey(
      'MARTIAL_ARTS_CULTIVATE_ENTER',
      'onekeyBtn',
      'MartialArtsCulUpStarCostTypeItem#1',
    ),
    MartialArtsUpStarSuccessWin: journey('main', () => MartialArtsUpStarSuccessWin.openUI(anyCard().id, rewards())),
  },
};
