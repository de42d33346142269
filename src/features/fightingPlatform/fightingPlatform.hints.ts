import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { FightingPlatformModule } from './FightingPlatformModule';

export const hints: Hints = {
  journeys: [
    journey('FIGHTING_PLATFORM', 'topOne/worshipBtn'),
    journey('FIGHTING_PLATFORM platformGuess', '竞猜', 'CandidateItem#2/selectBtn', 'GuessView/sureBtn'),
  ],
  holdings() {
    const { betCoinCount, canWorship, guess, formerBest } = FightingPlatformModule.ins;
    return { platformCoins: betCoinCount, platformWorship: canWorship, platformGuess: guess?.target, formerBest };
  },
};
