import { ErrorHook } from '#framework/core/ErrorHook';
import { SingletonM } from '#framework/decorators';
import type { FeatureEntry, FeatureHooks, Registries } from './FeatureEntry';
import type { OpenRegistry } from './opening/OpenUITable';

/** The entries of all contributions. Registries ask them when they build their tables. If one fails, others go on. */
@SingletonM
export class FeatureEntries {
  declare static readonly ins: FeatureEntries;

  /** The file whose hook is running. It is named if two features give the same id. */
  owner = '';
  private readonly entries = new Map<string, FeatureEntry>();

  static add(owner: string, entry: FeatureEntry): void {
    FeatureEntries.ins.entries.set(owner, entry);
  }

  static run<Hook extends keyof Registries>(hook: Hook, registry: Registries[Hook]): void {
    const { ins } = FeatureEntries;
    for (const [owner, entry] of ins.entries) {
      const hooks: FeatureHooks = entry;
      ins.runAs(owner, () => hooks[hook]?.(registry));
    }
  }

  static runLoops(registry: OpenRegistry): void {
    const { ins } = FeatureEntries;
    const loops = [...ins.entries].flatMap(([owner, { loops = [] }]) => loops.map((loop) => ({ owner, loop })));
    loops.sort((a, b) => a.loop.order - b.loop.order);
    for (const { owner, loop } of loops) ins.runAs(owner, () => loop.run(registry));
  }

  private runAs(owner: string, run: () => void): void {
    this.owner = owner;
    try {
      run();
    } catch (error) {
      ErrorHook.report(error, owner);
    }
  }
}
