import type { GuardActivityVo } from '#features/convoy/records';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { DAY_MS, nextHour } from '../game/WorldClock';
import { GROUP } from '../tables/convoy/convoys';
import { roadOf } from './ConvoyRoad';

/** Days from the beginning of a season to the end of its enrolment, of its fights, and of its truce. */
export const SEASON_DAYS = { ready: 1, reward: 13, end: 14 };
const PAUSE_DAYS = 1;

/** What a season means to each player. */
interface SeasonRules {
  onEnd(player: Player): void;
  onBegin(player: Player): void;
}

/** Seasons follow each other; the first has begun before anybody came. */
export class Seasons {
  current: GuardActivityVo;

  constructor(
    private readonly world: GameWorld,
    private readonly rules: SeasonRules,
  ) {
    this.current = seasonFrom(nextHour(world.now(), 0) - 4 * DAY_MS, 1);
    this.awaitNext();
  }

  private awaitNext(): void {
    const { endTime, season } = this.current;
    this.world.at(endTime, () => {
      for (const player of this.world.allPlayers()) this.rules.onEnd(player);
    });
    this.world.at(endTime + PAUSE_DAYS * DAY_MS, () => {
      this.current = seasonFrom(this.world.now(), season + 1);
      roadOf(this.world).beginSeason();
      for (const player of this.world.allPlayers()) {
        this.rules.onBegin(player);
        player.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, this.current);
      }
      this.awaitNext();
    });
  }
}

export function seasonFrom(startTime: number, season: number): GuardActivityVo {
  const { ready, reward, end } = SEASON_DAYS;
  return {
    season,
    group: GROUP,
    startTime,
    readyTime: startTime + ready * DAY_MS,
    rewardTime: startTime + reward * DAY_MS,
    endTime: startTime + end * DAY_MS,
    serverIds: ['s_3', 's_2', 's_1'],
  };
}
