/** What a crawl has found. Each finding is kept once, with the first way that led to it. */
export class Findings {
  readonly errors = new Map<string, string>();
  readonly warnings = new Map<string, string>();
  /** The views that were open, by their classes' names. */
  readonly views = new Set<string>();
  /** The commands that were tried on a bad line, each with the buttons that send it. */
  readonly commands = new Map<string, Set<string>>();
  taps = 0;

  note(kind: 'errors' | 'warnings', texts: readonly string[], way: string): void {
    for (const text of texts) if (!this[kind].has(text)) this[kind].set(text, way);
  }

  noteTried(command: string, button: string): void {
    this.commands.set(command, new Set(this.commands.get(command)).add(button));
  }

  add(other: Findings): void {
    for (const kind of ['errors', 'warnings'] as const) {
      for (const [text, way] of other[kind]) this.note(kind, [text], way);
    }
    for (const view of other.views) this.views.add(view);
    for (const [command, buttons] of other.commands) for (const button of buttons) this.noteTried(command, button);
    this.taps += other.taps;
  }
}
