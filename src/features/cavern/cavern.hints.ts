import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CavernModule } from './CavernModule';

const tile = (x: number, y: number) => `CavernTile#${y * 7 + x + 1}`;

export const hints: Hints = {
  journeys: [
    journey('CAVERN', tile(4, 8)),
    journey('CAVERN', tile(2, 7), 'CavernMonsterWin/挑战'),
    journey('CAVERN', 'advBtn'),
  ],
  holdings: () => ({ cavern: CavernModule.ins.cavernInfo }),
};
