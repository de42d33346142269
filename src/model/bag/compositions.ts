import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';

/** The composition that consumes items of the kind. */
export function compositionFrom(baseId: number) {
  return SynthesisConfigLO.getMultiOne(['synthesisCostCode'], [baseId]);
}

/** The composition that yields items of the kind. */
export function compositionOf(baseId: number) {
  return SynthesisConfigLO.getMultiOne(['synthesisRewardCode'], [baseId]);
}
