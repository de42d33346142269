import { SingletonM } from '#framework/decorators';

/** A line under each building of the gameplay list: the player's progress in the mode, or what is left for today. */
@SingletonM
export class Standings {
  declare static readonly ins: Standings;

  private readonly texts = new Map<string, () => string>();

  /** The text is one short line, and may have markup. */
  reg(uiId: string, text: () => string): void {
    this.texts.set(uiId, text);
  }

  of(uiId: string): string {
    return this.texts.get(uiId)?.() ?? '';
  }
}
