import type { Node } from '#engine/scene/Node';

export interface SampleStage {
  /** An empty node in the middle of the screen, below the windows. */
  root: Node;
  /** Brings a player into the game first, so that the models have their data. Costs a second, once. */
  login(): Promise<void>;
}

/** Puts something on an empty screen. The picture is taken once it has settled. */
export type Sample = (stage: SampleStage) => void | Promise<void>;

export interface SampleFile {
  sample: Sample;
  /** The sample shows the clouds or the ink over a change of scene. Other pictures wait until these have gone. */
  isOfCover?: boolean;
}
