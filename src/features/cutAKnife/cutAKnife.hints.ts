import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('CHAT', 'clickCardBox')],
  windows: {
    CutAKnifeRecordWin: journey('CUT_AKNIFE', 'recordBtn'),
    CutAKnifeResultView: journey('CHAT', 'clickCardBox'),
    CutAKnifeSendTips: journey('CUT_AKNIFE', 'shareBtn'),
    CutAknifeHelprScene: journey('CHAT', 'clickCardBox'),
  },
};
