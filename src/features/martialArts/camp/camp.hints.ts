import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { anyCard, openCardIn } from '../martialArts.hints';
import { MartialArtsGoodOrEvilResetWin } from './view/MartialArtsGoodOrEvilResetWin';
import { MartialArtsGoodOrEvilSuccessScene } from './view/MartialArtsGoodOrEvilSuccessScene';

export const hints: Hints = {
  journeys: [
    journey(
      'MARTIAL_ARTS_UPGRAD',
      '正邪',
      '激活',
      '柔劲 0级',
      '修炼',
      '道心 0级',
      '修炼',
      'attrPanel/MartialArtsUpStarCostItem',
      'MartialArtsUpStarSelectItem#1',
      'MartialArtsUpStarSelectItem#2',
      'MartialArtsUpStarCostsWin/确定',
      '修炼',
      '激活',
    ),
    journey('main', openCardIn(2), '正邪', '晋升'),
  ],
  windows: {
    MartialArtsGoodOrEvilDetailView: journey('MARTIAL_ARTS_UPGRAD', '正邪', 'moreBtn'),
    MartialArtsGoodOrEvilResetWin: journey('main', () => MartialArtsGoodOrEvilResetWin.openUI(anyCard().id)),
    MartialArtsGoodOrEvilSuccessScene: journey('main', () => MartialArtsGoodOrEvilSuccessScene.openUI(anyCard().id)),
  },
};
