import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';

/** The composition that consumes items of this kind. */
export function compositionFrom(baseId: number) {
  return SynthesisConfigLO.getMultiOne(['synthesisCostCode'], [baseId]);
}

/** The composition that makes items of this kind. */
export function compositionOf(baseId: number) {
  return SynthesisConfigLO.getMultiOne(['synthesisRewardCode'], [baseId]);
}
