/** What the player's model asks of upper layers; each fills its own slot when it starts. */
export class PlayerHooks {
  /** The server of that number in the server list. */
  static serverOf: ((number: number) => { name: string } | undefined) | null = null;
  /** Tells the host platform that the player's level has risen. */
  static reportLevel: (() => void) | null = null;
}
