import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { journey, rewards, SURE } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { MarGemstoneCompositeFaildScene } from './compose/view/MarGemstoneCompositeFaildScene';
import { RecipeNav } from './compose/view/RecipeNav';
import { GemstoneLevelUpFailWin } from './equip/view/GemstoneLevelUpFailWin';
import { GemstoneLevelUpSuccessWin } from './equip/view/GemstoneLevelUpSuccessWin';
import { GemstonSelectWin } from './equip/view/GemstonSelectWin';
import { GemstoneModule } from './model/GemstoneModule';

const model = () => GemstoneModule.ins;

export const hints: Hints = {
  journeys: [
    journey(
      'MARTIAL_ARTS_GEMSTONE',
      'nextBtn',
      'styleList/灵动',
      'selectBtn',
      ...[1, 2, 3].flatMap((slot) => [`MarGemstoneItem#${slot}`, 'sureBtn']),
      'styleUpBtn',
      'MartialArtsStyleUpgradWin/激活',
      '冥想升级',
      'MartialArtsStyleUpgradWin/closeBtn',
      'resetBtn',
      SURE,
    ),
    journey(
      'MARTIAL_ARTS_GEMSTONE rich gemSucceeds',
      'upBtn',
      'navbar/赤血',
      'navbar/血阳',
      'navbar/4级',
      'onekeyBtn',
      'MartialArtsGemstoneUpWin/upBtn',
    ),
    journey('MARTIAL_ARTS_GEMSTONE rich', 'upBtn', 'navbar/2级', 'MartialArtsGemstoneUpWin/upBtn'),
    journey(
      'MARTIAL_ARTS_GEMSTONE rich',
      'upBtn',
      'changeBtn',
      'typeMenu/selectBtn',
      'CommonSelectMenu/赤血',
      'levelMenu/selectBtn',
      'CommonSelectMenu/5级',
      'MartialArtsGemstoneChangeItem#2',
      SURE,
      'MarGemstoneChangeTypeWin/changeBtn',
      'MarGemstoneTransformTypeItem#1',
      'MarGemstoneChangeTypeWin/sureBtn',
    ),
  ],
  holdings: () => ({
    gemstones: { owned: model().stock['gems'], inlaid: model().stock.gemstoneInlayInfo, styles: model()['styles'] },
  }),
  dots: { GemstoneCompositeView: ['oneKeyPutBtn', 'compositeBtn'] },
  windows: {
    GemstonSelectWin: journey('main', () => GemstonSelectWin.openUI(GemstoneInlayConfigLO.getAll()[0]?.slot ?? 0, 1)),
    GemstoneCompositeSelectTips: journey(
      'GEMSTONE_COMPOSITE',
      () => game.node('navbar').getComponent(RecipeNav)?.onKind(3),
      'costItem1',
    ),
    GemstoneDetailTips: journey('GEMSTONE_COMPOSITE', 'gemItem'),
    GemstoneLevelUpFailWin: journey('main', () => GemstoneLevelUpFailWin.openUI(rewards()[0])),
    GemstoneLevelUpSuccessWin: journey('main', () => GemstoneLevelUpSuccessWin.openUI(rewards())),
    MarGemstoneChangeTypeWin: journey('MARTIAL_ARTS_GEMSTONE', 'upBtn', 'changeBtn'),
    MarGemstoneCompositeFaildScene: journey('main', () => MarGemstoneCompositeFaildScene.openUI(rewards()[0])),
    MarGemstoneCompositeSuccessScene: journey('MARTIAL_ARTS_GEMSTONE rich', 'upBtn', 'tabList', 'upBtn'),
    MarGemstoneCostSelectTips: journey(
      'MARTIAL_ARTS_GEMSTONE',
      'upBtn',
      'navbar/赤血',
      'navbar/血阳',
      'navbar/4级',
      'costItem1',
    ),
    MarGemstoneTransformTips: journey('MARTIAL_ARTS_GEMSTONE rich', 'upBtn', 'changeBtn', 'changeBtn'),
    MartialArtsGemstoneDeployWin: journey('MARTIAL_ARTS_GEMSTONE', 'MarGemstoneItem#1'),
    MartialArtsGemstoneUpWin: journey('MARTIAL_ARTS_GEMSTONE', 'upBtn'),
    MartialArtsStyleDetailTips: journey('MARTIAL_ARTS_GEMSTONE', 'detailBtn'),
    MartialArtsStyleUpgradWin: journey('MARTIAL_ARTS_GEMSTONE', 'styleUpBtn'),
  },
};
