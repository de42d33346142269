/** What a log line is about. Each tag is one bit of the logger's mask. */
export const LogTag = {
  Log: 1,
  Warn: 2,
  Error: 4,
  Net: 8,
  Model: 16,
  View: 32,
  Login: 64,
  NX: 128,
} as const;

const names = new Map<number, string>(Object.entries(LogTag).map(([name, bit]) => [bit, name]));

export function tagName(tag: number): string {
  return names.get(tag) ?? '';
}
