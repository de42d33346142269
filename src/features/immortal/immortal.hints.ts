import { journey, some } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { ImmortalDetailScene } from './detail/ImmortalDetailScene';
import { ImmortalModule } from './ImmortalModule';

const visit = (id: number) => () => {
  const immortal = ImmortalModule.ins.getImmortalById(id);
  if (immortal) ImmortalDetailScene.openUI(immortal);
};

export const hints: Hints = {
  journeys: [
    journey('IMMORTAL', visit(7503), 'unlockBtn'),
    journey('IMMORTAL', 'ImmortalItem#2/diImg', 'deployBtn', 'ImmortalDeploySelectItem#1', 'sureBtn'),
  ],
  holdings: () => ({
    immortals: { owned: ImmortalModule.ins['_immortalMap'], inBattle: ImmortalModule.ins.battleMap },
  }),
  dots: {
    ImmortalDetailScene: [
      'unlockBtn',
      'ImmortalRewItem',
      ...some('ImmortalGiftItem', 5).flatMap((gift) => [gift, 'manageBtn']),
    ],
  },
  windows: {
    ImmortalDeployWin: journey('IMMORTAL', 'ImmortalItem#1/diImg', 'deployBtn'),
    ImmortalDetailScene: journey('IMMORTAL', 'ImmortalItem#1/diImg'),
    ImmortalDuffPreviewWin: journey('IMMORTAL', 'ImmortalItem#1/diImg', 'buffBtn'),
    ImmortalSkillTips: journey('IMMORTAL', 'ImmortalItem#1/skillBox'),
    ImmortalTips: journey('IMMORTAL', 'ImmortalItem#1/diImg', 'detailBtn'),
  },
};
