import { PetModule } from '#features/pet/model/PetModule';
import { journey, missing, receive } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { PetLotteryGetScene } from './PetLotteryGetScene';

export const hints: Hints = {
  windows: {
    PetLotteryFiveEffectScene: journey('PET_SUMMON', receive('2_1401_100'), 'continueSwitch', 'lotteryBtn'),
    PetLotteryGetScene: journey(
      'main',
      () =>
        PetLotteryGetScene.openUIQueue(
          PetModule.ins.getPet(PetModule.ins.petList[0]?.petId ?? 0) ?? missing('companion'),
        ),
      PetLotteryGetScene.delayShowPetGetScene,
    ),
    PetLotteryInfoWin: journey('PET_FETTER', 'PetTrammelItem#1/modelOne'),
    PetLotteryOneEffectScene: journey('PET_SUMMON', 'watchBtn'),
    PetLotteryPoolOddWin: journey('PET_SUMMON', 'probablityBtn'),
    PetLotteryWishWin: journey('PET_SUMMON', 'exchangeBtn'),
  },
};
