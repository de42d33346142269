import type { FighterPose } from './FighterPose';

const DEGREES = 180 / Math.PI;
const THIGH = 37;
const SHIN = 39;

/** A place in the figure's space, y up, and how far what stands there is turned. */
export interface Place {
  x: number;
  y: number;
  angle: number;
}

/** What the bones have to do for a posture. */
export interface BonePose {
  /** By bone name, against the bone's parent. */
  turns: Record<string, number>;
  hip: Place;
  head: Place;
  /** How far forward and backward the thighs reach. */
  stride: { front: number; back: number };
}

export function poseBones(pose: FighterPose): BonePose {
  const hip: Place = { x: pose.x, y: 86 + pose.y, angle: pose.hip };
  const torso = hang(hip, 0, 4, pose.torso);
  const chest = hang(torso, 0, 22, pose.torso);
  const head = hang(chest, 1, 21, pose.head);
  const legA = bendLeg(hang(hip, -5, -2, 0), -5 + pose.footAX, 8 + pose.footAY);
  const legB = bendLeg(hang(hip, 6, -2, 0), 6 + pose.footBX, 8 + pose.footBY);
  const turns = {
    hip: pose.hip,
    torso: pose.torso - pose.hip,
    tou: pose.head - pose.torso,
    armA: pose.armA - pose.torso,
    foreA: pose.foreA - pose.armA,
    weapon: pose.weapon - pose.foreA,
    armB: pose.armB - pose.torso,
    foreB: pose.foreB - pose.armB,
    legA: legA.thigh - pose.hip,
    shinA: legA.shin - legA.thigh,
    footA: pose.footA - legA.shin,
    legB: legB.thigh - pose.hip,
    shinB: legB.shin - legB.thigh,
    footB: pose.footB - legB.shin,
  };
  const stride = { front: Math.max(legA.thigh, legB.thigh), back: Math.min(legA.thigh, legB.thigh) };
  return { turns, hip, head, stride };
}

/** A joint that hangs on another at the drawn distance. */
function hang(from: Place, dx: number, dy: number, angle: number): Place {
  const [cos, sin] = [Math.cos(from.angle / DEGREES), Math.sin(from.angle / DEGREES)];
  return { x: from.x + dx * cos - dy * sin, y: from.y + dx * sin + dy * cos, angle };
}

/** Both parts of a leg that reaches from the hip to the ankle, with the knee in front. */
function bendLeg(hip: Place, ankleX: number, ankleY: number): { thigh: number; shin: number } {
  const [dx, dy] = [ankleX - hip.x, ankleY - hip.y];
  const reach = Math.min(Math.hypot(dx, dy), THIGH + SHIN - 0.05);
  const lift = Math.acos(Math.min(1, (THIGH * THIGH + reach * reach - SHIN * SHIN) / (2 * THIGH * reach)));
  const thigh = Math.atan2(dy, dx) + lift;
  const [kneeX, kneeY] = [hip.x + THIGH * Math.cos(thigh), hip.y + THIGH * Math.sin(thigh)];
  const shin = Math.atan2(ankleY - kneeY, ankleX - kneeX);
  return { thigh: wrap(thigh * DEGREES + 90), shin: wrap(shin * DEGREES + 90) };
}

function wrap(degrees: number): number {
  return degrees - Math.round(degrees / 360) * 360;
}
