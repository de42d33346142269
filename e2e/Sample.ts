import type { Node } from '#engine/scene/Node';

export interface SampleStage {
  /** The scene's root. Its origin is the centre of the screen. */
  root: Node;
}

/** Puts something on an empty screen. The picture is taken once it has settled. */
export type Sample = (stage: SampleStage) => void | Promise<void>;
