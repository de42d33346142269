import type { Brush } from './Brush';

interface Area {
  width: number;
  height: number;
}

function whole({ width, height }: Area): string {
  return `x="0" y="0" width="${width}" height="${height}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB"`;
}

/** Edges as a brush leaves them on rough paper. `depth` is how far they stray, in pixels. */
export function roughEdge(id: string, area: Area, brush: Brush, depth = 5, grain = 0.045): string {
  return (
    `<filter id="${id}" ${whole(area)}><feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="3" seed="${seedOf(brush)}"/>` +
    `<feDisplacementMap in="SourceGraphic" scale="${depth}" xChannelSelector="R" yChannelSelector="G"/></filter>`
  );
}

/**
 * Turns a shape into one wet stroke from left to right, in one colour. Where the shape is faint the stroke
 * has run dry and shows its bristles.
 */
export function dryStroke(id: string, area: Area, brush: Brush, color: string): string {
  return (
    `<filter id="${id}" ${whole(area)}><feGaussianBlur in="SourceAlpha" stdDeviation="6 2" result="shape"/>` +
    `<feTurbulence type="fractalNoise" baseFrequency="0.006 0.19" numOctaves="3" seed="${seedOf(brush)}"/>` +
    '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0" result="bristles"/>' +
    '<feComposite in="shape" in2="bristles" operator="arithmetic" k2="1.5" k3="1.7" k4="-1.25"/>' +
    '<feComponentTransfer result="stroke"><feFuncA type="linear" slope="5" intercept="-0.6"/></feComponentTransfer>' +
    `<feFlood flood-color="${color}"/><feComposite operator="in" in2="stroke"/></filter>`
  );
}

function seedOf(brush: Brush): number {
  return Math.floor(brush.random() * 1000);
}
