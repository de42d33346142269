import { Ease, type EaseName } from '#framework/core/Ease';
import { Asset } from '../assets/Asset';
import { AssetTypes } from '../assets/AssetTypes';

/** What happens at the end of a clip: it stops, starts again, runs back and forth, or plays backwards. */
export type WrapMode = 'normal' | 'loop' | 'pingPong' | 'reverse';

export type ClipValue = number | boolean | string;

/** Seconds, the value, and the ease of the way from the key before. Without an ease it is even. */
export type ClipKey = readonly [time: number, value: ClipValue, ease?: EaseName];

/**
 * Keys by the member that they change. "angle" is a member of the node, "Label.text" one of its Label,
 * and "+x" counts from where the node stood when the animation began.
 */
export type ClipTracks = Record<string, readonly ClipKey[]>;

export interface ClipContent {
  /** Length in seconds. By default the clip ends with its last key or event. */
  duration?: number;
  speed?: number;
  wrapMode?: WrapMode;
  /** By the node's path below the animated node, its names joined by "/"; "" is the node itself. */
  tracks: Record<string, ClipTracks>;
  /** Methods that are called by name on the components of the animated node. */
  events?: readonly (readonly [time: number, method: string, ...args: unknown[]])[];
}

/** Changes members of a node and those below it over time. */
export class AnimationClip extends Asset {
  readonly duration: number;
  speed: number;
  wrapMode: WrapMode;
  readonly tracks: ClipContent['tracks'];
  readonly events: NonNullable<ClipContent['events']>;

  constructor(name: string, content: ClipContent) {
    super();
    this.name = name;
    this.speed = content.speed ?? 1;
    this.wrapMode = content.wrapMode ?? 'normal';
    this.tracks = content.tracks;
    this.events = content.events ?? [];
    const ends = Object.values(content.tracks).flatMap((tracks) =>
      Object.values(tracks).map((keys) => keys.at(-1)?.[0]),
    );
    this.duration =
      content.duration ?? Math.max(0, ...ends.map((end) => end ?? 0), ...this.events.map(([time]) => time));
  }
}

AssetTypes.register('clip', AnimationClip, ([json], record) => {
  return new AnimationClip(record.files[0] ?? '', json as ClipContent);
});

/** The value of a list of keys at a time. Values that are no numbers change at their key. */
export function clipValueAt(keys: readonly ClipKey[], time: number): ClipValue {
  const next = keys.findIndex((key) => key[0] > time);
  if (next < 0) return (keys.at(-1) as ClipKey)[1];
  const to = keys[next];
  const from = keys[next - 1];
  if (!from) return to[1];
  const [start, end] = [from[1], to[1]];
  if (typeof start !== 'number' || typeof end !== 'number') return start;
  return Ease[to[2] ?? 'linearNone'](time - from[0], start, end - start, to[0] - from[0]);
}
