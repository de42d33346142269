import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { GemstoneModule } from '../model/GemstoneModule';
import { type GemKind, typeKeyOf } from '../model/gemRows';

/** The key of a menu's entry that lets every kind or level through. */
export const ANY = -1;

/** One gem that can be changed into another kind. */
export interface TransformCandidate {
  readonly onlyId: string;
  /** Counts the free gems of a stack; of an inlaid gem it is the slot. */
  readonly index: number;
  /** The card that wears it. */
  readonly marOnlyId?: number;
}

/** The free gems, then the inlaid ones, each from the highest level down. */
export function transformCandidates(kinds: readonly GemKind[], onlyLevel: number): TransformCandidate[] {
  const model = GemstoneModule.ins;
  const stacks = GemstoneTransformConfigLO.getAll()
    .filter(({ id }) => onlyLevel === ANY || id === onlyLevel)
    .sort((a, b) => b.id - a.id)
    .flatMap(({ id: level }) => kinds.flatMap(({ type }) => model.stock.getGemstoneVosByType(typeKeyOf(type, level))));
  const free = stacks.flatMap(({ onlyId, residueCount }) =>
    Array.from({ length: residueCount }, (_, index) => ({ onlyId, index })),
  );
  const levels = new Map(stacks.map(({ onlyId, level }) => [onlyId, level]));
  const levelOf = ({ onlyId }: TransformCandidate) => levels.get(onlyId) ?? 0;
  const worn = Object.entries(model.stock.gemstoneInlayInfo).flatMap(([cardId, slots]) =>
    Object.entries(slots ?? {}).map(([slot, onlyId]) => ({ onlyId, index: Number(slot), marOnlyId: Number(cardId) })),
  );
  return [...free, ...worn.filter(levelOf).sort((a, b) => levelOf(b) - levelOf(a))];
}
