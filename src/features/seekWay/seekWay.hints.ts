import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { KingBattleModule } from './kingBattle/KingBattleModule';
import { SeekWayModule } from './SeekWayModule';

const TO_BETS = ['SEEK_WAY kingBattleMiddle', 'SeekwaySemiFinalView/betBtn', 'drawBtn'] as const;

export const hints: Hints = {
  journeys: [
    journey('SEEK_WAY', '换一批', '换一批', '换一批', '换一批'),
    journey('SEEK_WAY', 'attemptsLine/addBtn', SURE),
    journey('SEEK_WAY seekWayRank', 'menuView/rewardBtn', 'claimBtn'),
    journey(...TO_BETS),
    journey(...TO_BETS, 'BetCard#1/attackerSide/betBtn', 'goBtn'),
    journey('SEEK_WAY kingBattleEnd', 'worshipBtn'),
    journey('SEEK_WAY kingBattleEnd', 'menuView/rewardBtn', '巅峰', 'SeekwayKingRewardView/claimBtn'),
  ],
  windows: {
    KingBattleBetWin: journey(...TO_BETS, 'BetCard#1/attackerSide/betBtn'),
    SeekwayChallengeDetailWin: journey('SEEK_WAY kingBattleMiddle', 'SeekwaySemiFinalView/replayBtn'),
  },
  holdings() {
    const { info, records } = SeekWayModule.ins;
    const { info: king, currentPhase } = KingBattleModule.ins;
    // The server draws both players of an old fight as they look now.
    return {
      seekWay: info,
      seekRecords: records.map(({ time }) => time),
      kingBattle: king && { ...king, phase: currentPhase?.name },
    };
  },
  withoutButton: {
    'no season has a sea election': 'KingBattle.ENTRY_PLAY KingBattle.EXIT_PLAY KingBattle.SEA_ELECTION_BATTLE',
  },
};
