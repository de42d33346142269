const TAG_OR_SIGN = /<(\/?)([^>\s=/]+)[^>]*>|./gsu;
/** Tags without an end tag. */
const LONE_TAGS = new Set(['br', 'img']);

/** Cuts rich text after this many visible signs, adds dots and closes the tags that are still open. */
export function truncateWithTags(text: string, limit: number): string {
  const open: string[] = [];
  let signs = 0;
  for (const { 1: slash, 2: tag, index } of text.matchAll(TAG_OR_SIGN)) {
    if (!tag && signs++ === limit) return `${text.slice(0, index)}...${open.map((name) => `</${name}>`).join('')}`;
    if (!tag || LONE_TAGS.has(tag)) continue;
    if (slash) open.shift();
    else open.unshift(tag);
  }
  return text;
}
