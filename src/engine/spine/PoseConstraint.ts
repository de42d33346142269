import type { AnimationJson } from './SkeletonJson';
import type { ChannelTimeline } from './SkeletonParts';
import type { SkeletonPose } from './SkeletonPose';

/** Changes bones after the animation, such as a hand that holds on to something. */
export interface PoseConstraint {
  readonly order: number;
  apply(pose: SkeletonPose): void;
  /** Reads the keys of an animation for this constraint. */
  readKeys(animation: AnimationJson, channels: ChannelTimeline[]): void;
}
