import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TreasureBoxModule } from './TreasureBoxModule';

export const hints: Hints = {
  journeys: [
    journey('TREASURE_BOX', 'TreasureBoxScene/openBtn'),
    journey('TREASURE_BOX boxScore', 'chestCell', 'NoRemindConfirmWin/确定'),
  ],
  holdings: () => ({ treasureBoxes: TreasureBoxModule.ins['info'] }),
};
