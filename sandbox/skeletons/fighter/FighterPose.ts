/**
 * A fighter's posture. Angles are degrees, counter-clockwise, and count from the drawn figure: an arm or
 * a thigh of 0 hangs down, of 90 points forward. Places are distances from the drawn figure, y up.
 */
export interface FighterPose {
  /** Where the hips are. */
  x: number;
  y: number;
  hip: number;
  torso: number;
  head: number;
  /** The near arm, which holds the weapon. */
  armA: number;
  foreA: number;
  armB: number;
  foreB: number;
  /** 0 points forward, 90 upwards. */
  weapon: number;
  /** Where the feet stand, and how they are tilted; the knees bend by themselves. */
  footAX: number;
  footAY: number;
  footA: number;
  footBX: number;
  footBY: number;
  footB: number;
}

export const UPRIGHT: FighterPose = {
  x: 0,
  y: 0,
  hip: 0,
  torso: 0,
  head: 0,
  armA: 0,
  foreA: 0,
  armB: 0,
  foreB: 0,
  weapon: 0,
  footAX: 0,
  footAY: 0,
  footA: 0,
  footBX: 0,
  footBY: 0,
  footB: 0,
};
