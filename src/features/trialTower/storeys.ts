import { type Floor, nextLevelLo, preLevelLo } from './floors';

/** What the tower is built of: a floor, and above it the one where its box stands, if it has one. */
export interface Storey {
  floor: Floor;
  isBox: boolean;
}

export interface StoreysInView {
  /** The nearest first. */
  above: Storey[];
  /** Absent when the tower is cleared. */
  centre: Storey | undefined;
  below: Storey[];
}

const storeyAbove = ({ floor, isBox }: Storey): Storey | undefined =>
  !isBox && floor.nodeRewards ? { floor, isBox: true } : bareStorey(nextLevelLo(floor));

const storeyBelow = ({ floor, isBox }: Storey): Storey | undefined =>
  isBox ? { floor, isBox: false } : topOf(preLevelLo(floor));

const bareStorey = (floor: Floor | undefined) => floor && { floor, isBox: false };
const topOf = (floor: Floor | undefined) => floor && { floor, isBox: !!floor.nodeRewards };

/** The storeys around the waiting box, else around the current floor. */
export function getLayerInfos(
  tower: { nodeRewardLo?: Floor | undefined; current?: Floor | undefined; passed?: Floor | undefined },
  aboveCount: number,
  belowCount: number,
): StoreysInView {
  const { nodeRewardLo, current, passed } = tower;
  const centre = nodeRewardLo ? { floor: nodeRewardLo, isBox: true } : bareStorey(current);
  const follow = (from: Storey | undefined, step: typeof storeyAbove, count: number) => {
    const found: Storey[] = [];
    for (let next = from; next && found.length < count; next = step(next)) found.push(next);
    return found;
  };
  return {
    above: follow(centre && storeyAbove(centre), storeyAbove, aboveCount),
    centre,
    below: follow(centre ? storeyBelow(centre) : topOf(passed), storeyBelow, belowCount),
  };
}
