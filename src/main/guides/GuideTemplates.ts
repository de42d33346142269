import { App } from '#framework/App';
import type { BaseGuide } from './BaseGuide';

declare module '#main/FeatureEntry' {
  interface Registries {
    /** Guide scripts that point at the feature's screens. */
    guides: GuideTemplates;
  }
}

export type GuideClass = new () => BaseGuide;
type Scripts = Readonly<Record<string, GuideClass>>;

/** The guide scripts, by the names that `GuideSettingLO` has for them: `r.reg({ PetLineupGuide, PetUpLevelGuide })`. */
export class GuideTemplates {
  readonly main = new Map<string, GuideClass>();
  readonly onDemand = new Map<string, GuideClass>();

  /** Registers scripts for the main line and for guides on demand. */
  reg(scripts: Scripts): void {
    this.add(scripts, this.main, this.onDemand);
  }

  regMainOnly(scripts: Scripts): void {
    this.add(scripts, this.main);
  }

  regOnDemandOnly(scripts: Scripts): void {
    this.add(scripts, this.onDemand);
  }

  private add(scripts: Scripts, ...registries: Map<string, GuideClass>[]): void {
    for (const [name, script] of Object.entries(scripts)) {
      if (this.main.has(name) || this.onDemand.has(name)) throw new Error(`Two guide scripts are called ${name}`);
      for (const registry of registries) registry.set(name, script);
    }
  }
}

/** A guide of this script: the running one if it has the same class, else one from the pool in place of it. */
export function guideOf(script: GuideClass, running: BaseGuide | undefined): BaseGuide {
  if (running?.constructor === script) return running;
  App.pool.recover(running);
  return App.pool.get(script);
}
