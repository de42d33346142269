import type { BossDates, FamousBossCommands } from '#features/worldBoss/records';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { feature } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import { DAY_MS, MINUTE_MS, nextHour } from '../game/WorldClock';
import { GATHER_MINUTES, MINUTES, START_HOUR } from '../tables/famousBoss/invasion';

interface Fighter {
  attackPlayerTimes: number;
  challengeBossTimes: number;
}

/** The event of today, or after it that of tomorrow. */
class Invasion {
  dates: BossDates;

  constructor(private readonly world: GameWorld) {
    this.dates = this.plan(nextHour(world.now(), START_HOUR));
  }

  plan(start: number): BossDates {
    const { world } = this;
    this.dates = {
      prepare: start - GATHER_MINUTES * MINUTE_MS,
      start,
      robber: start + MINUTES.robber * MINUTE_MS,
      end: start + MINUTES.end * MINUTE_MS,
      days: Math.floor((world.now() - world.openedAt) / DAY_MS),
    };
    const { dates } = this;
    world.at(dates.end, () => {
      if (this.dates === dates) this.plan(nextHour(world.now(), START_HOUR));
    });
    return dates;
  }
}

const newInvasion = (world: GameWorld) => new Invasion(world);

export default feature<Fighter, FamousBossCommands>({
  module: Idx.MODULE,
  state: () => ({ attackPlayerTimes: 0, challengeBossTimes: 0 }),
  loginData: (_state, { world }) => world.shared(newInvasion).dates,
  newDay: (state) => void Object.assign(state, { attackPlayerTimes: 0, challengeBossTimes: 0 }),
  answers: {
    [Idx.INFO]: (state, _args, { world }) => ({ ...state, FamousBossDateInfo: world.shared(newInvasion).dates }),
  },
});
