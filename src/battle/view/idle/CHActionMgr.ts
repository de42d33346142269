import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleReportType } from '../../sim/data/BattleReportType';
import type { ActionClass } from '../actions/BattleReportAction';
import { SHARED_ACTIONS } from '../actions/sharedActions';
import type { BattleRoom, RoomActions } from '../base/BattleRoom';
import * as idle from './idleActions';

/** Plays each record of the idle battle at once and keeps none. */
export class CHActionMgr implements RoomActions {
  private readonly actions: Partial<Record<BattleReportType, ActionClass>> = {
    ...SHARED_ACTIONS,
    MOVE: idle.CHMoveAction,
    SKILL_SPRINT: idle.CHSprintAction,
    SKILL_MOVE: idle.CHSkillMoveAction,
    SKILL_SING: idle.CHSingAction,
    SKILL_EFFECT: idle.CHSkillEffectAction,
    Damage: idle.CHDamageAction,
    DODGE: idle.CHDodgeAction,
    BE_BREAK_SKILL: idle.CHBreakSkillAction,
    DEATH: idle.CHDeathAction,
    UPDATE_MAINROLE: idle.CHUpdateMainRoleAction,
  };

  constructor(private readonly room: BattleRoom) {}

  playAction(record: BattleRecord): void {
    const { room } = this;
    const { type, owner } = record;
    if (room.isEnd) return;
    const cls = this.actions[type];
    if (!cls) {
      if (App.config?.isDebug) App.log.warn(`警告createAction-->Action类型${type}没注册`, record);
      return;
    }
    // A new companion gets its actor only by this record.
    if (owner && type !== BattleReportType.UPDATE_MAINROLE && !room.unitMgr.getActorById(owner)) return;
    try {
      void room.poolMgr.get(cls, record).play();
    } catch (error) {
      // An error must not stop the simulation during its step.
      ErrorHook.report(error, `record ${type}`);
    }
  }

  playActions(records: readonly BattleRecord[] | null | undefined): void {
    if (records) for (const record of records) this.playAction(record);
  }
}
