import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { FightingPlatformModule } from './FightingPlatformModule';

export const hints: Hints = {
  journeys: [
    journey('FIGHTING_PLATFORM', 'topOne/worshipBtn'),
    journey('FIGHTING_PLATFORM platformGuess', '竞猜', 'CandidateItem#2/selectBtn', 'GuessView/sureBtn'),
  ],
  holdings() {
    const { betCoinCount, canWorship, guess, formerBest, isOpen } = FightingPlatformModule.ins;
    // Who they are is asked for whenever the window opens, and while it can't be, a new client knows none.
    const worships = isOpen && formerBest.map(({ worshipNum }) => worshipNum).join();
    return { platformCoins: betCoinCount, platformWorship: canWorship, platformGuess: guess?.target, worships };
  },
};
