import type { BoneData } from './SkeletonParts';

/** The index of the entry with this name. `what` names the caller in an error. */
export function indexOf(list: readonly { name: string }[], name: string, what: string): number {
  const index = list.findIndex((each) => each.name === name);
  if (index < 0) throw new Error(`${what} "${name}" that does not exist`);
  return index;
}

/** All bones below the given ones, parents first, without the given ones. */
export function bonesBelow(bones: readonly BoneData[], roots: readonly number[]): number[] {
  const moved = new Set(roots);
  const below: number[] = [];
  bones.forEach((bone, index) => {
    if (!moved.has(bone.parent) || moved.has(index)) return;
    moved.add(index);
    below.push(index);
  });
  return below;
}
