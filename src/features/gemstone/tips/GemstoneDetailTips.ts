import { component } from '#engine/scene/ClassRegistry';
import { attrLines } from '#model/tips/attrLines';
import { ThingTips } from '#model/tips/detail/ThingTips';
import { Look } from '#ui/layout/look';
import type { GemLevel } from '../model/gemRows';

/** A gemstone of one level. */
@component('GemstoneDetailTips')
export class GemstoneDetailTips extends ThingTips {
  setData({ name, quality, img, level, desc, baseAttrs }: GemLevel): void {
    const bonuses = attrLines({ fixedValues: baseAttrs }, Look.deepPaper, Look.gold);
    this.show({ name, quality, icon: img, line: `${level}级` }, [desc, bonuses].filter(Boolean).join('\n'));
  }
}
