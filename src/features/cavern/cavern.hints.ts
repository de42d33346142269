import { MainUIMgr } from '#framework/MainUIMgr';
import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CavernMgr } from './CavernMgr';
import { CavernModule } from './CavernModule';

const tile = (x: number, y: number) => `CavernGroundUnit#${y * 7 + x + 1}`;
/** What a player owns is compared right after a tap, so the figure has to be there at once. */
const skipWalks = () => {
  CavernMgr.ins.jumpAni = true;
};

export const hints: Hints = {
  journeys: [
    journey('main cavernNew', () => MainUIMgr.ins.openFun('CAVERN')),
    journey('CAVERN', skipWalks, tile(4, 8)),
    // The cells behind a defeated monster open when the result is closed, and nothing in the test closes it.
    journey('CAVERN cavernLoses', skipWalks, tile(2, 7), 'CavernMonsterWin/挑战'),
    journey('CAVERN', skipWalks, tile(3, 6), 'CavernBlessItem#1'),
    journey('CAVERN cavernOpen', skipWalks, tile(3, 0), SURE),
  ],
  windows: { CavernBlessWin: journey('CAVERN', skipWalks, tile(3, 6)) },
  holdings: () => ({ cavern: CavernModule.ins.cavernInfo }),
};
