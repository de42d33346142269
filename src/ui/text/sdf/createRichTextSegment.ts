// Offered to servers, data and hosts: nothing in the game calls it.

import type { Material } from '#engine/assets/Material';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Sprite } from '#engine/render/Sprite';
import { Node } from '#engine/scene/Node';
import { SdfText } from './SdfText';

export type SegmentKind = 'RichTextLabel' | 'RichTextImage';

/** One stretch of a rich text that is made of distance-field texts and pictures. */
export interface RichTextSegment {
  kind: SegmentKind;
  node: Node;
  comp: SdfText | Sprite;
  lineCount: number;
  styleIndex: number;
  imageOffset: string;
  clickParam: string;
  clickHandler: string;
}

const spare: Record<SegmentKind, RichTextSegment[]> = { RichTextLabel: [], RichTextImage: [] };

/** A stretch with its text or picture, used before or new. The material counts for texts alone. */
export function createRichTextSegment(
  kind: SegmentKind,
  content: string | SpriteFrame | null,
  material: Material | null = null,
): RichTextSegment {
  const segment = spare[kind].pop() ?? makeSegment(kind);
  const { comp, node } = segment;
  if (comp instanceof Sprite) {
    comp.type = 'sliced';
    comp.sizeMode = 'custom';
    comp.spriteFrame = content as SpriteFrame | null;
  } else {
    if (material) comp.customMaterial = material;
    comp.string = (content as string | null) ?? '';
    comp.horizontalAlign = 'LEFT';
    comp.verticalAlign = 'TOP';
    comp.underlineHeight = 2;
  }
  node.pos(0, 0).anchor(0.5, 0.5);
  return Object.assign(segment, { lineCount: 0, styleIndex: 0, imageOffset: '', clickParam: '', clickHandler: '' });
}

/** Takes a stretch off its text and keeps it for the next one. */
export function recycleRichTextSegment(segment: RichTextSegment): void {
  segment.node.removeSelf();
  if (segment.node.isValid) spare[segment.kind].push(segment);
}

function makeSegment(kind: SegmentKind): RichTextSegment {
  const node = new Node(kind);
  const comp = kind === 'RichTextLabel' ? node.addComponent(SdfText) : node.addComponent(Sprite);
  return { kind, node, comp, lineCount: 0, styleIndex: 0, imageOffset: '', clickParam: '', clickHandler: '' };
}
