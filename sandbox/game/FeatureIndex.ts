import type { Feature } from './feature';

// biome-ignore lint/suspicious/noExplicitAny: features of every state
export type AnyFeature = Feature<any>;

/** Finds the one feature that answers a command, holds a reward type or judges a kind of battle. */
export class FeatureIndex {
  /** Sorted by module, so that the player's own record comes before what builds on it. */
  readonly all: readonly AnyFeature[];
  readonly stages: ReadonlySet<string>;
  private readonly owners = new Map<string, AnyFeature>();

  constructor(features: Iterable<AnyFeature>) {
    this.all = [...features].sort((a, b) => a.module - b.module);
    this.stages = new Set(this.all.flatMap((feature) => Object.keys(feature.stages ?? {})));
    for (const feature of this.all) {
      this.claim(feature, `module ${feature.module}, command`, feature.answers);
      this.claim(feature, 'the reward type', feature.holds);
      this.claim(feature, 'the battle type', feature.battles);
    }
  }

  answering(module: number, command: number): AnyFeature | undefined {
    return this.owners.get(`module ${module}, command ${command}`);
  }

  holding(rewardType: string): AnyFeature | undefined {
    return this.owners.get(`the reward type ${rewardType}`);
  }

  judging(battleType: string): AnyFeature | undefined {
    return this.owners.get(`the battle type ${battleType}`);
  }

  private claim(feature: AnyFeature, kind: string, claims: object = {}): void {
    for (const name of Object.keys(claims)) {
      const key = `${kind} ${name}`;
      if (this.owners.has(key)) throw new Error(`Sandbox: two features answer for ${key}`);
      this.owners.set(key, feature);
    }
  }
}
