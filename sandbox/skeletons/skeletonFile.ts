/** One file of the skeleton of any name: "json", "atlas" or "svg"; null for any other. */
export function skeletonFile(_name: string, _extension: string): string | null {
  return null;
}
