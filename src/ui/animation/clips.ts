import { AnimationClip, type ClipContent } from '#engine/animation/AnimationClip';
import { CodeBundle } from '#framework/loader/CodeBundle';

const contents = new Map<string, ClipContent>();

/** Animation clips that are defined in code, and created when they are requested. */
class ClipBundle extends CodeBundle {
  protected override names(): Iterable<string> {
    return contents.keys();
  }

  protected override has(name: string): boolean {
    return contents.has(name);
  }

  protected override make(name: string): AnimationClip {
    return createClip(name);
  }
}

new ClipBundle('clips', 'clips/');

/** Defines an animation clip under a name, for layouts and the loader. */
export function defineClip(name: string, content: ClipContent): void {
  if (contents.has(name)) throw new Error(`Two animation clips are called "${name}". Rename one of them.`);
  contents.set(name, content);
}

/** Creates a clip that was defined under this name. Each node has its own, with its own speed. */
export function createClip(name: string): AnimationClip {
  const content = contents.get(name);
  if (!content) throw new Error(`There is no animation clip "${name}". Write it with defineClip('${name}', …).`);
  return new AnimationClip(name, content);
}
