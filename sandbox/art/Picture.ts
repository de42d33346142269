import { Ink } from './palette';

/** A drawn picture before it becomes a file. */
export interface Picture {
  width: number;
  height: number;
  /** SVG elements. */
  body: string;
  /** The borders that keep their size when the picture is stretched: top, right, bottom, left. */
  slice?: readonly [number, number, number, number];
}

/** The picture as a file. The insets stand at its root, where the loader finds them. */
export function svgOf({ width, height, body, slice }: Picture): string {
  const insets = slice ? ` data-slice="${slice.join(' ')}"` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"${insets}>${body}</svg>`;
}

/** The same picture, larger or smaller. */
export function resized({ width, height, body }: Picture, scale: number): Picture {
  return { width: width * scale, height: height * scale, body: `<g transform="scale(${scale})">${body}</g>` };
}

/** A filled shape. */
export function fill(path: string, color: string, opacity = 1): string {
  return `<path d="${path}" fill="${color}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;
}

/** A thin even line. */
export function line(path: string, color: string, width: number, opacity = 1): string {
  return `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;
}

/** A filled shape within a line of ink. */
export function inked(path: string, color: string): string {
  return fill(path, color) + line(path, Ink.ink, 3);
}

/** From the top down, in equal steps. */
export function gradient(id: string, ...stops: (string | readonly [color: string, opacity: number])[]): string {
  const parts = stops.map((stop, i) => {
    const [color, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
    return `<stop offset="${i / (stops.length - 1)}" stop-color="${color}" stop-opacity="${opacity}"/>`;
  });
  return `<linearGradient id="${id}" x2="0" y2="1">${parts.join('')}</linearGradient>`;
}
