import type { Texture2D } from '../assets/Texture2D';
import type { AtlasRegion, SkeletonAtlas } from './SkeletonAtlas';
import type { AttachmentJson, SkeletonJson, SkinJson } from './SkeletonJson';
import type { Attachment, BoundPoints, MeshAttachment, Skin, SlotData } from './SkeletonParts';

type Color = [number, number, number, number];

/** Reads eight hexadecimal digits, or six without the alpha. */
export function readColor(text = 'ffffffff'): Color {
  return [0, 2, 4, 6].map((at) => (at < text.length ? Number.parseInt(text.slice(at, at + 2), 16) / 255 : 1)) as Color;
}

interface LinkedMesh {
  json: AttachmentJson;
  slot: number;
  skin: string;
  name: string;
}

/** Reads the attachments of slots. */
export class AttachmentReader {
  private readonly skins = new Map<string, Skin>();
  private readonly linked: LinkedMesh[] = [];
  /** The source of each mesh, for those that are linked to it. */
  private readonly shapes = new Map<Attachment, AttachmentJson>();

  constructor(
    private readonly slots: readonly SlotData[],
    private readonly atlas: SkeletonAtlas,
    private readonly textures: readonly Texture2D[],
  ) {}

  read(json: SkeletonJson['skins']): Map<string, Skin> {
    const named = Array.isArray(json)
      ? json.map((skin): [string, SkinJson] => [skin.name, skin.attachments ?? {}])
      : Object.entries(json ?? {});
    for (const [name, attachments] of named) this.skins.set(name, this.readSkin(name, attachments));
    // Linked last, as their shapes may be in a later skin.
    for (const link of this.linked) this.link(link);
    return this.skins;
  }

  private readSkin(skinName: string, json: SkinJson): Skin {
    const skin: Skin = [];
    for (const [slotName, attachments] of Object.entries(json)) {
      const slot = this.slots.findIndex((each) => each.name === slotName);
      if (slot < 0) throw new Error(`skin "${skinName}" dresses a slot "${slotName}" that does not exist`);
      const byName = new Map<string, Attachment>();
      skin[slot] = byName;
      for (const [name, attachment] of Object.entries(attachments)) {
        if (attachment.type === 'linkedmesh') {
          this.linked.push({ json: attachment, slot, skin: skinName, name });
          continue;
        }
        const made = this.readOne(name, attachment);
        if (made) byName.set(name, made);
      }
    }
    return skin;
  }

  /** Reads an attachment. Points and bounding boxes are invisible and left out. */
  private readOne(name: string, json: AttachmentJson): Attachment | null {
    switch (json.type ?? 'region') {
      case 'region':
        return this.readRegion(name, json);
      case 'mesh':
        return this.readMesh(name, json);
      case 'clipping': {
        const end = this.slots.findIndex((slot) => slot.name === json.end);
        const endSlot = end < 0 ? this.slots.length - 1 : end;
        return { kind: 'clipping', name, points: readPoints(json), endSlot };
      }
      case 'path':
        return {
          kind: 'path',
          name,
          points: readPoints(json),
          isClosed: json.closed ?? false,
        };
      default:
        return null;
    }
  }

  /** Reads a flat picture. Its corners are moved inwards by the margins that were removed from the picture. */
  private readRegion(name: string, json: AttachmentJson): MeshAttachment {
    const regions = this.regionsOf(name, json);
    const { left, top, width, height, originalWidth, originalHeight } = regions[0];
    const [u1, v1] = [left / originalWidth, top / originalHeight];
    const [u2, v2] = [(left + width) / originalWidth, (top + height) / originalHeight];
    const corners = [u1, v1, u2, v1, u2, v2, u1, v2];
    const angle = ((json.rotation ?? 0) * Math.PI) / 180;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const values = new Float32Array(8);
    for (let i = 0; i < 8; i += 2) {
      const x = (corners[i] - 0.5) * (json.width ?? originalWidth) * (json.scaleX ?? 1);
      const y = (0.5 - corners[i + 1]) * (json.height ?? originalHeight) * (json.scaleY ?? 1);
      values[i] = x * cos - y * sin + (json.x ?? 0);
      values[i + 1] = x * sin + y * cos + (json.y ?? 0);
    }
    const points = { count: 4, bones: null, values };
    return this.meshOf(name, json, points, corners, [0, 1, 2, 2, 3, 0], regions);
  }

  private readMesh(name: string, json: AttachmentJson): MeshAttachment {
    const { uvs, triangles } = json;
    if (!uvs || !triangles) throw new Error(`mesh "${name}" has no triangles`);
    const points = readPoints(json, uvs.length / 2);
    const mesh = this.meshOf(name, json, points, uvs, triangles, this.regionsOf(name, json));
    this.shapes.set(mesh, json);
    return mesh;
  }

  private meshOf(
    name: string,
    json: AttachmentJson,
    points: BoundPoints,
    uvs: readonly number[],
    triangles: readonly number[],
    regions: readonly AtlasRegion[],
  ): MeshAttachment {
    return {
      kind: 'mesh',
      name,
      points,
      pictures: regions.map((region) => ({ page: region.page, uvs: this.placeUvs(uvs, region) })),
      firstPicture: json.sequence?.setup ?? 0,
      indices: new Uint16Array(triangles),
      color: readColor(json.color),
      deformedLike: null,
    };
  }

  /** Reads a linked mesh, which has the shape of another one and its own picture. */
  private link({ json, slot, skin, name }: LinkedMesh): void {
    const source = this.skins.get(json.skin ?? 'default')?.[slot]?.get(json.parent ?? '');
    const shape = source && this.shapes.get(source);
    if (!shape) throw new Error(`mesh "${name}" is linked to "${json.parent}", which is no mesh`);
    const mesh = this.readMesh(name, { ...shape, color: json.color, path: json.path, sequence: json.sequence });
    if (json.timelines ?? json.deform ?? true) mesh.deformedLike = source as MeshAttachment;
    this.skins.get(skin)?.[slot]?.set(name, mesh);
  }

  /** One region, or one for each picture of a sequence, with a number at the end of its name. */
  private regionsOf(name: string, json: AttachmentJson): AtlasRegion[] {
    const path = json.path ?? json.name ?? name;
    const { count = 1, start = 1, digits = 0 } = json.sequence ?? {};
    return Array.from({ length: count }, (_, i) => {
      const full = json.sequence ? path + String(start + i).padStart(digits, '0') : path;
      const region = this.atlas.regions.get(full);
      if (!region) throw new Error(`the atlas lacks the picture "${full}"`);
      return region;
    });
  }

  private placeUvs(uvs: readonly number[], region: AtlasRegion): Float32Array {
    const placed = new Float32Array(uvs.length);
    const texture = this.textures[region.page];
    for (let i = 0; i < uvs.length; i += 2) {
      placed.set(this.atlas.pointOf(region, uvs[i], uvs[i + 1], texture), i);
    }
    return placed;
  }
}

/** Points by weight have a count, then bone, x, y and weight for each. Others have only x and y. */
function readPoints(json: AttachmentJson, count = json.vertexCount ?? 0): BoundPoints {
  const source = json.vertices ?? [];
  if (source.length === count * 2) return { count, bones: null, values: new Float32Array(source) };
  const bones: number[] = [];
  const values: number[] = [];
  for (let at = 0; at < source.length; ) {
    const boneCount = source[at++];
    bones.push(boneCount);
    for (let i = 0; i < boneCount; i++, at += 4) {
      bones.push(source[at]);
      values.push(source[at + 1], source[at + 2], source[at + 3]);
    }
  }
  return { count, bones: new Uint16Array(bones), values: new Float32Array(values) };
}
