import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { VeinConfigLO } from '#tables/vein/VeinConfigLO';
import type { VeinRecord } from './records';
import { VeinAcupointVo } from './VeinAcupointVo';
import { VeinModule } from './VeinModule';

/** A meridian: a chain of acupoints, whose lowest level is its stage. */
export class VeinVo {
  readonly acupoints: VeinAcupointVo[] = [];
  readonly config;

  private constructor(readonly veinId: number) {
    this.config = VeinConfigLO.get(veinId);
  }

  static create(record: VeinRecord): VeinVo {
    const vein = new VeinVo(record.id);
    vein.update(record);
    return vein;
  }

  update({ acupointMap }: VeinRecord): void {
    for (const record of Object.values(acupointMap ?? {})) {
      const known = this.getAcupoint(record.id);
      if (known) known.update(record);
      else this.acupoints.push(new VeinAcupointVo(record, this));
    }
  }

  get name(): string {
    return this.config?.name ?? '';
  }

  get template(): string {
    return this.config?.template ?? '';
  }

  getAcupoint(id: number): VeinAcupointVo | undefined {
    return this.acupoints.find(({ acupointId }) => acupointId === id);
  }

  get QJPoint(): number {
    return this.acupoints.reduce((sum, acupoint) => sum + Math.max(0, acupoint.QJPoint), 0);
  }

  get veinMinLv(): number {
    return Math.min(...this.acupoints.map(({ level }) => level));
  }

  /** Every acupoint has been opened. */
  get isThrough(): boolean {
    return this.veinMinLv > 1;
  }

  get stage(): number {
    return this.veinMinLv - 1;
  }

  /** The meridian that has to reach a stage first. */
  get dependency(): { veinId: number; stage: number } | undefined {
    const [veinId = -1, stage = -1] = this.config?.lastVeinLevel ?? [];
    return veinId > -1 ? { veinId, stage } : undefined;
  }

  /** Without a dependency not even its condition is asked. */
  get isUnlock(): boolean {
    const { dependency } = this;
    if (!dependency) return true;
    const before = VeinModule.ins.veinById(dependency.veinId);
    return (
      ConditionMgr.checkCondition(this.config?.condition) && !!before?.isThrough && before.stage >= dependency.stage
    );
  }

  get attribute(): AttrValue[] {
    return this.acupoints.flatMap(({ attribute }) => attribute);
  }

  /** The last acupoint whose strike can be paid. */
  getCanChongAcupoint(): VeinAcupointVo | undefined {
    return this.acupoints.filter(({ canStrike }) => canStrike).at(-1);
  }

  /** The first acupoint whose warming can be paid. */
  getCanWenyangAcupoint(): VeinAcupointVo | undefined {
    return this.acupoints.find(({ canWarm }) => canWarm);
  }

  /** Something can be done and paid here. */
  get hasWork(): boolean {
    return this.isUnlock && this.acupoints.some((acupoint) => acupoint.canStrike || acupoint.canWarm);
  }
}
