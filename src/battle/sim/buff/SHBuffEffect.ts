import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { BattleRecord, BuffRecord } from '../data/BattleRecords';
import { BattleReportType, BuffAlterType } from '../data/BattleReportType';
import type { BuffRow } from '../data/rows';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';
import { buffHandlers } from './buffHandlers';
import { SHBuffType } from './SHBuffEffectType';
import { SHBuffState } from './SHBuffState';

/**
 * Handler of one kind of buff: how it is added, ticks and ends. One object serves every buff of its kind, so it
 * keeps nothing about any of them: that belongs into the buff's state. A kind overrides the hooks whose names end
 * in 0, and `decodeContent`.
 */
export class SHBuffEffect<Content = unknown, Run = unknown> {
  /** Called when a scene starts a battle, for the kinds that listen to it. */
  registerEvent?(scene: SHBattleScene): void;

  /** Parses the row's content for the handler. */
  decodeContent(_caster: SHUnit, _target: SHUnit, content: string): Content {
    return content as Content;
  }

  /** Applies the buff. Null refuses it, and nothing further happens. */
  addBuff0(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    _context: SHBattleContext,
  ): BuffRecord | null {
    target.addBuffState(state);
    return this.record(caster, target, state, BuffAlterType.ADD);
  }

  /** What the buff does at a tick. */
  execBuff0(
    _caster: SHUnit,
    _target: SHUnit,
    _state: SHBuffState<Content, Run>,
    _context: SHBattleContext,
  ): BattleRecord | null {
    return null;
  }

  /** Undoes the buff. `remover`: who caused it, null at a natural end. */
  removeBuff0(
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    caster: SHUnit,
    _context: SHBattleContext,
    _remover: SHUnit | null,
  ): BuffRecord | null {
    target.removeBuffState(state);
    return this.record(caster, target, state, BuffAlterType.REMOVE);
  }

  /** `content` replaces that of the row. Null if the buff was refused. */
  addBuff(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    context: SHBattleContext,
    content?: unknown,
  ): SHBuffState<Content, Run> | null {
    if (target.getBuffStateByGroup(row.group).length >= row.layer) {
      const oldest = this.oldestOf(row.group, target);
      if (!oldest) return null;
      this.drop(caster, target, oldest, context, null);
    }
    return this.addState(caster, target, row, context, content);
  }

  /** Adds the buff without the limit of its group, for kinds with a rule of their own. */
  addState(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    context: SHBattleContext,
    content: unknown = this.decodeContent(caster, target, row.content),
  ): SHBuffState<Content, Run> {
    return this.start(caster, target, this.initBuffState(caster, target, row, content as Content, context), context);
  }

  /** Puts a prepared buff on its target. */
  start(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): SHBuffState<Content, Run> {
    const record = this.addBuff0(caster, target, state, context);
    if (!record) return state;
    target.addBuffState(state);
    this.addPassive(caster, target, state, context);
    target.battleScene.addReport(record);
    const { buffType } = state.configLO;
    if (buffType === SHBuffType.REPEAT) this.timingExecBuff(caster, target, state, context);
    else if (buffType !== SHBuffType.ONCE) this.asyncRemoveBuff(caster, target, state, context);
    return state;
  }

  initBuffState(
    caster: SHUnit,
    target: SHUnit,
    row: BuffRow,
    content: Content,
    context: SHBattleContext,
  ): SHBuffState<Content, Run> {
    const state = new SHBuffState<Content, Run>().init(caster, row, content);
    state.target = target;
    state.maId = context.maId;
    return state;
  }

  /** Runs one tick now. The last one also ends the buff. */
  execBuff(caster: SHUnit, target: SHUnit, state: SHBuffState<Content, Run>, context: SHBattleContext): void {
    if (!this.isOn(target, state)) return;
    const record = this.execBuff0(caster, target, state, context);
    if (record) target.battleScene.addReport(record);
    state.exce();
    if (state.exceTimes <= 0) this.onRemoveBuff(caster, target, state, context);
    else this.timingExecBuff(caster, target, state, context);
  }

  /** Returns the record of the removal for the caller to report. Null if the buff was already gone. */
  removeBuff(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
    remover: SHUnit | null = null,
  ): BuffRecord | null {
    if (!this.isOn(target, state)) return null;
    const record = this.removeBuff0(target, state, caster, context, remover);
    if (record) target.battleScene.event(SHEventType.REMOVE_BUFF, target, state);
    return record;
  }

  /** Creates a BUFF record without changes. */
  record(caster: SHUnit, target: SHUnit, state: SHBuffState<Content, Run>, alterType: BuffAlterType): BuffRecord {
    return {
      type: BattleReportType.BUFF,
      casterId: caster.id,
      owner: target.id,
      time: target.battleScene.execTime,
      buffId: state.configLO.id,
      alterType,
      attrChange: {},
      addState: 0,
      removeState: 0,
      valueReports: null,
    };
  }

  protected oldestOf(group: string, target: SHUnit): SHBuffState | null {
    const [oldest = null] = target.getBuffStateByGroup(group).sort((a, b) => a.addTime - b.addTime);
    return oldest;
  }

  /** Removes a buff and reports it. Uses the handler of that buff's own kind, since a group can hold several kinds. */
  protected drop(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState,
    context: SHBattleContext,
    remover: SHUnit | null,
  ): void {
    const kind: SHBuffEffect = buffHandlers.get(state.configLO.effectType) ?? (this as SHBuffEffect);
    const record = kind.removeBuff(caster, target, state, context, remover);
    if (record) target.battleScene.addReport(record);
  }

  protected isOn(target: SHUnit, state: SHBuffState<Content, Run>): boolean {
    return target.buffs.buffStateMap.get(state.uuid) === state;
  }

  /** Adds the buff's passive, which stays after the buff ends. It remembers the last buff that brought it. */
  private addPassive(caster: SHUnit, target: SHUnit, state: SHBuffState<Content, Run>, context: SHBattleContext): void {
    const { passiveId, id } = state.configLO;
    const passive = passiveId ? SHPassiveMgr.addPassiveByBuff(caster, target, context, passiveId, id) : null;
    if (passive) passive.buffState = state;
  }

  // `cover` is off, because one handler has entries for many buffs and none may replace another.

  private timingExecBuff(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): void {
    target.timer.once(state.time, this, this.execBuff, [caster, target, state, context], false, target);
  }

  private asyncRemoveBuff(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): void {
    state.endTime = target.battleScene.execTime + state.time;
    target.timer.once(state.time, this, this.timerRemoveBuff, [caster, target, state, context], false, target);
  }

  private timerRemoveBuff(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): void {
    const rest = state.endTime - target.battleScene.execTime;
    if (rest > 0 && this.isOn(target, state)) {
      target.timer.once(rest, this, this.timerRemoveBuff, [caster, target, state, context], false, target);
    } else this.onRemoveBuff(caster, target, state, context);
  }

  private onRemoveBuff(
    caster: SHUnit,
    target: SHUnit,
    state: SHBuffState<Content, Run>,
    context: SHBattleContext,
  ): void {
    if (!this.isOn(target, state)) return;
    target.battleScene.event(SHEventType.BUFF_END, target, caster, state);
    this.drop(caster, target, state, context, null);
  }
}
