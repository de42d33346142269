import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { byId } from '#test/byId';
import { journey, missing } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { DartsModule } from './DartsModule';
import { DartsUnLockDetailWin } from './detail/DartsUnLockDetailWin';

export const hints: Hints = {
  journeys: [
    journey('WEAPON', 'tabPanel/合成', 'oneKeyBtn', 'compositeBtn'),
    journey(
      'WEAPON',
      'tabPanel/装配',
      'oneKeyWearBtn',
      'presetBtn',
      'DartsPresetSlotItem#3/selectBtn',
      '自身重伤',
      'saveBtn',
    ),
  ],
  holdings: () => ({
    hiddenWeapons: { owned: byId(DartsModule.ins.weapons, 'code'), ...DartsModule.ins['loginInfo'] },
  }),
  dots: {
    DartsAssemblyView: ['oneKeyWearBtn'],
    DartsCompositeView: ['oneKeyBtn', 'compositeBtn'],
    DartsLotteryView: ['rightBtn'],
  },
  windows: {
    DartsCompositeResultScene: journey('WEAPON', 'tabPanel/合成', 'oneKeyBtn', 'compositeBtn'),
    DartsDetailWin: journey('WEAPON', '装配', 'DartsDeployItem#1'),
    DartsGetNewScene: journey('WEAPON', '装配', 'DartsDeployItem#9'),
    DartsGetRewardEmptyScene: journey('WEAPON', '装配', 'DartsDeployItem#9'),
    DartsGetRewardScene: journey('WEAPON_LOTTERY', 'leftBtn/lotteryBtn'),
    DartsLotteryRateWin: journey('WEAPON_LOTTERY', 'clickBox'),
    DartsPresetWin: journey('WEAPON', '装配', 'presetBtn'),
    DartsRefineResultScene: journey('WEAPON', 'upgradeBtn'),
    DartsSkillTipWin: journey('WEAPON', 'preBtn'),
    DartsUnLockDetailWin: journey('main', () =>
      DartsUnLockDetailWin.openUI(DartsConfigLO.getAll()[0] ?? missing('hidden weapon')),
    ),
  },
};
