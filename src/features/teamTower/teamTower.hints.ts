import { journey } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { TeamTowerModule } from './TeamTowerModule';

const HOME = 'TEAM_DUNGEON';
const TO_TEAM = ['teamBtn', 'TeamCreateNameWin/sureBtn'];
const TO_BATTLE = [...TO_TEAM, 'startBtn', 'ConfirmWin/独自挑战'];
/** A player as strong as the veteran holds out for a while. */
const untilBeaten = () => game.pass(80_000);

export const hints: Hints = {
  journeys: [
    journey(HOME, ...TO_BATTLE),
    journey(HOME, 'taskBtn', 'TeamTowerTaskWin/领取'),
    journey(HOME, 'rewardBtn', 'TeamTowerAchievementWin/oneKeyBtn'),
    journey(HOME, 'rewardEntry', 'TeamTowerServerRewardWin/drawBtn'),
  ],
  windows: {
    TeamTowerResultWin: journey(`${HOME} teamTowerWins`, ...TO_BATTLE),
    TeamTowerFailWin: journey(`${HOME} teamTowerLoses`, ...TO_BATTLE, untilBeaten),
    TeamDungeonTeamupWin: journey(HOME, ...TO_TEAM, 'TeamDungeonScene/招贤'),
  },
  holdings: () => ({ teamTower: TeamTowerModule.ins.record }),
};
