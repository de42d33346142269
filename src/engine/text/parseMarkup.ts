export interface MarkupElement {
  text: string;
  style: MarkupStyle;
}

/** The attributes of all tags around an element. Inner tags take precedence over outer ones. */
export interface MarkupStyle {
  color?: string;
  size?: number;
  outline?: { color?: string; width: number };
  isBold?: boolean;
  isUnderlined?: boolean;
  click?: string;
  clickParam?: string;
  /** True for a picture, which has no text. */
  isImage?: boolean;
  src?: string;
  imageWidth?: number;
  imageHeight?: number;
  imageAlign?: string;
}

/** Attributes by name. The value in `<color=#fff>` is under the name of the tag. */
type Attributes = Record<string, string>;

const TAG = /<(\/?)\s*(color|outline|size|b|u|on|img|br)\b((?:"[^"]*"|'[^']*'|[^<>"'])*?)(\/?)>/gi;
const ATTRIBUTE = /([a-z]*)\s*=\s*("[^"]*"|'[^']*'|[^\s;"']+)/gi;
const ENTITIES: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };

/**
 * Splits a text with markup into parts of one style each. Unknown tags stay text, a tag without an end counts up to the
 * end of the text, and a closing tag ends the last open tag with its name.
 */
export function parseMarkup(source: string): MarkupElement[] {
  const elements: MarkupElement[] = [];
  const open: { name: string; style: MarkupStyle }[] = [];
  let style: MarkupStyle = {};
  let from = 0;
  const addText = (text: string) => {
    if (text) elements.push({ text: decodeEntities(text), style });
  };
  for (const match of source.matchAll(TAG)) {
    addText(source.slice(from, match.index));
    from = match.index + match[0].length;
    const name = match[2].toLowerCase();
    if (match[1]) {
      const at = open.map((tag) => tag.name).lastIndexOf(name);
      if (at >= 0) open.splice(at, 1);
      style = mergeStyles(open);
    } else if (name === 'br') {
      elements.push({ text: '\n', style });
    } else {
      const own = styleOf(name, readAttributes(name, match[3]));
      if (name === 'img') {
        elements.push({ text: '', style: { ...style, ...own } });
      } else if (!match[4]) {
        open.push({ name, style: own });
        style = mergeStyles(open);
      }
    }
  }
  addText(source.slice(from));
  return elements;
}

/** Escapes a text, so that nothing in it is read as markup. */
export function escapeMarkup(text: string): string {
  return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');
}

function mergeStyles(open: readonly { style: MarkupStyle }[]): MarkupStyle {
  return Object.assign({}, ...open.map((tag) => tag.style));
}

function readAttributes(tag: string, text: string): Attributes {
  const attributes: Attributes = Object.create(null);
  for (const [, name, value] of text.matchAll(ATTRIBUTE)) {
    attributes[(name || tag).toLowerCase()] = decodeEntities(value.replace(/^["']|["']$/g, ''));
  }
  return attributes;
}

function styleOf(tag: string, attributes: Attributes): MarkupStyle {
  const style: MarkupStyle = {};
  if (attributes['click']) style.click = attributes['click'];
  if (attributes['param']) style.clickParam = attributes['param'];
  switch (tag) {
    case 'color':
      style.color = attributes['color'];
      break;
    case 'size':
      style.size = numberIn(attributes['size']);
      break;
    case 'outline':
      style.outline = { color: attributes['color'], width: numberIn(attributes['width']) ?? 1 };
      break;
    case 'b':
      style.isBold = true;
      break;
    case 'u':
      style.isUnderlined = true;
      break;
    case 'img':
      style.isImage = true;
      style.src = attributes['src'];
      style.imageWidth = numberIn(attributes['width']);
      style.imageHeight = numberIn(attributes['height']);
      style.imageAlign = attributes['align'];
      break;
  }
  return style;
}

function numberIn(text: string | undefined): number | undefined {
  const value = Number.parseFloat(text ?? '');
  return Number.isFinite(value) ? value : undefined;
}

function decodeEntities(text: string): string {
  return text.includes('&') ? text.replace(/&(lt|gt|amp|quot|apos);/g, (_, name: string) => ENTITIES[name]) : text;
}
