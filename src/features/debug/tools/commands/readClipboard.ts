/** What the player copied last, or null where the host doesn't tell. */
export async function readClipboard(): Promise<string | null> {
  const clipboard = typeof navigator === 'undefined' ? undefined : navigator.clipboard;
  try {
    return (await clipboard?.readText()) ?? null;
  } catch {
    return null;
  }
}
