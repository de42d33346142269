import { anyCard } from '#features/martialArts/martialArts.hints';
import { journey, reopen } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { MartialArtsGetJueXueScene } from './result/MartialArtsGetJueXueScene';
import { HeroLotteryDrawEffectScene, WishLotteryEffectScene } from './view/effectScenes';

export const hints: Hints = {
  journeys: [
    journey(
      'MARTIAL_ARTS_LOTTERY_ENTER rich',
      'tenLotteryBtn/drawBtn',
      ...reopen('MARTIAL_ARTS_LOTTERY_ENTER'),
      'proBox',
      'MartialArtsLotteryExchangeItem#1',
      'activeBtn',
    ),
    journey(
      'MARTIAL_ARTS_LOTTERY_ENTER rich',
      '许愿池',
      'tenLotteryBtn/drawBtn',
      ...reopen('MARTIAL_ARTS_LOTTERY_ENTER'),
      '许愿池',
      'changeBtn',
      'list/WishLotteryChooseItem#2',
    ),
  ],
  dots: { MartialArtsLotteryExchangeWin: ['MartialArtsLotteryExchangeItem#1', 'activeBtn'] },
  windows: {
    HeroLotteryDrawEffectScene: journey('main', () => HeroLotteryDrawEffectScene.openUI(() => {})),
    HeroLotteryOneEffectScene: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'watchBtn'),
    HeroLotteryTenEffectScene: journey('MARTIAL_ARTS_LOTTERY_ENTER rich', 'drawBtn'),
    MartialArtsCampFiveEffectScene: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'tabBtn', 'drawBtn'),
    MartialArtsGetJueXueScene: journey('main', () => MartialArtsGetJueXueScene.openUI(anyCard())),
    MartialArtsLotteryExchangeWin: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'proBox'),
    MartialArtsLotteryPoolOddWin: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'probablityBtn'),
    MartialArtsLotteryPoolTypeWin: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'proBox', 'previewBtn'),
    MartialArtsLotteryRecordWin: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'probablityBtn', 'recordBtn'),
    WishLotteryChooseWin: journey(
      'MARTIAL_ARTS_LOTTERY_ENTER rich',
      'item2/tabBtn',
      'jumpBtn',
      'tenLotteryBtn',
      'backBtn',
      'changeBtn',
    ),
    WishLotteryEffectScene: journey('main', () => WishLotteryEffectScene.openUI(() => {})),
    WishLotteryOddWin: journey('MARTIAL_ARTS_LOTTERY_ENTER', 'item2/tabBtn', 'probablityBtn'),
  },
};
