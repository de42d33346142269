import type { SHBattleContext } from '../core/SHBattleContext';
import type { AttrChange, BuffRecord } from '../data/BattleRecords';
import type { SHUnit } from '../unit/SHUnit';
import type { SHBuffState } from './SHBuffState';

/** A buff comes, ticks or goes: the units and the calculation, and the record that tells of it. */
export class BuffStep<Content = unknown, Run = unknown> {
  constructor(
    readonly caster: SHUnit,
    /** The unit that carries it. */
    readonly target: SHUnit,
    readonly state: SHBuffState<Content, Run>,
    readonly context: SHBattleContext,
    readonly record: BuffRecord,
    /** Who took the buff away; null at a natural end. */
    readonly remover: SHUnit | null = null,
  ) {}

  get content(): Content {
    return this.state.contentObj;
  }

  /** Changes the carrier and shows it in the record. Null for companions: nothing changes them. */
  change(name: string, amount: number): AttrChange | null {
    const { record } = this;
    record.valueReports ??= [];
    const change = this.target.attrs.modify(this.caster, name, amount, this.context, record.valueReports);
    record.attrChange = { ...record.attrChange, ...change };
    return change;
  }

  /** Damage over time, credited to the martial art that brought the buff. */
  hurt(damage: number): void {
    this.context.maId = this.state.maId;
    this.change('HP', -damage);
  }
}
