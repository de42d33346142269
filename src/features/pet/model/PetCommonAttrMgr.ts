import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import { PetCommonAttrConfigLO } from '#tables/pet/PetCommonAttrConfigLO';
import { PetMsg } from '../PetMsg';
import type { CommonLevel } from '../records';
import { PetModule } from './PetModule';

/** The level that all companions share, and the experience that waits to be collected for it. */
@SingletonM
export class PetCommonAttrMgr extends Listener {
  declare static readonly ins: PetCommonAttrMgr;

  commonLevel = 0;
  curExp = 0;
  tempExp: Record<string, number> = {};

  init(level: CommonLevel, waitingExp: Record<string, number>): void {
    this.updateCommonAttr(level);
    this.tempExp = waitingExp;
  }

  updateCommonAttr({ commonExp, commonLevel }: CommonLevel): void {
    this.curExp = commonExp;
    this.commonLevel = commonLevel;
    this.tempExp = {};
    this.updateModel(PetMsg.COMMON_ATTR_UPDATE);
  }

  get nextCommonLevel(): number {
    return this.commonLevel + 1;
  }

  get lo() {
    return PetCommonAttrConfigLO.get(this.commonLevel);
  }

  get nextLvLO() {
    return PetCommonAttrConfigLO.get(this.nextCommonLevel);
  }

  get nextLevelExp(): number {
    return this.lo?.exp ?? 0;
  }

  /** The level that is reached adds nothing to the player. */
  getAttr(): readonly AttrValue[] {
    return [];
  }

  get attrObj(): AttrSums {
    return AttributeMgr.ins.fixedValue2Obj(this.getAttr());
  }

  getNextLevelAttr(): readonly AttrValue[] {
    return this.nextLvLO?.fixedValues ?? this.getAttr();
  }

  get nextAttrObj(): AttrSums {
    return AttributeMgr.ins.fixedValue2Obj(this.getNextLevelAttr());
  }

  get curFight(): number {
    return this.diffFight(this.getAttr());
  }

  get nextLvFight(): number {
    return this.diffFight(this.getNextLevelAttr());
  }

  /** The fight power that these attributes would add. */
  diffFight(attrs: readonly AttrValue[]): number {
    const others = AttributeMgr.ins.exceptTypeAttrs(AttrSourceType.PET).flat();
    const base = [...others, ...PetModule.ins.getExceptCommonAttr()];
    const score = (all: AttrValue[]) => CalculateUtils.calculateAttrValue(AttributeMgr.ins.mergeFixedValue({}, all));
    return score([...base, ...attrs]) - score(base);
  }
}
