import { component } from '#engine/scene/ClassRegistry';
import { lateModel } from '../../lateModel';
import { ChoiceTips } from './ChoiceTips';
import { type GemstoneKind, gemstoneOf } from './gemstones';
import { MarGemstoneTransformTypeItem } from './MarGemstoneTransformTypeItem';

interface GemstoneKinds {
  transformGemstoneTypeLos(): readonly GemstoneKind[];
}

/** The kinds into which a gemstone can be changed. */
@component('MarGemstoneTransformTips')
export class MarGemstoneTransformTips extends ChoiceTips {
  setData(onlyId: number, onChoose: (kind: GemstoneKind) => void): void {
    const gemstone = gemstoneOf(onlyId);
    const kinds = lateModel<GemstoneKinds>('GemstoneCompsiteMgr')?.transformGemstoneTypeLos() ?? [];
    const others = gemstone ? kinds.filter((kind) => kind.type !== gemstone.gemstoneType) : [];
    this.showChoices(MarGemstoneTransformTypeItem, others, (row) => row.setData(gemstone?.level ?? 0, onChoose));
  }
}
