type Body = string | Uint8Array | null;
type Make = (name: string, extension: string) => Body | Promise<Body>;

/** Files that exist for any name, by their bundle. */
const makers: Record<string, () => Promise<Make>> = {
  art: async () => (await import('../art/pictureOf')).pictureOf,
  spine: async () => (await import('../skeletons/skeletonFile')).skeletonFile,
  sound: async () => (await import('../sounds/soundOf')).soundOf,
  font: async () => (await import('../fonts/fontFile')).fontFile,
};

/** Draws, rigs or composes the file that bears this name; null when the bundle has no such kind of file. */
export async function madeFile(bundle: string, name: string, extension: string): Promise<Body> {
  const maker = Object.hasOwn(makers, bundle) ? makers[bundle] : undefined;
  return maker ? (await maker())(name, extension) : null;
}
