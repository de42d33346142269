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
    // Only their ids: the window asks for their worships as it opens. While the mode is closed a new client knows none.
    const platformBest = isOpen && formerBest.map(({ playerBaseVo }) => playerBaseVo?.id).join();
    return { platformCoins: betCoinCount, platformWorship: canWorship, platformGuess: guess?.target, platformBest };
  },
};
