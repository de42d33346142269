import { clamp } from '#framework/core/numbers';
import { ClassRegistry } from '../scene/ClassRegistry';
import type { Node } from '../scene/Node';
import { type AnimationClip, type ClipKey, clipValueAt, type WrapMode } from './AnimationClip';

type Members = Record<string, unknown>;

/** One member of a node or component that the clip changes. */
interface Binding {
  target: Members;
  member: string;
  keys: readonly ClipKey[];
  isOffset: boolean;
  /** The value to which offsets are added, and the value that was written last. */
  base: number;
  written: number;
}

/** One play of a clip on a node. */
export class AnimationState {
  /** Seconds since the beginning of the clip. */
  time = 0;
  speed: number;
  wrapMode: WrapMode;
  /** How many rounds are played. A looping clip has no end. */
  repeatCount = 1;
  isPlaying = false;
  isPaused = false;
  private elapsed = 0;
  private bindings: Binding[] = [];

  constructor(
    readonly clip: AnimationClip,
    private readonly node: Node,
  ) {
    this.speed = clip.speed;
    this.wrapMode = clip.wrapMode;
    this.repeatCount = this.wrapMode === 'loop' || this.wrapMode === 'pingPong' ? Infinity : 1;
  }

  /** Length in seconds. */
  get duration(): number {
    return this.clip.duration;
  }

  /** Plays from the beginning. The first moment is shown at once. */
  play(): void {
    this.bind();
    this.isPlaying = true;
    this.isPaused = false;
    this.elapsed = 0;
    this.callEvents(-1, 0);
    this.show(0);
  }

  /** Stops the clip, and leaves everything as it is. */
  stop(): void {
    this.isPlaying = false;
  }

  /** Jumps to a time. A running clip goes on from there. Call `sample` to show it at once. */
  setTime(seconds: number): void {
    this.elapsed = this.time = clamp(seconds, 0, this.duration);
  }

  sample(): void {
    if (this.bindings.length === 0) this.bind();
    for (const binding of this.bindings) write(binding, this.time);
  }

  /** `dt` in seconds. True when the last round has ended with this step. */
  step(dt: number): boolean {
    if (!this.isPlaying || this.isPaused) return false;
    const { duration } = this;
    const before = this.elapsed;
    this.elapsed += dt * this.speed;
    const isOver = this.elapsed >= duration * this.repeatCount || duration === 0;
    if (isOver) {
      this.elapsed = duration * (Number.isFinite(this.repeatCount) ? this.repeatCount : 1);
      this.isPlaying = false;
    }
    this.callEvents(before, this.elapsed);
    // A handler of an event may have stopped or restarted the clip.
    if (this.isPlaying || isOver) this.show(this.elapsed);
    return isOver && !this.isPlaying;
  }

  private show(elapsed: number): void {
    const { duration } = this;
    const round = duration > 0 ? Math.ceil(elapsed / duration) - 1 : 0;
    const within = elapsed - Math.max(0, round) * duration;
    const isBackwards = this.wrapMode === 'reverse' || (this.wrapMode === 'pingPong' && round % 2 === 1);
    this.time = isBackwards ? duration - within : within;
    this.sample();
  }

  private callEvents(from: number, to: number): void {
    const { duration, clip } = this;
    if (clip.events.length === 0) return;
    const firstRound = duration > 0 ? Math.max(0, Math.floor(from / duration)) : 0;
    for (let round = firstRound; round * duration <= to; round++) {
      for (const [time, method, ...args] of clip.events) {
        const at = round * duration + time;
        if (at > from && at <= to) this.call(method, args);
      }
      if (duration === 0) break;
    }
  }

  private call(method: string, args: unknown[]): void {
    for (const component of [...this.node.components]) {
      const found = (component as unknown as Members)[method];
      if (typeof found === 'function') found.apply(component, args);
    }
  }

  private bind(): void {
    const before = this.bindings;
    this.bindings = [];
    for (const [path, tracks] of Object.entries(this.clip.tracks)) {
      const node = nodeAt(this.node, path);
      if (!node) continue;
      for (const [name, keys] of Object.entries(tracks)) {
        const isOffset = name.startsWith('+');
        const aim = aimOf(node, isOffset ? name.slice(1) : name);
        if (!aim) continue;
        const now = aim.target[aim.member] as number;
        const known = before.find(({ target, member }) => target === aim.target && member === aim.member);
        // If the clip was stopped half way, the node is still away from its own place, from which offsets count.
        const base = isOffset && known?.written === now ? known.base : now;
        this.bindings.push({ ...aim, keys, isOffset, base, written: now });
      }
    }
  }
}

/** The object and member of a track: "x" of the node itself, or "Label.fontSize" of one of its components. */
function aimOf(node: Node, track: string): Pick<Binding, 'target' | 'member'> | undefined {
  const [member, cls] = track.split('.').reverse() as [string, string?];
  const target = (cls ? node.getComponent(ClassRegistry.byName(cls) ?? cls) : node) as Members | null;
  return target ? { target, member } : undefined;
}

function nodeAt(root: Node, path: string): Node | undefined {
  let node: Node | undefined = root;
  for (const name of path.split('/')) if (name) node = node?.getChildByName(name);
  return node;
}

function write(binding: Binding, time: number): void {
  const value = clipValueAt(binding.keys, time);
  binding.target[binding.member] = binding.isOffset ? binding.base + (value as number) : value;
  binding.written = binding.target[binding.member] as number;
}
