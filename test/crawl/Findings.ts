/** What a crawl has found. Each finding is kept once, with the first way that led to it. */
export class Findings {
  readonly errors = new Map<string, string>();
  readonly warnings = new Map<string, string>();
  /** The views that were open, by their classes' names. */
  readonly views = new Set<string>();
  taps = 0;

  note(kind: 'errors' | 'warnings', texts: readonly string[], way: string): void {
    for (const text of texts) if (!this[kind].has(text)) this[kind].set(text, way);
  }

  add(other: Findings): void {
    for (const kind of ['errors', 'warnings'] as const) {
      for (const [text, way] of other[kind]) this.note(kind, [text], way);
    }
    for (const view of other.views) this.views.add(view);
    this.taps += other.taps;
  }
}
