import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleReportType } from '../../sim/data/BattleReportType';
import type { RoomActions } from '../base/BattleRoom';
import { ReportTimeline } from '../base/ReportTimeline';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { ActionClass, Played } from './BattleReportAction';
import { DeathAction } from './DeathAction';
import { EndAction } from './EndAction';
import { SHARED_ACTIONS } from './sharedActions';
import * as skill from './skillActions';
import * as stage from './stageActions';

/** Plays the records of a round room: live ones at once, and those of a finished battle at their times. */
export class RoundActionMgr implements RoomActions {
  readonly timeline = new ReportTimeline();
  private readonly actions: Partial<Record<BattleReportType, ActionClass>> = {
    ...SHARED_ACTIONS,
    MOVE: stage.MoveAction,
    SKILL_MOVE: stage.SkillMoveAction,
    REVIVE: stage.ReviveAction,
    BOSS_HP: stage.BossHpAction,
    SUMMON: stage.SummonAction,
    JOIN_SCENE: stage.JoinSceneAction,
    EXIT_SCENE: stage.ExitSceneAction,
    SKILL_SING: skill.SingAction,
    SKILL_EFFECT: skill.SkillEffectAction,
    Damage: skill.DamageAction,
    DODGE: skill.DodgeAction,
    BE_BREAK_SKILL: skill.BreakSkillAction,
    QING_GONG: skill.QingGongAction,
    SKILL_CD_REDUCE: skill.SkillCdReduceAction,
    CHANGE_SKILL_CD: skill.ChangeSkillCdAction,
    DEATH: DeathAction,
    END: EndAction,
  };

  constructor(private readonly room: BaseBattleScene) {}

  /** Called when a battle begins. Drops the remaining records of the last one. */
  update(): void {
    this.timeline.init(this.room.timer, this);
  }

  registerAction(type: BattleReportType, cls: ActionClass): void {
    this.actions[type] = cls;
  }

  start(records: readonly BattleRecord[]): void {
    this.timeline.play(records);
  }

  /** Doesn't wait for the action, as those of successive records run at the same time. */
  addReport(record: BattleRecord): void {
    void this.playAction(record);
  }

  addReports(records: readonly BattleRecord[]): void {
    for (const record of records) this.addReport(record);
  }

  playAction(record: BattleRecord): Played {
    const { room } = this;
    const isLast = record.type === BattleReportType.END;
    if (room.isEnd && !isLast) return undefined;
    const cls = this.actions[record.type];
    if (!cls) {
      App.log.warn(`警告createAction-->Action类型${'_cls_' in record ? record._cls_ : ''},${record.type}没注册`);
      return undefined;
    }
    // The last record is played even if its owner has left the stage, and a revived unit may need a new actor.
    const needsOwner = record.owner && !isLast && record.type !== BattleReportType.REVIVE;
    if (needsOwner && !room.unitMgr.getActorById(record.owner)) return undefined;
    room.update(record);
    try {
      return room.poolMgr.get(cls, record).play();
    } catch (error) {
      // Stored reports can be damaged, and an error must not stop a live battle during its step.
      ErrorHook.report(error, `record ${record.type}`);
      return undefined;
    }
  }

  /** Plays the records one after the other. */
  playActions(records: readonly BattleRecord[] | null | undefined, from = 0): Played {
    for (let i = from; records && i < records.length && !this.room.isEnd; i++) {
      const playing = this.playAction(records[i]);
      if (playing) return playing.then(() => this.playActions(records, i + 1));
    }
    return undefined;
  }
}
