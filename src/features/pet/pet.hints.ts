import { MainUIMgr } from '#framework/MainUIMgr';
import { CostSO } from '#model/reward/CostSO';
import pets from '#sandbox/features/pet';
import { PetItem } from '#sandbox/tables/pet/companions';
import { journey, meanwhile, receive, reopen, SURE } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import { PetSummonHost } from '#test/driver/PetSummonHost';
import type { Hints } from '#test/hints';
import { PetWin } from './growth/view/PetWin';
import { PetHelper } from './model/PetHelper';
import { PetModule } from './model/PetModule';

const openPet = (name: string) => () => {
  const pet = PetModule.ins.getPets().find((each) => each.name === name);
  if (pet) PetWin.openUI(pet);
};
const openSummons = () => PetSummonHost.openUI();
const model = () => PetModule.ins;

export const hints: Hints = {
  journeys: [
    journey('PET', openPet('苏晚晴'), 'awakeBtn', 'soulBtn'),
    journey(
      'PET',
      meanwhile(() => Object.assign(game.player.stateOf(pets).petVoList[0] ?? {}, { soulLevel: 9 })),
      receive(`2_${PetItem.SOUL}_9000`),
      openPet('苏晚晴'),
      'awakeBtn',
      'soulBtn',
      'PetSoulSkillItem#1/chooseBtn',
    ),
    journey('PET', openPet('阿牛'), 'freeBtn', 'PetCostConfirmWin/确定'),
    journey(
      'PET_SUMMON',
      () => MainUIMgr.ins.openFun('ADVERTISMENT_CARD'),
      'SuperCardView/￥68',
      'TestPayWin/okPayBtn',
      ...reopen('PET_SUMMON'),
      'exchangeBtn',
      'PetLotteryResultCard#2',
      'activeBtn',
    ),
    journey('main', openSummons, 'refreshBtn', 'NoRemindConfirmWin/sureBtn'),
    journey('main', openSummons, 'modelTwo/buyBtn'),
    journey('main', openSummons, 'petCell', 'PetFloodItem#3', 'PetFloodPreviewWin/btn'),
    journey('main', () => PetHelper.ins.buyCell({ costs: new CostSO('0_1_100') }), SURE),
    journey('PET', 'lineupThree', 'PetSwitchItem#2', 'certainBtn', 'lineupOne', 'PetSwitchItem#3', 'certainBtn'),
  ],
  holdings: () => ({
    companions: {
      owned: model().petMap,
      inBattle: model().battlePetId,
      assisting: model().assistPetMap,
      bonds: model().trammels,
      offered: model().offer.tempPet,
    },
  }),
  withoutButton: {
    'fragments are composed as they come; reports.play.ts cuts it off': 'Pet.COMPOSITE_FRAGMENT',
    'no window lets companions swallow each other or share their levels': 'Pet.PET_SWALLOW Pet.DRAW_COMMON_EXP',
  },
  windows: {
    PetBuffTips: journey('PET', 'lineupTwo', 'infoBox'),
    PetCostConfirmWin: journey('PET', 'PetCardListView#1/cardOne', 'resetBtn'),
    PetLineupScene: journey('PET', 'lineupTwo'),
    PetMartialArtsDetailTips: journey('PET', 'lineupTwo', 'xinfaBox'),
    PetPreviewPassiveSkillWin: journey('PET', 'PetCardListView#1/cardOne', 'previewBtn'),
    PetPreviewSkillWin: journey('PET', 'lineupTwo', 'PetSkillBox#1'),
    PetSoulSkillWin: journey('PET', 'PetCardListView#1/cardOne', 'awakeBtn', 'soulBtn', 'soulBtn'),
    PetSoulWin: journey('PET', 'PetCardListView#1/cardOne', 'awakeBtn'),
    PetUpStarResultScene: journey('PET', 'PetCardListView#1/cardOne', '升星', 'upBtn'),
    PetWashResultScene: journey('PET', 'PetCardListView#1/cardOne', '洗炼', 'upBtn'),
    PetWin: journey('PET', 'PetCardListView#1/cardOne'),
  },
};
