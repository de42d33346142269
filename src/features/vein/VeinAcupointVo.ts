import { clamp } from '#framework/core/numbers';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { VeinAcupointConfigLO } from '#tables/vein/VeinAcupointConfigLO';
import { VeinAcupointLevelConfigLO } from '#tables/vein/VeinAcupointLevelConfigLO';
import { VeinAcupointWarmLevelConfigLO } from '#tables/vein/VeinAcupointWarmLevelConfigLO';
import type { AcupointRecord } from './records';
import { VeinAcupointState as State } from './VeinAcupointState';
import { VeinHelper } from './VeinHelper';
import type { VeinVo } from './VeinVo';

/** Players see the first characters of a rate: 0.0345 is 3%. */
const RATE_CHARACTERS = 4;
/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { warmLevel: 0, warmFixeValue: 0 };
/** Sums of fractions bring a tail of decimals that means nothing. */
export const round = (value: number) => Math.round(100 * value) / 100;

/** An acupoint. A strike raises its level; then it is warmed until its warm level has caught up. */
export class VeinAcupointVo {
  readonly config;
  vo!: AcupointRecord;

  constructor(
    record: AcupointRecord,
    readonly vein: VeinVo,
  ) {
    this.config = VeinAcupointConfigLO.get(record.id);
    this.update(record);
  }

  update(record: AcupointRecord): void {
    this.vo = { ...NOTHING_YET, ...record };
  }

  get acupointId(): number {
    return this.vo.id;
  }

  get level(): number {
    return this.vo.level;
  }

  get name(): string {
    return this.config?.name ?? '';
  }

  /** Nothing for the first of its meridian. */
  get previous(): VeinAcupointVo | undefined {
    return this.vein.getAcupoint(this.config?.lastVeinPointId ?? -1);
  }

  get lvConfig() {
    return this.levelRow(this.level);
  }

  /** Nothing at the highest level. */
  get nextLvConfig() {
    return this.levelRow(this.level + 1);
  }

  get warmLvConfig() {
    return this.warmRow(this.vo.warmLevel);
  }

  get QJPoint(): number {
    return this.warmLvConfig?.point ?? 0;
  }

  /** The attribute that warming raises. */
  get warmAttr() {
    return PlayValuesLO.get(this.config?.warmFixeValue ?? '');
  }

  /** The value of warmth as players see it: with two decimals at most. */
  get warmFixeValue(): number {
    const value = this.vo.warmFixeValue;
    return this.warmAttr?.isRate ? Number.parseFloat(`${value}`.slice(0, RATE_CHARACTERS)) : round(value);
  }

  /** Within the warm level, from 0 to 1. */
  get warmProgress(): number {
    const from = this.warmRow(this.vo.warmLevel - 1)?.addRate ?? 0;
    const span = (this.warmLvConfig?.addRate ?? from) - from;
    return span === 0 ? 1 : clamp((this.warmFixeValue - from) / span, 0, 1);
  }

  get isWarmFull(): boolean {
    return this.vo.warmLevel >= this.level;
  }

  get attribute(): AttrValue[] {
    const warmed = this.config ? [{ type: this.config.warmFixeValue, value: this.vo.warmFixeValue }] : [];
    return [...(this.lvConfig?.fixedValues ?? []), ...warmed];
  }

  getState(): State {
    const { previous, level } = this;
    if (level <= 1) return !previous || previous.level > 1 ? State.CANCHONG : State.NOTACTIVE;
    const isLastWarmLevel = !this.warmRow(this.vo.warmLevel + 1);
    if (!this.isWarmFull) return isLastWarmLevel ? State.WENYANGLEVELMAX : State.CANWENYANG;
    if (!previous) {
      if (this.vein.veinMinLv < level) return State.WENYANGMAXBUTNOTCHONG;
      return isLastWarmLevel ? State.WENYANGLEVELMAX : State.CANCHONG;
    }
    if (previous.level <= level) return isLastWarmLevel ? State.WENYANGLEVELMAX : State.WENYANGMAXBUTNOTCHONG;
    return isLastWarmLevel && !this.levelRow(level + 1) ? State.LEVELMAX : State.CANCHONG;
  }

  /** The acupoint may be struck, and the player can pay for it. */
  get canStrike(): boolean {
    return this.getState() === State.CANCHONG && VeinHelper.ins.checkEnoughChongCost(this);
  }

  get canWarm(): boolean {
    return this.getState() === State.CANWENYANG && VeinHelper.ins.checkEnoughWarmCost(this);
  }

  private levelRow(level: number) {
    return VeinAcupointLevelConfigLO.getMultiOne(['acupointId', 'level'], [this.acupointId, level]);
  }

  private warmRow(level: number) {
    return VeinAcupointWarmLevelConfigLO.getMultiOne(['acupointId', 'level'], [this.acupointId, level]);
  }
}
