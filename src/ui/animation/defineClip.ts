import type { ClipContent } from '#engine/animation/AnimationClip';
import { ClipBundle } from './ClipBundle';

/** Writes an animation clip under a name, for layouts and for the loader. */
export function defineClip(name: string, content: ClipContent): void {
  ClipBundle.ins.define(name, content);
}
