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
 * One run of a passive, as its conditions and its effect see it. In a skill's hit, the owner is the caster in the
 * attacking phases and the target in the defending ones.
 */
export class SHPassiveRun {
  private changes: UnitAttrChange | null = null;
  private reports: BattleRecord[] | null = null;

  constructor(
    readonly owner: SHUnit,
    /** The acting unit. */
    readonly caster: SHUnit,
    /** The unit that it acts on. */
    readonly target: SHUnit,
    readonly state: SHPassiveState,
    readonly context: SHBattleContext,
    /** Only set while passives are chained. */
    readonly chain: SHPassiveChainContext | null,
  ) {}

  get scene(): SHBattleScene {
    return this.owner.battleScene;
  }

  /** The skill to which this run's hit or cast belongs. */
  get skill(): SHSkill | null {
    return this.context.skillContext?.skill ?? null;
  }

  /** The other unit: the target if the owner acts, or else the acting unit. */
  get opponent(): SHUnit {
    return this.owner === this.caster ? this.target : this.caster;
  }

  /** A parameter with a number. 0 if the content lacks it. */
  num(name: NumberParam): number {
    return this.state.params[name] ?? 0;
  }

  /** A parameter with a text. '' if the content lacks it. */
  text(name: TextParam): string {
    return this.state.params[name] ?? '';
  }

  /** Limits the damage to `MAX_MULTI` times the unit's attack, if the content has this field. */
  capped(damage: number, unit: SHUnit | null): number {
    const { MAX_MULTI } = this.state.params;
    return MAX_MULTI === undefined || !unit ? damage : Math.min(damage, unit.getAttr('ATTACK') * MAX_MULTI);
  }

  /** The hit's base damage as a negative number; 0 without a hit. */
  get baseDamage(): number {
    return this.context.getTempInfo(this.target, SHTempInfoKey.BASE_DAMAGE) ?? 0;
  }

  /** The HP change prepared for the unit in this hit. Negative for damage. */
  staged(unit: SHUnit): number {
    return this.context.getValue(unit, 'HP');
  }

  /** Changes the present hit. Applied together with its other changes. */
  stage(unit: SHUnit, hp: number): void {
    this.context.addValue(unit, 'HP', hp);
  }

  /** Changes the unit at once and adds the change to `report`. `source` gets the credit, null means nobody. */
  change(source: SHUnit | null, unit: SHUnit, name: string, amount: number, context = this.context): void {
    this.changes ??= {};
    this.reports ??= [];
    const change = unit.attrs.modify(source, name, amount, context, this.reports);
    const known = this.changes[unit.id];
    if (change) this.changes[unit.id] = known ? Object.assign(known, change) : change;
  }

  /** The units that the selector chain finds for the owner. By default that of the parameter `SELECT_ID`. */
  select(chainId = this.state.params.SELECT_ID): SHUnit[] {
    if (!chainId) return [];
    const chain = new SHSelectChain();
    chain.init(this.owner, chainId, 0);
    return chain.exec();
  }

  /** Creates the passive's record with the changes of `change`. `shownOn`: the unit under which they are all listed. */
  report(shownOn?: SHUnit): PassiveRecord {
    const record = this.plainReport();
    const changes = this.changes ?? {};
    record.id2AttrChange = shownOn ? { [shownOn.id]: Object.assign({}, ...Object.values(changes)) } : changes;
    record.valueReports = this.reports ?? [];
    return record;
  }

  /** Creates the passive's record without changes. */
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
      // Set later by the scene. Declared here because objects with a fixed shape need less memory.
      realtime: 0,
    };
  }
}
