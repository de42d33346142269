import { IkConstraint } from './IkConstraint';
import { PathConstraint } from './PathConstraint';
import type { PoseConstraint } from './PoseConstraint';
import type { SkeletonJson } from './SkeletonJson';
import type { BoneData, SlotData } from './SkeletonParts';
import { TransformConstraint } from './TransformConstraint';

/** Reads the constraints in the order in which they apply. Each appends the numbers of its setup pose to `setup`. */
export function readConstraints(
  json: SkeletonJson,
  bones: readonly BoneData[],
  slots: readonly SlotData[],
  setup: number[],
): PoseConstraint[] {
  const constraints: PoseConstraint[] = [
    ...(json.ik ?? []).map((each) => new IkConstraint(each, bones, setup)),
    ...(json.transform ?? []).map((each) => new TransformConstraint(each, bones, setup)),
    ...(json.path ?? []).map((each) => new PathConstraint(each, bones, slots, setup)),
  ];
  return constraints.sort((a, b) => a.order - b.order);
}
