import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { attrLines } from '#model/tips/attrLines';
import { ThingTips } from '#model/tips/detail/ThingTips';
import { Look } from '#ui/layout/look';
import type { ImmortalVoData } from '../ImmortalVoData';

/** An immortal with its attributes. */
@component('ImmortalTips')
export class ImmortalTips extends ThingTips {
  setData({ name, level, lo, skinLo, totalAttr }: ImmortalVoData): void {
    const thing = { name, quality: lo.quality, icon: skinLo?.squareIcon ?? '', line: `好感 ${level}级` };
    this.show(
      thing,
      attrLines({ fixedValues: AttributeMgr.ins.mergeFixedValues(totalAttr) }, Look.deepPaper, Look.gold),
    );
  }
}
