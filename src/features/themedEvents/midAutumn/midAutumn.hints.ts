import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('MID_AUTUMN_BOX', 'item4/addImg', 'MidAutumnSelectWin/GrandChoiceItem#1', 'MidAutumnSelectWin/确定'),
  ],
  dots: { MidAutumnSelectWin: ['GrandChoiceItem#1', 'checkBtn'] },
  moving: ['MidAutumnItem'],
};
