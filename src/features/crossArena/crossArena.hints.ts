import type { Hints } from '#test/hints';

export const hints: Hints = {
  dots: { ArenaOpponentWin: ['ArenaMirrorItem#1/attackBtn'] },
  withoutButton: { 'nothing turns an attack into a series': 'Arena.QUICK_BATTLE' },
};
