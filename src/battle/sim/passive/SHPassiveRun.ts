import type { SHBattleContext } from '../core/SHBattleContext';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import type { BattleRecord, PassiveRecord, UnitAttrChange } from '../data/BattleRecords';
import { BattleReportType, PassiveAlterType } from '../data/BattleReportType';
import type { SHBattleScene } from '../scene/SHBattleScene';
import { SHSelectChain } from '../skill/SHSelectChain';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';
import type { NumberParam, TextParam } from './PassiveParams';
import type { SHPassiveChainContext } from './SHPassiveChainContext';
import type { SHPassiveState } from './SHPassiveState';

/**
 * One run of a passive, as its conditions and its effect see it. For a skill's hit the owner is the caster in
 * the attacking phases and the target in the defending ones.
 */
export class SHPassiveRun {
  private changes: UnitAttrChange | null = null;
  private reports: BattleRecord[] | null = null;

  constructor(
    readonly owner: SHUnit,
    /** Who acts. */
    readonly caster: SHUnit,
    /** Who is acted on. */
    readonly target: SHUnit,
    readonly state: SHPassiveState,
    readonly context: SHBattleContext,
    /** Only while passives are chained. */
    readonly chain: SHPassiveChainContext | null,
  ) {}

  get scene(): SHBattleScene {
    return this.owner.battleScene;
  }

  /** The skill whose hit or cast this run belongs to. */
  get skill(): SHSkill | null {
    return this.context.skillContext?.skill ?? null;
  }

  /** Whom the owner has to do with: its target when it acts, else who acts on it. */
  get opponent(): SHUnit {
    return this.owner === this.caster ? this.target : this.caster;
  }

  /** A parameter that holds a number; 0 when the content lacks it. */
  num(name: NumberParam): number {
    return this.state.params[name] ?? 0;
  }

  /** A parameter that holds a text; '' when the content lacks it. */
  text(name: TextParam): string {
    return this.state.params[name] ?? '';
  }

  /** Not more than `MAX_MULTI` times the unit's attack, when the content sets that limit. */
  capped(damage: number, unit: SHUnit | null): number {
    const { MAX_MULTI } = this.state.params;
    return MAX_MULTI === undefined || !unit ? damage : Math.min(damage, unit.getAttr('ATTACK') * MAX_MULTI);
  }

  /** The hit's base damage as a negative number; 0 without a hit. */
  get baseDamage(): number {
    return this.context.getTempInfo(this.target, SHTempInfoKey.BASE_DAMAGE) ?? 0;
  }

  /** The HP change that waits for the unit in this hit; negative for damage. */
  staged(unit: SHUnit): number {
    return this.context.getValue(unit, 'HP');
  }

  /** Changes the hit itself: applied with everything else that it does. */
  stage(unit: SHUnit, hp: number): void {
    this.context.addValue(unit, 'HP', hp);
  }

  /** Changes the unit at once; `source` is credited, null: nobody. The change goes into `report`. */
  change(source: SHUnit | null, unit: SHUnit, name: string, amount: number, context = this.context): void {
    this.changes ??= {};
    this.reports ??= [];
    const change = unit.attrs.modify(source, name, amount, context, this.reports);
    const known = this.changes[unit.id];
    if (change) this.changes[unit.id] = known ? Object.assign(known, change) : change;
  }

  /** The units that the selector chain finds for the owner; by default that of the parameter `SELECT_ID`. */
  select(chainId = this.state.params.SELECT_ID): SHUnit[] {
    if (!chainId) return [];
    const chain = new SHSelectChain();
    chain.init(this.owner, chainId, 0);
    return chain.exec();
  }

  /** The passive fired: a record with what `change` did. `shownOn`: the unit that the record names for it all. */
  report(shownOn?: SHUnit): PassiveRecord {
    const record = this.plainReport();
    const changes = this.changes ?? {};
    record.id2AttrChange = shownOn ? { [shownOn.id]: Object.assign({}, ...Object.values(changes)) } : changes;
    record.valueReports = this.reports ?? [];
    return record;
  }

  /** The passive fired, and its record shows no changes. */
  plainReport(): PassiveRecord {
    return {
      owner: this.owner.id,
      type: BattleReportType.PASSIVE,
      time: this.scene.execTime,
      passiveId: this.state.configLO.id,
      id2AttrChange: null,
      altertType: PassiveAlterType.TRIGGER,
      valueReports: null,
      originId: this.state.originId,
      // The scene stamps it. A place of its own from the start keeps the many records small.
      realtime: 0,
    };
  }
}
