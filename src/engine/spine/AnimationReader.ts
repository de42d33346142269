import { indexOf } from './boneList';
import { readColor } from './readAttachments';
import { type KeyJson, readTrack } from './readKeys';
import type { SkeletonContent } from './SkeletonData';
import type {
  AnimationJson,
  ColorKeyJson,
  DeformKeyJson,
  DrawOrderKeyJson,
  EventJson,
  NumberKeyJson,
  SequenceKeyJson,
} from './SkeletonJson';
import {
  type Attachment,
  BoneChannel,
  type DrawOrderTimeline,
  type SkeletonAnimation,
  type SkeletonEvent,
  SLOT_CHANNELS,
} from './SkeletonParts';

const { X, Y, ROTATION, SCALE_X, SCALE_Y, SHEAR_X, SHEAR_Y } = BoneChannel;

/** The channels that a list of bone keys moves, and the field of a key that has the number. */
const BONE_KEYS: Record<string, [channel: number, field: 'x' | 'y' | 'value'][]> = {
  rotate: [[ROTATION, 'value']],
  translate: [
    [X, 'x'],
    [Y, 'y'],
  ],
  translatex: [[X, 'value']],
  translatey: [[Y, 'value']],
  scale: [
    [SCALE_X, 'x'],
    [SCALE_Y, 'y'],
  ],
  scalex: [[SCALE_X, 'value']],
  scaley: [[SCALE_Y, 'value']],
  shear: [
    [SHEAR_X, 'x'],
    [SHEAR_Y, 'y'],
  ],
  shearx: [[SHEAR_X, 'value']],
  sheary: [[SHEAR_Y, 'value']],
};

/** Reads animations, whose keys refer to bones, slots and skins of their skeleton. */
export class AnimationReader {
  constructor(
    private readonly content: SkeletonContent,
    private readonly events: Record<string, EventJson>,
  ) {}

  read(name: string, json: AnimationJson): SkeletonAnimation {
    const animation: SkeletonAnimation = {
      name,
      duration: 0,
      channels: [],
      attachments: [],
      deforms: [],
      sequences: [],
      drawOrder: this.readDrawOrder(json.drawOrder ?? json.draworder ?? []),
      events: this.readEvents(json.events ?? []),
    };
    for (const [bone, timelines] of Object.entries(json.bones ?? {})) {
      const index = indexOf(this.content.bones, bone, `animation "${name}" moves a bone`);
      for (const [kind, keys] of Object.entries(timelines)) this.readBone(animation, index, kind, keys);
    }
    for (const [slot, timelines] of Object.entries(json.slots ?? {})) {
      const index = indexOf(this.content.slots, slot, `animation "${name}" changes a slot`);
      const { attachment, ...colors } = timelines;
      if (attachment) {
        const times = new Float32Array(attachment.map((key) => key.time ?? 0));
        animation.attachments.push({ slot: index, times, names: attachment.map((key) => key.name ?? null) });
      }
      for (const [kind, keys] of Object.entries(colors)) this.readColors(animation, index, kind, keys);
    }
    for (const [skin, slots] of Object.entries(json.deform ?? {})) {
      this.eachAttachment(skin, slots, (slot, attachment, keys) => this.readDeform(animation, slot, attachment, keys));
    }
    for (const [skin, slots] of Object.entries(json.attachments ?? {})) {
      this.eachAttachment(skin, slots, (slot, attachment, { deform, sequence }) => {
        if (deform) this.readDeform(animation, slot, attachment, deform);
        if (sequence) this.readSequence(animation, slot, attachment, sequence);
      });
    }
    for (const constraint of this.content.constraints) constraint.readKeys(json, animation.channels);
    animation.duration = durationOf(animation);
    return animation;
  }

  private readBone(animation: SkeletonAnimation, bone: number, kind: string, keys: NumberKeyJson[]): void {
    (BONE_KEYS[kind] ?? []).forEach(([offset, field], part) => {
      const channel = bone * BoneChannel.COUNT + offset;
      const setup = this.content.setupChannels[channel];
      const isScale = offset === SCALE_X || offset === SCALE_Y;
      const values = keys.map((key) => key[field] ?? key.angle ?? (isScale ? 1 : 0));
      if (keys.some((key) => key.angle !== undefined)) takeShortestWay(values);
      const track = readTrack(keys, values, part);
      for (let i = 0; i < track.values.length; i++) {
        const value = track.values[i];
        track.values[i] = isScale ? setup * value : setup + value;
      }
      animation.channels.push({ channel, track });
    });
  }

  /** Keys have a whole colour or only the alpha. The second colour of two-coloured slots isn't drawn. */
  private readColors(animation: SkeletonAnimation, slot: number, kind: string, keys: ColorKeyJson[]): void {
    const first = this.content.bones.length * BoneChannel.COUNT + slot * SLOT_CHANNELS;
    if (kind === 'alpha') {
      const values = keys.map((key) => key.value ?? 1);
      animation.channels.push({ channel: first + 3, track: readTrack(keys, values) });
      return;
    }
    const colors = keys.map((key) => readColor(key.color ?? key.light));
    const parts = kind === 'rgb' || kind === 'rgb2' ? 3 : 4;
    for (let part = 0; part < parts; part++) {
      const values = colors.map((color) => color[part]);
      animation.channels.push({ channel: first + part, track: readTrack(keys, values, part) });
    }
  }

  private eachAttachment<T>(
    skinName: string,
    slots: Record<string, Record<string, T>>,
    visit: (slot: number, attachment: Attachment, keys: T) => void,
  ): void {
    const skin = this.content.skins.get(skinName);
    for (const [slotName, attachments] of Object.entries(slots)) {
      const slot = indexOf(this.content.slots, slotName, `skin "${skinName}" changes a slot`);
      for (const [name, keys] of Object.entries(attachments)) {
        const attachment = skin?.[slot]?.get(name);
        if (!attachment) throw new Error(`an animation changes "${name}", which slot "${slotName}" does not show`);
        visit(slot, attachment, keys);
      }
    }
  }

  private readDeform(animation: SkeletonAnimation, slot: number, attachment: Attachment, keys: DeformKeyJson[]): void {
    const { bones, values } = attachment.points;
    const length = bones ? (values.length / 3) * 2 : values.length;
    const offsets = keys.map((key) => {
      const moved = new Float32Array(length);
      moved.set(key.vertices ?? [], key.offset ?? 0);
      return moved;
    });
    // The track's value is the index of the key, and its fraction the share of the way to the next one.
    const counted = keys.map(({ time, curve, ...old }, i): KeyJson => {
      const [x1, y1, x2, y2] = Array.isArray(curve) ? (curve as [number, number, number, number]) : [];
      return {
        ...old,
        time,
        curve: y1 === undefined ? curve : [x1 as number, y1 + i, x2 as number, (y2 as number) + i],
      };
    });
    const places = keys.map((_, i) => i);
    animation.deforms.push({ slot, attachment, track: readTrack(counted, places), offsets });
  }

  /** Reads a sequence. A key without a delay has that of the one before. */
  private readSequence(
    animation: SkeletonAnimation,
    slot: number,
    attachment: Attachment,
    json: SequenceKeyJson[],
  ): void {
    if (attachment.kind !== 'mesh') return;
    let last = 0;
    const keys = json.map(({ mode = 'hold', index = 0, delay = last }) => {
      last = delay;
      return { mode, index, delay };
    });
    const times = new Float32Array(json.map((key) => key.time ?? 0));
    animation.sequences.push({ slot, attachment, times, keys });
  }

  /** Reads the order of drawing. Keys have only the slots that move, and by how many places. Others close the gaps. */
  private readDrawOrder(keys: DrawOrderKeyJson[]): DrawOrderTimeline | null {
    if (keys.length === 0) return null;
    const { slots } = this.content;
    const orders = keys.map(({ offsets = [] }) => {
      const order: (number | undefined)[] = slots.map(() => undefined);
      const moved = new Set<number>();
      for (const { slot, offset } of offsets) {
        const index = indexOf(slots, slot, 'the draw order moves a slot');
        moved.add(index);
        order[index + offset] = index;
      }
      let next = 0;
      return new Uint16Array(
        order.map((taken) => {
          if (taken !== undefined) return taken;
          while (moved.has(next)) next++;
          return next++;
        }),
      );
    });
    return { times: new Float32Array(keys.map((key) => key.time ?? 0)), orders };
  }

  private readEvents(json: NonNullable<AnimationJson['events']>): SkeletonEvent[] {
    return json.map(({ time = 0, name, ...own }) => {
      const { int = 0, float = 0, string = '' } = { ...this.events[name], ...own };
      return { time, name, int, float, string };
    });
  }
}

/** In old files an angle always changes by less than half a turn between two keys, whatever the numbers are. */
function takeShortestWay(angles: number[]): void {
  for (let i = 1; i < angles.length; i++) {
    const before = angles[i - 1];
    const change = angles[i] - before;
    angles[i] = before + change - Math.round(change / 360) * 360;
  }
}

function durationOf(animation: SkeletonAnimation): number {
  const timelines: (Float32Array | undefined)[] = [
    ...animation.channels.map(({ track }) => track.times),
    ...animation.deforms.map(({ track }) => track.times),
    ...animation.attachments.map(({ times }) => times),
    ...animation.sequences.map(({ times }) => times),
    animation.drawOrder?.times,
  ];
  const ends = timelines.map((times) => times?.at(-1) ?? 0);
  const duration = Math.max(0, ...ends, ...animation.events.map((event) => event.time));
  // Rounded, as tracks store times less precisely than the file.
  return Math.round(duration * 100000) / 100000;
}
