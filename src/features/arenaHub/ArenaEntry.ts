import type { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { FeatureEntries } from '#main/FeatureEntries';

declare module '#main/FeatureEntry' {
  interface Registries {
    /** Ladders that have a card in the hub of arenas. */
    arenas: ArenaReg;
  }
}

export interface ArenaFact {
  name: string;
  value: string;
}

/** What a ladder's model says on its card in the hub. */
export interface ArenaEntry {
  /** Whether the ladder can be played now, else its card is covered. Without it the card always shows. */
  isShow?(): boolean;
  /** What the cover says; without it, what opens the function. */
  getDesc?(): string;
  /** When the season or its phase ends, in server milliseconds; 0 for no countdown. */
  getEndTime(): number;
  /** Stands ahead of the time left: "赛季倒计时：". */
  getCountDownDesc?(): string;
  /** One or two facts about how the player stands. */
  getModuleViewInfos?(): readonly ArenaFact[];
  /** The card is drawn anew after these events. */
  getCardEvent(): readonly { ins: Listener; event: string }[];
}

/** The ladders by their UI ids, from the hook `arenas` of their features. */
@SingletonM
export class ArenaReg {
  declare static readonly ins: ArenaReg;

  private readonly entries = new Map<string, ArenaEntry>();

  constructor() {
    FeatureEntries.run('arenas', this);
  }

  reg(uiId: string, entry: ArenaEntry): void {
    this.entries.set(uiId, entry);
  }

  get(uiId: string): ArenaEntry | undefined {
    return this.entries.get(uiId);
  }
}
