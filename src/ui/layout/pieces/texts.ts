import { Node } from '#engine/scene/Node';
import { Label, type TextOverflow } from '#engine/text/Label';
import type { TextAlign } from '#engine/text/TextBlock';
import { LabelFontType, LabelText } from '../../text/LabelText';
import { SuperText } from '../../text/SuperText';
import { TITLE_PLACE } from '../frame';
import { Look, TypeSize } from '../look';
import { Piece, type Place } from '../Piece';

export interface TextOptions extends Place {
  /** 24 when left out; the look knows 22, 24, 28 and 36. */
  size?: number;
  /** "#rrggbb"; ink when left out. */
  color?: string;
  /** Outline, for text on pictures. */
  stroke?: string;
  /** Heavy type with a wider outline, for small numbers on busy pictures. */
  bold?: boolean;
  align?: TextAlign;
  /** Breaks lines at the width `w`, or at the width of the column around it. */
  wrap?: boolean;
}

/**
 * Plain text. With a width `w` longer text gets smaller; with `fill`, as wide as the column around it, it
 * ends in dots; with `wrap` it breaks.
 */
export function label(text = '', options: TextOptions = {}): Piece<Label> {
  const place = withFill(options);
  return new Piece(() => makeLabel(text, options), place);
}

/**
 * A title in the brush font. Directly in a window it stands on the ribbon. Its `visible` is that of the text alone:
 * one that the layout hides is shown with `node.visible`.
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
  // It gets its looks before its node: from then on it is measured anew at every change.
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
  // Text that changes grows away from the side at which it begins.
  if (label.align !== 'center') label.anchor_X = label.align === 'left' ? 0 : 1;
  // A line is kept free for text that code will set, and where the node's size doesn't follow the text.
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
