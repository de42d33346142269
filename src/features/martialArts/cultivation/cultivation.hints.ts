import { journey, rewards } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { anyCard, openCardIn } from '../martialArts.hints';
import { CultivationModule } from './CultivationModule';
import { MartialArtsCultivateComposeResultWin } from './view/MartialArtsCultivateComposeResultWin';
import { MartialArtsCultivateUpTierWin } from './view/MartialArtsCultivateUpTierWin';

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_UPGRAD', '潜修', 'MartialArtsCultivateMaterialItem#2/coverBox', '镶嵌'),
    journey('main rich', openCardIn(3), '潜修', 'MartialArtsCultivateView/sureBtn'),
  ],
  holdings: () => ({ materials: CultivationModule.ins['stock'] }),
  windows: {
    MartialArtsCultivateComposeResultWin: journey('main', () =>
      MartialArtsCultivateComposeResultWin.openUI(rewards(), () => {}),
    ),
    MartialArtsCultivateComposeWin: journey('MARTIAL_ARTS_UPGRAD', '潜修', 'coverBox#3'),
    MartialArtsCultivateMaterialWin: journey('MARTIAL_ARTS_UPGRAD', '潜修', 'coverBox#2'),
    MartialArtsCultivateResetWin: journey('MARTIAL_ARTS_UPGRAD', '潜修', 'preViewBtn', 'resetBtn'),
    MartialArtsCultivateTierWin: journey('MARTIAL_ARTS_UPGRAD', '潜修', 'preViewBtn'),
    MartialArtsCultivateUpTierWin: journey('main', () => MartialArtsCultivateUpTierWin.openUI(anyCard().id)),
  },
};
