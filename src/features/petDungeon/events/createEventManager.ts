import { App } from '#framework/App';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import type { PetDungeonEventUpDataMgr } from '../run/PetDungeonEventUpDataMgr';
import { PetDungeonBossManager, PetDungeonMonsterBuffManager, PetDungeonMonsterManager } from './fightEvents';
import type { PetDungeonAbstract } from './PetDungeonAbstract';
import { PetDungeonBuffManager } from './PetDungeonBuffManager';
import { PetDungeonInitSkillManager } from './PetDungeonInitSkillManager';
import { PetDungeonRewardManager } from './PetDungeonRewardManager';

/** Nothing for an event that the tables don't know. */
export function createEventManager(
  run: PetDungeonEventUpDataMgr,
  eventId: EventId | undefined,
): PetDungeonAbstract | undefined {
  if (eventId === undefined) return undefined;
  const type = PetDungeonEventConfigLO.get(eventId)?.eventType ?? eventId;
  switch (type) {
    case Type.BOX:
    case Type.REWARD:
    case Type.TREATMENT:
      return new PetDungeonRewardManager(run, eventId);
    case Type.BUFF:
      return new PetDungeonBuffManager(run, eventId);
    case Type.MONSTER:
      return new PetDungeonMonsterManager(run, eventId);
    case Type.MONSTER_BUFF:
      return new PetDungeonMonsterBuffManager(run, eventId);
    case Type.BOSS:
      return new PetDungeonBossManager(run);
    case Type.INIT_SKILL:
      return new PetDungeonInitSkillManager(run);
    default:
      App.log.warn(`PetDungeonEventUpDataMgr: 找不到事件类型 ${type} 的管理器`);
      return undefined;
  }
}
