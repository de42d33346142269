import { Node } from '#engine/scene/Node';
import { Label, type TextOverflow } from '#engine/text/Label';
import type { TextAlign } from '#engine/text/TextBlock';
import { LabelFontType, LabelText } from '../../text/LabelText';
import { SuperText } from '../../text/SuperText';
import { TITLE_PLACE } from '../frame';
import { Look, TypeSize } from '../look';
import { Piece, type Place } from '../Piece';

export interface TextOptions extends Place {
  /** The default is 24. The sizes in use are 22, 24, 28 and 36. */
  size?: number;
  /** "#rrggbb". The default is the colour of ink. */
  color?: string;
  /** Colour of the outline, for text on pictures. */
  stroke?: string;
  /** Heavy type with a wider outline, for small numbers on busy pictures. */
  bold?: boolean;
  align?: TextAlign;
  /** Breaks lines at the width `w`, or at the width of the column around it. */
  wrap?: boolean;
}

/**
 * Plain text. With a width `w`, longer text gets smaller. With `fill` it is as wide as the column around it and ends in
 * an ellipsis. With `wrap` it is broken into lines.
 */
export function label(text = '', options: TextOptions = {}): Piece<Label> {
  const place = withFill(options);
  return new Piece(() => makeLabel(text, options), place);
}

/**
 * A title in the brush font. In a window it stands on the ribbon. `visible` affects only its text, so if the layout has
 * hidden the title, show it with `node.visible`.
 */
export function title(text = '', options: TextOptions = {}): Piece<LabelText> {
  const looks = { size: TypeSize.title, color: Look.paper, ...options };
  return new Piece(
    () => {
      const label = makeLabel(text, looks, LabelText);
      label.labelFont = LabelFontType.TITLE;
      return label;
    },
    options,
    { inWindow: TITLE_PLACE },
  );
}

/** Text with markup. */
export function richText(text = '', options: TextOptions = {}, cls: new () => SuperText = SuperText): Piece<SuperText> {
  return new Piece(() => {
    const html = new Node().addComponent(cls);
    html.fontSize = options.size ?? TypeSize.normal;
    html.fontColor = options.color ?? Look.ink;
    if (options.align) html.align = options.align;
    if (options.w !== undefined) html.maxWidth = options.w;
    html.text = text;
    return html;
  }, options);
}

export function makeLabel(text: string, options: TextOptions): Label;
export function makeLabel<T extends Label>(text: string, options: TextOptions, cls: new () => T): T;
export function makeLabel(text: string, options: TextOptions, cls: new () => Label = Label): Label {
  // Set before there is a node, as the label is measured again at every later change.
  const label = new cls();
  label.fontSize = options.size ?? TypeSize.normal;
  label.fontColor = options.color ?? Look.ink;
  label.align = options.align ?? 'center';
  label.valign = 'middle';
  if (options.bold) label.bold = true;
  if (options.stroke) {
    label.stroke = options.bold ? 3 : 2;
    label.strokeColor = options.stroke;
  }
  new Node().attachComponent(label);
  // Anchored at the side where the text begins, so that longer text grows in the other direction.
  if (label.align !== 'center') label.anchor_X = label.align === 'left' ? 0 : 1;
  // The height of one line is kept free if code sets the text later, and if the node's size doesn't follow the text.
  label.text = '国';
  const lineHeight = label.h;
  label.overflow = overflowOf(options);
  label.text = text;
  if (options.w !== undefined) label.w = options.w;
  if (!text || label.overflow !== 'none') label.h = Math.max(label.h, lineHeight);
  return label;
}

function overflowOf({ wrap, fill, w }: TextOptions): TextOverflow {
  if (wrap) return 'resize-height';
  if (w !== undefined) return 'shrink';
  return fill ? 'ellipsis' : 'none';
}

function withFill(options: TextOptions): TextOptions {
  return options.wrap && options.w === undefined ? { fill: true, ...options } : options;
}
