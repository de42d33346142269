type Body = string | Uint8Array | null;

/** Files that exist for any name, by their bundle. */
const makers: Record<string, (name: string, extension: string) => Promise<Body>> = {
  art: async (name, extension) => (extension === 'svg' ? (await import('../art/pictureOf')).pictureOf(name) : null),
  spine: async (name, extension) => (await import('../skeletons/skeletonFile')).skeletonFile(name, extension),
  doll: async (name, extension) => (await import('../skeletons/doll/dollFile')).dollFile(name, extension),
  map: async (name, extension) => (extension === 'svg' ? (await import('../maps/mapFile')).mapFile(name) : null),
  sound: async (name, extension) => (extension === 'wav' ? (await import('../sounds/soundOf')).soundOf(name) : null),
  story: async (name) => (name === 'EnterBattleReport' ? (await import('../battles/firstBattle')).firstBattle() : null),
  preview: async (name) =>
    (await (await import('../darts/dartsPreview')).dartsPreview(name)) ??
    (await import('../battles/artPreview')).artPreview(name),
  skin: (name, extension) => madeFile('art', name, extension),
  livingArt: (name, extension) => madeFile('spine', name, extension),
  font: async (name) => (await import('../fonts/fontFile')).fontFile(name),
};

/** Draws, rigs or composes the file that bears this name; null when the bundle has no such file. */
export async function madeFile(bundle: string, name: string, extension: string): Promise<Body> {
  return Object.hasOwn(makers, bundle) ? ((await makers[bundle]?.(name, extension)) ?? null) : null;
}
