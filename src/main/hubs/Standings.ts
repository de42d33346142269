import { SingletonM } from '#framework/decorators';

/** What the buildings of the gameplay list say of the player: how far he has come, or what is left for today. */
@SingletonM
export class Standings {
  declare static readonly ins: Standings;

  private readonly texts = new Map<string, () => string>();

  /** The text is one short line, which may be marked up. */
  reg(uiId: string, text: () => string): void {
    this.texts.set(uiId, text);
  }

  of(uiId: string): string {
    return this.texts.get(uiId)?.() ?? '';
  }
}
