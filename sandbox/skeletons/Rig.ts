import type {
  AnimationJson,
  AttachmentJson,
  BoneJson,
  SkeletonJson,
  SkinJson,
  SlotJson,
} from '#engine/spine/SkeletonJson';
import { clamp } from '#framework/core/numbers';
import type { Drawing } from './Drawing';
import type { FlowLink } from './Flow';

/** Texels for each unit of the game: figures stay sharp when a window shows them large. */
const SHARPNESS = 2;
const GAP = 2;
const PAGE_WIDTH = 1024;

interface Joint {
  name: string;
  x: number;
  y: number;
}

interface Picture {
  name: string;
  drawing: Drawing;
}

export interface SkeletonFiles {
  json: string;
  atlas: string;
  svg: string;
}

/**
 * Puts drawings on bones and writes the files of a skeleton. Joints are given where they lie in the
 * drawing (y downwards, the ground at 0); no bone is turned in the setup pose.
 */
export class Rig {
  readonly animations: Record<string, AnimationJson> = {};
  private readonly joints = new Map<string, Joint>();
  private readonly bones: BoneJson[] = [{ name: 'root' }];
  private readonly slots: SlotJson[] = [];
  private readonly skin: SkinJson = {};
  private readonly pictures: Picture[] = [];

  /** Where in the drawing the skeleton's origin lies. */
  constructor(x = 0, y = 0) {
    this.joints.set('root', { name: 'root', x, y });
  }

  /** The whole skeleton, with its movements; `girth` makes it wider besides. */
  enlarge(scale: number, girth = 1): this {
    this.bones[0] = { name: 'root', scaleX: scale * girth, scaleY: scale };
    return this;
  }

  /** `scale` enlarges everything that hangs on the bone. */
  bone(name: string, parent: string, x: number, y: number, scale = 1): this {
    const from = this.joint(parent);
    this.joints.set(name, { name, x, y });
    const size = scale === 1 ? {} : { scaleX: scale, scaleY: scale };
    this.bones.push({ name, parent, x: round(x - from.x), y: round(from.y - y), ...size });
    return this;
  }

  /** Bones one behind the other, named with a number from 1 on. Their joints are given as in a drawing. */
  chain(name: string, parent: string, joints: string): this {
    joints.split(', ').forEach((joint, i) => {
      const [x, y] = joint.split(' ').map(Number) as [number, number];
      this.bone(`${name}${i + 1}`, i === 0 ? parent : `${name}${i}`, x, y);
    });
    return this;
  }

  /** A slot in front of all that were added before; with no picture it is empty until an animation fills it. */
  slot(name: string, bone: string, options: Pick<SlotJson, 'attachment' | 'blend' | 'color'> = {}): this {
    this.slots.push({ name, bone, ...options });
    this.skin[name] = {};
    return this;
  }

  /** A stiff picture for a slot. */
  picture(slot: string, name: string, drawing: Drawing): this {
    const { left, top, right, bottom } = drawing.box;
    const { x, y } = this.joint(this.slotOf(slot).bone);
    this.attach(slot, name, drawing, {
      x: round((left + right) / 2 - x),
      y: round(y - (top + bottom) / 2),
      width: round(right - left),
      height: round(bottom - top),
    });
    return this;
  }

  /** A slot with one stiff picture that is always shown. */
  part(name: string, bone: string, drawing: Drawing): this {
    return this.slot(name, bone, { attachment: name }).picture(name, name, drawing);
  }

  /** As `part`, but drawn around 0 and shown around its bone, so that many bones can share one picture. */
  stamp(name: string, bone: string, drawing: Drawing): this {
    const { left, top, right, bottom } = drawing.box;
    this.slot(name, bone, { attachment: name }).attach(name, name, drawing, {
      x: round((left + right) / 2),
      y: round(-(top + bottom) / 2),
      width: round(right - left),
      height: round(bottom - top),
    });
    return this;
  }

  /** A slot with a picture that bends along a chain of bones, as hair and cloth do. */
  cloth(name: string, chain: string, drawing: Drawing, rows = 6): this {
    const joints = this.jointsOf(chain);
    const first = joints[0];
    this.slot(name, first.name, { attachment: name });
    const { left, top, right, bottom } = drawing.box;
    const isUpright = Math.abs((joints.at(-1) as Joint).y - first.y) >= Math.abs((joints.at(-1) as Joint).x - first.x);
    const uvs: number[] = [];
    const vertices: number[] = [];
    const triangles: number[] = [];
    for (let row = 0; row <= rows; row++) {
      for (const side of [0, 1]) {
        const [u, v] = isUpright ? [side, row / rows] : [row / rows, side];
        const [x, y] = [left + (right - left) * u, top + (bottom - top) * v];
        uvs.push(round(u), round(v));
        const weights = this.weigh(joints, x, y);
        vertices.push(weights.length);
        for (const [joint, weight] of weights) {
          const bone = this.bones.findIndex((each) => each.name === joint.name);
          vertices.push(bone, round(x - joint.x), round(joint.y - y), round(weight));
        }
      }
      if (row === 0) continue;
      const at = row * 2;
      triangles.push(at - 2, at - 1, at + 1, at - 2, at + 1, at);
    }
    this.attach(name, name, drawing, { type: 'mesh', uvs, triangles, vertices });
    return this;
  }

  linksOf(chain: string): FlowLink[] {
    const joints = this.jointsOf(chain);
    const links = joints.slice(1).map((joint, i): FlowLink => {
      const [dx, dy] = [joint.x - joints[i].x, joints[i].y - joint.y];
      return { direction: (Math.atan2(dy, dx) * 180) / Math.PI, length: Math.hypot(dx, dy) };
    });
    // The last link has no end of its own and goes on as the one before it.
    return [...links, links.at(-1) as FlowLink];
  }

  files(): SkeletonFiles {
    const { regions, height, svg } = this.pack();
    const json: SkeletonJson = {
      skeleton: { spine: '4.1.0' },
      bones: this.bones,
      slots: this.slots,
      skins: [{ name: 'default', attachments: this.skin }],
      animations: this.animations,
    };
    return {
      json: JSON.stringify(json),
      atlas: `page.svg\nsize: ${PAGE_WIDTH},${height}\nfilter: Linear,Linear\n${regions.join('\n')}\n`,
      svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE_WIDTH}" height="${height}">${svg}</svg>`,
    };
  }

  private attach(slot: string, name: string, drawing: Drawing, attachment: AttachmentJson): void {
    const known = this.pictures.find((picture) => picture.drawing === drawing);
    const path = known?.name ?? `${slot}/${name}`;
    if (!known) this.pictures.push({ name: path, drawing });
    this.skin[slot][name] = { ...attachment, path };
  }

  /** Between two joints both hold the point, each the more the nearer it is. */
  private weigh(joints: readonly Joint[], x: number, y: number): [Joint, number][] {
    const last = joints.length - 1;
    let best = { distance: Infinity, at: 0 };
    for (let i = 0; i < last; i++) {
      const [from, to] = [joints[i], joints[i + 1]];
      const [dx, dy] = [to.x - from.x, to.y - from.y];
      const share = clamp(((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy), 0, 1);
      const distance = Math.hypot(x - from.x - dx * share, y - from.y - dy * share);
      if (distance < best.distance) best = { distance, at: i + share };
    }
    // A bone moves what lies behind its joint: halfway to the next joint it has taken over.
    const at = Math.max(0, best.at - 0.35);
    const from = Math.floor(at);
    const share = at - from;
    if (share < 0.02 || from >= last) return [[joints[Math.min(from, last)], 1]];
    return [
      [joints[from], 1 - share],
      [joints[from + 1], share],
    ];
  }

  /** Rows of pictures, the highest first. */
  private pack(): { regions: string[]; height: number; svg: string } {
    const sized = this.pictures.map(({ name, drawing }) => {
      const { left, top, right, bottom } = drawing.box;
      const width = Math.ceil((right - left) * SHARPNESS);
      return { name, drawing, width, height: Math.ceil((bottom - top) * SHARPNESS) };
    });
    sized.sort((a, b) => b.height - a.height);
    const regions: string[] = [];
    const groups: string[] = [];
    let [x, y, rowHeight] = [GAP, GAP, 0];
    for (const { name, drawing, width, height } of sized) {
      if (x + width + GAP > PAGE_WIDTH) {
        x = GAP;
        y += rowHeight + GAP;
        rowHeight = 0;
      }
      const { left, top } = drawing.box;
      regions.push(`${name}\nbounds:${x},${y},${width},${height}`);
      groups.push(
        `<g transform="translate(${x} ${y}) scale(${SHARPNESS}) translate(${round(-left)} ${round(-top)})">${drawing.svg}</g>`,
      );
      rowHeight = Math.max(rowHeight, height);
      x += width + GAP;
    }
    return { regions, height: y + rowHeight + GAP, svg: groups.join('') };
  }

  private jointsOf(chain: string): Joint[] {
    return [...this.joints.values()].filter(
      ({ name }) => name.startsWith(chain) && /^\d+$/.test(name.slice(chain.length)),
    );
  }

  private joint(name: string): Joint {
    const joint = this.joints.get(name);
    if (!joint) throw new Error(`The rig has no bone "${name}"`);
    return joint;
  }

  private slotOf(name: string): SlotJson {
    const slot = this.slots.find((each) => each.name === name);
    if (!slot) throw new Error(`The rig has no slot "${name}"`);
    return slot;
  }
}

function round(value: number): number {
  return Math.round(value * 100) / 100;
}
