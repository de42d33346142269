import type { AnimationJson, NumberKeyJson, SlotKeysJson } from '#engine/spine/SkeletonJson';
import { easeMove, type MoveEase } from '../ease';
import { Flow, type FlowStyle } from '../Flow';
import type { Rig } from '../Rig';
import { simplifyKeys } from '../simplifyKeys';
import type { FighterPose } from './FighterPose';
import { type BonePose, type Place, poseBones } from './poseBones';

/** Seconds, what differs from the stance, and how the figure gets there. */
export type MoveKey = readonly [time: number, pose: Partial<FighterPose>, ease?: MoveEase];

export interface FighterMove {
  stance: FighterPose;
  keys: readonly MoveKey[];
  isLoop?: boolean;
  /** Units a second by which the game carries the figure forward meanwhile; hair and cloth fly after it. */
  speed?: number;
  /** What the slots show meanwhile. */
  slots?: Record<string, SlotKeysJson>;
}

/** A chain of bones that swings by itself. */
interface FlowingPart {
  chain: string;
  style: FlowStyle;
  anchor(body: BonePose): Place;
  /** How far the body pushes the chain. */
  push?(body: BonePose): number;
}

const FRAME_RATE = 30;
const STEPS = 4;

const HAIR: FlowStyle = { weight: 10, stiffness: 4, drag: 0.05, wind: 2.2, spring: 130, damping: 11 };
const RIBBON: FlowStyle = { weight: 3.5, stiffness: 1.5, drag: 0.05, wind: 5.5, spring: 110, damping: 8 };
const CLOTH: FlowStyle = { weight: 5, stiffness: 14, drag: 0.035, wind: 1.1, spring: 150, damping: 13 };
const SASH: FlowStyle = { weight: 10, stiffness: 2, drag: 0.05, wind: 1.4, spring: 110, damping: 9 };

const FLOWING: FlowingPart[] = [
  { chain: 'hair', style: HAIR, anchor: ({ head }) => head },
  { chain: 'lock', style: { ...HAIR, wind: 1.2, weight: 12 }, anchor: ({ head }) => head },
  { chain: 'ribbon', style: RIBBON, anchor: ({ head }) => head },
  {
    chain: 'back',
    style: CLOTH,
    anchor: ({ hip }) => hip,
    push: ({ hip, stride }) => Math.min(0, stride.back - hip.angle) * 1.05,
  },
  {
    chain: 'front',
    style: CLOTH,
    anchor: ({ hip }) => hip,
    push: ({ hip, stride }) => Math.max(0, stride.front - hip.angle) * 1.05,
  },
  {
    chain: 'sash',
    style: SASH,
    anchor: ({ hip }) => hip,
    push: ({ hip, stride }) => Math.max(0, stride.front - hip.angle) * 0.7,
  },
];

/** Writes a move as keyframes. Hair, ribbons and cloth follow the body by themselves. */
export function animateFighter(
  rig: Rig,
  { stance, keys, isLoop = false, speed = 0, slots }: FighterMove,
): AnimationJson {
  const duration = (keys.at(-1) as MoveKey)[0];
  const frames = Math.max(1, Math.round(duration * FRAME_RATE));
  const turns: Record<string, number[]> = {};
  const place: Record<'x' | 'y', number[]> = { x: [], y: [] };
  const flows = FLOWING.map((part) => ({ part, flow: new Flow(rig.linksOf(part.chain), part.style) }));
  // Hair and cloth swing into the move before it is recorded: through a whole round, or while the figure stands.
  for (let frame = -Math.max(frames, 45); frame <= frames; frame++) {
    const at = isLoop ? (((frame % frames) + frames) % frames) / FRAME_RATE : Math.max(0, frame) / FRAME_RATE;
    const body = poseBones(poseAt(stance, keys, at));
    const isRecorded = frame >= 0;
    if (isRecorded) {
      for (const [bone, turn] of Object.entries(body.turns)) record(turns, bone, turn);
      place.x.push(body.hip.x);
      place.y.push(body.hip.y - 86);
    }
    for (const { part, flow } of flows) {
      swing(flow, part, body, { frame, frames: isLoop ? frames : 50, speed });
      if (!isRecorded) continue;
      flow.turns(part.anchor(body).angle).forEach((turn, i) => {
        record(turns, `${part.chain}${i + 1}`, turn);
      });
    }
  }
  return { bones: toKeys(turns, place, isLoop), slots };
}

/** Lets a chain follow the body for one frame; `frames` is how long a gust of wind takes to come again. */
function swing(
  flow: Flow,
  { anchor, push }: FlowingPart,
  body: BonePose,
  { frame, frames, speed }: { frame: number; frames: number; speed: number },
): void {
  const { x, y, angle } = anchor(body);
  const pushed = angle + (push?.(body) ?? 0);
  for (let step = 0; step < STEPS; step++) {
    const now = frame + step / STEPS;
    const carried = speed * (frame / FRAME_RATE + step / STEPS / FRAME_RATE);
    flow.step({ x: x + carried, y, angle: pushed }, 1 / FRAME_RATE / STEPS, now / frames);
  }
}

function record(turns: Record<string, number[]>, bone: string, turn: number): void {
  const list = turns[bone] ?? [];
  turns[bone] = list;
  // Never the long way round between two frames.
  const before = list.at(-1) ?? turn;
  list.push(turn - Math.round((turn - before) / 360) * 360);
}

function toKeys(
  turns: Record<string, number[]>,
  place: Record<'x' | 'y', number[]>,
  isLoop: boolean,
): Record<string, Record<string, NumberKeyJson[]>> {
  const bones: Record<string, Record<string, NumberKeyJson[]>> = {};
  for (const [bone, values] of Object.entries(turns)) {
    if (isLoop) closeLoop(values);
    bones[bone] = { rotate: simplifyKeys(values, FRAME_RATE, 0.5) };
  }
  bones.hip = {
    ...bones.hip,
    translatex: simplifyKeys(place.x, FRAME_RATE, 0.2),
    translatey: simplifyKeys(place.y, FRAME_RATE, 0.2),
  };
  return bones;
}

/** Spreads what is left between the end and the beginning of a round over its last third. */
function closeLoop(values: number[]): void {
  const gap = values[0] - (values.at(-1) as number);
  const from = Math.floor((values.length * 2) / 3);
  for (let i = from; i < values.length; i++) {
    values[i] += gap * easeMove((i - from + 1) / (values.length - from), 'soft');
  }
}

function poseAt(stance: FighterPose, keys: readonly MoveKey[], time: number): FighterPose {
  const next = keys.findIndex((key) => key[0] >= time);
  const to = keys[next < 0 ? keys.length - 1 : next];
  const from = keys[Math.max(0, next - 1)];
  const share = to[0] > from[0] ? easeMove((time - from[0]) / (to[0] - from[0]), to[2] ?? 'soft') : 1;
  const pose = { ...stance };
  for (const name of Object.keys(stance) as (keyof FighterPose)[]) {
    const start = from[1][name] ?? stance[name];
    pose[name] = start + ((to[1][name] ?? stance[name]) - start) * share;
  }
  return pose;
}
