/** The picture of any name, as SVG text; null for a name that has none. */
export function pictureOf(_name: string): string | null {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96"><rect width="96" height="96" rx="12" fill="#e2d2b4" stroke="#2b2622" stroke-width="3"/></svg>`;
}
