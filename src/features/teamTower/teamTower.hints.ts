import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TeamTowerModule } from './TeamTowerModule';

const HOME = 'TEAM_DUNGEON';
const TO_TEAM = [HOME, 'teamBtn', 'TeamCreateNameWin/sureBtn'] as const;
const TO_BATTLE = [...TO_TEAM, 'startBtn', 'ConfirmWin/独自挑战'] as const;

export const hints: Hints = {
  journeys: [
    journey(...TO_BATTLE),
    journey(HOME, 'taskBtn', 'TeamTowerTaskWin/领取'),
    journey(HOME, 'rewardBtn', 'TeamTowerAchievementWin/oneKeyBtn'),
    journey(HOME, 'rewardEntry', 'TeamTowerServerRewardWin/drawBtn'),
  ],
  windows: {
    TeamTowerResultWin: journey(...TO_BATTLE),
    TeamTowerFailWin: journey(...TO_BATTLE),
    TeamDungeonTeamupWin: journey(...TO_TEAM, 'TeamDungeonScene/招贤'),
  },
  holdings: () => ({ teamTower: TeamTowerModule.ins.record }),
};
