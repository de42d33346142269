import { component } from '#engine/scene/ClassRegistry';
import { ChoiceTips } from '#model/tips/choice/ChoiceTips';
import { GemstoneCompsiteMgr } from '../compose/GemstoneCompsiteMgr';
import { GemstoneModule } from '../model/GemstoneModule';
import type { GemKind } from '../model/gemRows';
import { MarGemstoneTransformTypeItem } from './MarGemstoneTransformTypeItem';

/** The kinds into which a gem can be changed. */
@component('MarGemstoneTransformTips')
export class MarGemstoneTransformTips extends ChoiceTips {
  setData(onlyId: string, onChoose: (kind: GemKind) => void): void {
    const gem = GemstoneModule.ins.stock.gemstoneVoToOnlyId(onlyId);
    const others = gem ? GemstoneCompsiteMgr.ins.transformGemstoneTypeLos().filter(({ id }) => id !== gem.baseId) : [];
    this.showChoices(MarGemstoneTransformTypeItem, others, (row) => row.setData(gem?.level ?? 0, onChoose));
  }
}
