import type { SkeletonJson } from './SkeletonJson';

export interface SplitSkeleton {
  /** The skeleton without its animations. */
  json: SkeletonJson;
  /** The text of each animation, by its name. */
  animations: Map<string, string>;
}

const QUOTE = '"'.charCodeAt(0);
const BACKSLASH = '\\'.charCodeAt(0);
const OPEN = '{'.charCodeAt(0);
const CLOSE = '}'.charCodeAt(0);

/**
 * Parses a skeleton file without its animations. These are nearly the whole file, with tens of thousands of keys, and
 * most figures play only one of them.
 */
export function splitSkeleton(text: string): SplitSkeleton {
  const animations = new Map<string, string>();
  let rest = text;
  eachObject(text, text.indexOf('{'), (member, start) => {
    if (member !== 'animations') return endOfObject(text, start);
    const end = eachObject(text, start, (name, from) => {
      const to = endOfObject(text, from);
      animations.set(name, text.slice(from, to));
      return to;
    });
    rest = `${text.slice(0, start)}{}${text.slice(end)}`;
    return end;
  });
  return { json: JSON.parse(rest), animations };
}

/**
 * Visits the objects inside of the one that begins at `start`, each with its name. `visit` returns where its object
 * ends; the result is where the outer one ends.
 */
function eachObject(text: string, start: number, visit: (name: string, start: number) => number): number {
  let name = '';
  for (let at = start + 1; at < text.length; ) {
    const code = text.charCodeAt(at);
    if (code === CLOSE) return at + 1;
    if (code === OPEN) at = visit(name, at);
    else if (code === QUOTE) {
      const end = endOfString(text, at);
      name = JSON.parse(text.slice(at, end));
      at = end;
    } else at++;
  }
  throw new Error('it is cut short, or no skeleton');
}

function endOfObject(text: string, start: number): number {
  let depth = 0;
  for (let at = start; at < text.length; ) {
    const code = text.charCodeAt(at);
    at = code === QUOTE ? endOfString(text, at) : at + 1;
    if (code === OPEN) depth++;
    else if (code === CLOSE && --depth === 0) return at;
  }
  return text.length;
}

function endOfString(text: string, start: number): number {
  for (let at = start + 1; at < text.length; at++) {
    const code = text.charCodeAt(at);
    if (code === QUOTE) return at + 1;
    if (code === BACKSLASH) at++;
  }
  return text.length;
}
