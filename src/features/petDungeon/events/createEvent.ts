import { App } from '#framework/App';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import type { DungeonRun } from '../run/DungeonRun';
import { BuffEvent } from './BuffEvent';
import { BossEvent, FightEvent, GuardedBoxEvent } from './fightEvents';
import { GiftEvent } from './GiftEvent';
import type { RunEvent } from './RunEvent';
import { SkillEvent } from './SkillEvent';

/** Nothing for an event that the tables don't know. */
export function createEvent(run: DungeonRun, eventId: EventId | undefined): RunEvent | undefined {
  if (eventId === undefined) return undefined;
  const type = typeof eventId === 'string' ? eventId : PetDungeonEventConfigLO.get(eventId)?.eventType;
  switch (type) {
    case Type.BOX:
    case Type.REWARD:
    case Type.TREATMENT:
      return new GiftEvent(run, eventId);
    case Type.BUFF:
      return new BuffEvent(run, eventId);
    case Type.MONSTER:
      return new FightEvent(run, eventId);
    case Type.MONSTER_BUFF:
      return new GuardedBoxEvent(run, eventId);
    case Type.BOSS:
      return new BossEvent(run);
    case Type.INIT_SKILL:
      return new SkillEvent(run);
    default:
      App.log.warn(`The companion dungeon has no event ${eventId} of the type ${type}`);
      return undefined;
  }
}
