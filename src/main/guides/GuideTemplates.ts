import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { BaseGuide } from './BaseGuide';

export type GuideClass = new () => BaseGuide;
type Scripts = Readonly<Record<string, GuideClass>>;

/** The guide scripts by the names that `GuideSettingLO` calls them, for the main line and on demand. */
@SingletonM
export class GuideTemplates {
  declare static readonly ins: GuideTemplates;

  readonly main = new Map<string, GuideClass>();
  readonly onDemand = new Map<string, GuideClass>();
}

/** Enters scripts from a contribution: `regGuides({ TowerGuide })`. Without `only` both managers can run them. */
export function regGuides(scripts: Scripts, only?: 'main' | 'onDemand'): void {
  const { main, onDemand } = GuideTemplates.ins;
  for (const [name, script] of Object.entries(scripts)) {
    const known = main.get(name) ?? onDemand.get(name);
    if (known && known !== script) throw new Error(`Two guide scripts are called ${name}`);
    if (only !== 'onDemand') main.set(name, script);
    if (only !== 'main') onDemand.set(name, script);
  }
}

/** A guide of the script: the running one when it is of that class, else one from the pool in exchange for it. */
export function guideOf(script: GuideClass, running: BaseGuide | undefined): BaseGuide {
  if (running?.constructor === script) return running;
  App.pool.recover(running);
  return App.pool.get(script);
}
