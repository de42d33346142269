import { SingletonM } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { MartialArtsEquipStageFixedValueConfigLO } from '#tables/martialArts/MartialArtsEquipStageFixedValueConfigLO';
import { EquipKind } from './EquipKind';

/** The kind whose reward is being looked at, as a new piece of it would be. */
@SingletonM
export class MartialArtsEquipTipsMgr extends EquipKind {
  declare static readonly ins: MartialArtsEquipTipsMgr;

  private shownId = 0;

  override get baseId(): number {
    return this.shownId;
  }

  resetBaseId(baseId = 0): void {
    this.shownId = baseId;
  }

  showBaseAttrs(): AttrValue[] {
    const stage = MartialArtsEquipStageFixedValueConfigLO.getMultiOne(['quality', 'type'], [this.quality, this.type]);
    return AttributeMgr.ins.mergeFixedValues([...this.baseAttrs(), ...(stage?.fixedValues ?? [])]);
  }
}
