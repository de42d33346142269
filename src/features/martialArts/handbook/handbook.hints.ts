import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_HANDBOOK', '一键激活', '一键升级'),
    journey('MARTIAL_ARTS_HANDBOOK', 'handbookRewBtn', '拳掌造诣', 'MartialArtsProwessActivateWin/升级'),
  ],
  dots: { MartialArtsBoundaryWin: ['claimBox'] },
  windows: {
    MartialArtsBoundaryWin: journey('MARTIAL_ARTS_HANDBOOK', 'handbookBoundaryBtn'),
    MartialArtsProwessActivateWin: journey('MARTIAL_ARTS_MAIN_DEPLOY', 'resonanceBox', 'masteryBtn'),
    MartialArtsResonanceWin: journey('MARTIAL_ARTS_MAIN_DEPLOY', 'resonanceBox'),
  },
};
