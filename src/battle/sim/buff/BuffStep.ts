import type { SHBattleContext } from '../core/SHBattleContext';
import type { AttrChange, BuffRecord } from '../data/BattleRecords';
import type { SHUnit } from '../unit/SHUnit';
import type { SHBuffState } from './SHBuffState';

/** The beginning, a tick or the end of a buff, with the units, the calculation and the record of this step. */
export class BuffStep<Content = unknown, Run = unknown> {
  constructor(
    readonly caster: SHUnit,
    /** The unit that has the buff. */
    readonly target: SHUnit,
    readonly state: SHBuffState<Content, Run>,
    readonly context: SHBattleContext,
    readonly record: BuffRecord,
    /** The unit that removed the buff. Null if it ended by itself. */
    readonly remover: SHUnit | null = null,
  ) {}

  get content(): Content {
    return this.state.contentObj;
  }

  /** Changes an attribute of the target and adds it to the record. Null for companions, as nothing changes them. */
  change(name: string, amount: number): AttrChange | null {
    const { record } = this;
    record.valueReports ??= [];
    const change = this.target.attrs.modify(this.caster, name, amount, this.context, record.valueReports);
    record.attrChange = { ...record.attrChange, ...change };
    return change;
  }

  /** Deals damage over time. It is credited to the martial art that brought the buff. */
  hurt(damage: number): void {
    this.context.maId = this.state.maId;
    this.change('HP', -damage);
  }
}
