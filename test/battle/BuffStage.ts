import { SHBuffMgr } from '#battle/sim/buff/SHBuffMgr';
import type { SHBuffState } from '#battle/sim/buff/SHBuffState';
import { SHBattleContext } from '#battle/sim/core/SHBattleContext';
import type { BuffRecord } from '#battle/sim/data/BattleRecords';
import type { BuffRow } from '#battle/sim/data/rows';
import type { SHUnit } from '#battle/sim/unit/SHUnit';
import { BattleStage, type StageSetup } from './BattleStage';

/** A stage for one buff, "B", cast by the attacker on the defender. Unless the row differs, it lasts until removed. */
export class BuffStage extends BattleStage {
  context = new SHBattleContext();

  constructor(row: Partial<BuffRow>, setup: StageSetup = {}) {
    const buff = { id: 'B', buffType: 'ONCE', group: 'B', layer: 9, ...row };
    super({ ...setup, buffs: [buff, ...(setup.buffs ?? [])] });
  }

  add(target = this.defender, buffId = 'B', caster = this.attacker): SHBuffState | null {
    return SHBuffMgr.addBuff(caster, target, buffId, this.context);
  }

  /** `remover`: who takes it away; it ends by itself otherwise. */
  remove(state: SHBuffState | null, remover: SHUnit | null = null): void {
    if (state) SHBuffMgr.removeBuff(state.target, state, new SHBattleContext(), remover);
  }

  /** What the BUFF records say: kind of record and changes. */
  get changes(): [BuffRecord['alterType'], BuffRecord['attrChange']][] {
    return this.told('BUFF').map(({ alterType, attrChange }) => [alterType, attrChange]);
  }
}
