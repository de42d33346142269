// Offered to servers, data and hosts: nothing in the game calls it.

import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LabelFontType, LabelText } from '../text/LabelText';
import { NXImage } from '../widgets/NXImage';
import type { PsdReader } from './PsdReader';
import { PsdTextInfo } from './PsdTextInfo';

export const PsdNodeType = { Layout: 0, Text: 1, Image: 2 } as const;
const KINDS: ReadonlySet<number> = new Set(Object.values(PsdNodeType));

export interface PsdImageInfo {
  /** Empty for an image without a picture. */
  readonly spriteName: string;
}

/** The font of the designs that stands for the game's title font. */
const TITLE_FONT = 'KingnamBobo-Bold';

/** One layer or group of a design, with all that is inside it. */
export class PsdLayoutNode {
  readonly type: number;
  readonly name: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly active: boolean;
  readonly component: PsdTextInfo | PsdImageInfo | null;
  readonly childs: PsdLayoutNode[] = [];

  /** Reads the node and its children; a damaged file throws. */
  constructor(
    reader: PsdReader,
    readonly parent: PsdLayoutNode | null = null,
  ) {
    this.type = reader.readByte();
    if (!KINDS.has(this.type)) throw new Error(`PSD layout: there is no kind of node ${this.type}`);
    this.name = reader.readString();
    this.x = reader.readFloat();
    this.y = reader.readFloat();
    this.width = reader.readFloat();
    this.height = reader.readFloat();
    this.active = reader.readBoolean();
    this.component = this.readComponent(reader);
    for (let left = reader.readInt(); left > 0; left--) this.childs.push(new PsdLayoutNode(reader, this));
  }

  /** Makes the scene node under `parent`, and those of the children under it. */
  Create(parent: Node, sprites: ReadonlyMap<string, SpriteFrame>): Node {
    const node = new Node(this.name);
    node.active = this.active;
    parent.addChildLast(node.pos(this.x, this.y));
    if (this.component instanceof PsdTextInfo) addLabel(node, this.component);
    else if (this.component) addImage(node, this.component.spriteName, sprites);
    node.size(this.width, this.height);
    for (const child of this.childs) child.Create(node, sprites);
    return node;
  }

  private readComponent(reader: PsdReader): PsdTextInfo | PsdImageInfo | null {
    if (this.type === PsdNodeType.Text) return new PsdTextInfo(reader);
    return this.type === PsdNodeType.Image ? { spriteName: reader.readString() } : null;
  }
}

function addImage(node: Node, spriteName: string, sprites: ReadonlyMap<string, SpriteFrame>): void {
  const image = node.addComponent(NXImage);
  if (!spriteName) return;
  image.trim = true;
  image.sizeMode = 'custom';
  const frame = sprites.get(spriteName);
  if (!frame) {
    App.log.error(`资源:${spriteName}查找失败!`);
    return;
  }
  image.spriteFrame = frame;
  const { top, bottom, left, right } = frame.insets;
  if (top && bottom && left && right) image.type = 'sliced';
}

function addLabel(node: Node, info: PsdTextInfo): void {
  const label = node.addComponent(LabelText);
  label.wrap = false;
  label.labelFont = info.font === TITLE_FONT ? LabelFontType.TITLE : LabelFontType.DEFAULT;
  label.fontSize = info.fontSize;
  label.fontColor = info.color;
  if (info.outline > 1) {
    label.stroke = info.outline;
    label.strokeColor = info.outlineColor;
  }
  label.text = info.text;
}
