import { formula } from '../core/FormulaMap';

// How popular a player is, by the coins that all have bet on them.
formula('KING_BATTLE:HOT', ['COIN'], ({ COIN }) => Math.floor(COIN / 10));

// The less popular the winner, the more a bet on them pays.
formula('KING_BATTLE:BET_RATE', ['HOT'], ({ HOT }) => 2 + 8 / (1 + HOT / 400));
