import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    ConfirmWin: journey('MARTIAL_ARTS_GEMSTONE', 'resetBtn'),
    HelpWin: journey('FAMOUS_BOSS_AUCTION', 'helpBtn'),
    NoRemindConfirmWin: journey('WELFARE_BOX', 'SignView/第9天'),
    SkillBuffTips: journey('MARTIAL_ARTS_GEMSTONE', 'jobTF'),
  },
};
