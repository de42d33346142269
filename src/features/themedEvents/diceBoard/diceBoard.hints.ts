import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { openBoard } from './RichManModule';

export const hints: Hints = {
  journeys: [journey('RICH_MAN_BOX', 'throwBtn'), journey('RICH_MAN_BOX', 'boxBar/MilestoneMarker#3/prizeCell')],
  holdings: () => ({ diceBoard: openBoard()?.board }),
  moving: ['RichmanGridView', 'DiceRollView'],
};
