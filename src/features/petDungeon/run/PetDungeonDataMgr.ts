import type { AttrSums } from '#model/attribute/AttrValue';
import { eventTotalBaseAttrsObj } from '../attributes';
import type { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';

/** A skill or a buff that the run has; the other id is 0. */
export interface OwnedPower {
  skillId: number;
  buffId: number;
}

/** How strong the run is. Its attributes are summed once and kept until one of their sources changes. */
export class PetDungeonDataMgr {
  private sums: AttrSums | undefined;

  constructor(private readonly model: PetDungeonModule) {}

  attackValue(): number {
    return this.valueOf('ATTACK');
  }

  defendValue(): number {
    return this.valueOf('DEFEND');
  }

  /** The skill first, then the buffs as they came. */
  getSkillOrBuffList(): OwnedPower[] {
    const { wearSkillId, obtainBuffIds } = this.model.info;
    const buffs = obtainBuffIds.map((buffId) => ({ skillId: 0, buffId }));
    return wearSkillId ? [{ skillId: wearSkillId, buffId: 0 }, ...buffs] : buffs;
  }

  clearEventTotalBaseAttrsObj(): void {
    this.sums = undefined;
  }

  /** A source has changed: tells which of the shown values did. */
  checkBaseAttrsChanged(): void {
    const [attack, defend] = [this.attackValue(), this.defendValue()];
    this.clearEventTotalBaseAttrsObj();
    if (this.attackValue() !== attack) this.model.updateModel(PetDungeonMsg.ATTACK_ATTR_UPDATE);
    if (this.defendValue() !== defend) this.model.updateModel(PetDungeonMsg.DEFEND_ATTR_UPDATE);
  }

  private valueOf(name: string): number {
    this.sums ??= eventTotalBaseAttrsObj(this.model.info);
    return this.sums[name] ?? 0;
  }
}
