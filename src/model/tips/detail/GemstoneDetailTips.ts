import { component } from '#engine/scene/ClassRegistry';
import { Look } from '#ui/layout/look';
import { attrLines } from '../attrLines';
import type { GemstoneKind, GemstoneLevel } from '../choice/gemstones';
import { ThingTips } from './ThingTips';

/** A gemstone of one level. */
@component('GemstoneDetailTips')
export class GemstoneDetailTips extends ThingTips {
  setData(_kind: GemstoneKind, { name, quality, img, level, desc, baseAttrs }: GemstoneLevel): void {
    const bonuses = attrLines({ fixedValues: baseAttrs }, Look.deepPaper, Look.gold);
    this.show({ name, quality, icon: img, line: `${level}级` }, [desc, bonuses].filter(Boolean).join('\n'));
  }
}
