import { component } from '#engine/scene/ClassRegistry';
import { Look } from '#ui/layout/look';
import type { AttrValue } from '../../attribute/AttrValue';
import { attrLines } from '../attrLines';
import { ThingTips } from './ThingTips';

/** An immortal as its feature keeps it. */
interface Immortal {
  readonly name: string;
  readonly level: number;
  readonly lo: { readonly quality: number };
  readonly skinLo?: { readonly squareIcon: string };
  /** Everything that it grants. */
  readonly totalAttr?: readonly AttrValue[];
}

/** An immortal with its attributes. */
@component('ImmortalTips')
export class ImmortalTips extends ThingTips {
  setData({ name, level, lo, skinLo, totalAttr }: Immortal): void {
    const thing = { name, quality: lo.quality, icon: skinLo?.squareIcon ?? '', line: `好感 ${level}级` };
    this.show(thing, attrLines({ fixedValues: totalAttr }, Look.deepPaper, Look.gold));
  }
}
