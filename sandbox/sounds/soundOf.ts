/** The sound of any name, as a WAV file; null for a name that has none. */
export function soundOf(_name: string): Uint8Array | null {
  return null;
}
