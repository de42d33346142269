const WHITE = 0xffffff;

/** "#rrggbb" or "#rgb" as 0xbbggrr, the order in which vertices hold it. Anything else is white. */
export function parseColor(text: string): number {
  const digits = text.startsWith('#') ? text.slice(1) : '';
  if (!/^[\da-f]+$/i.test(digits)) return WHITE;
  if (digits.length === 3) return swapRedAndBlue(Number.parseInt(digits.replace(/./g, '$&$&'), 16));
  return digits.length >= 6 ? swapRedAndBlue(Number.parseInt(digits.slice(0, 6), 16)) : WHITE;
}

/** 0xrrggbb to 0xbbggrr and back. */
export function swapRedAndBlue(color: number): number {
  return ((color & 0xff) << 16) | (color & 0xff00) | ((color >> 16) & 0xff);
}
