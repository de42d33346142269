import { MainUIMgr } from '#framework/MainUIMgr';
import { game, type LoginOptions } from '../driver/GameDriver';
import { Crawler, HOME } from './Crawler';
import type { Step, Way } from './journey';
import { findTarget, openViews } from './screen';
import { allWindows, wayTo } from './ways';

const BETWEEN_STEPS_MS = 600;
/** An effect or a battle may stand between a tap and its window. */
const PATIENCE_MS = 30_000;
const LOOKS_EVERY_MS = 100;
/** Views that the game takes away itself, or that go when a finger slides. */
const LEFT_WITHOUT_TAP = [
  'ChooseServerScene',
  'CreateRoleScene',
  'DarkSingleBossComingWin',
  'EquipEnterBtn',
  'FunctionOnScene',
  'HotUpdateScene',
  'LoadingScene',
  'LoginBtnWin',
  'PowerSavingScene',
  'WebSideScene',
];

/** Taps through windows that tapping about doesn't open. */
export class WindowCrawler extends Crawler {
  constructor(depth: number, channel?: string) {
    super('veteran', depth, channel);
  }

  /** The names of the windows. */
  override async uiIds(): Promise<string[]> {
    return allWindows().filter(wayTo);
  }

  protected override get login(): LoginOptions {
    const { stages, channel } = this.wayThere;
    return { ...super.login, stages, ...(channel && { channel }) };
  }

  protected override async open(): Promise<void> {
    const { uiId, steps } = this.wayThere;
    if (uiId !== HOME) MainUIMgr.ins.openFun(uiId);
    for (const step of steps) {
      await this.settle(BETWEEN_STEPS_MS);
      await this.take(step);
    }
    await this.waitFor(() => openViews().has(this.uiId), this.uiId);
    await this.settle(BETWEEN_STEPS_MS);
  }

  protected override ownViews(): readonly string[] {
    return [this.uiId];
  }

  protected override leave(views: readonly string[]): Promise<void> {
    return super.leave(views.filter((view) => !LEFT_WITHOUT_TAP.includes(view)));
  }

  private get wayThere(): Way {
    return wayTo(this.uiId) ?? { uiId: HOME, steps: [] };
  }

  private async take(step: Step): Promise<void> {
    if (typeof step !== 'string') {
      await step();
      return;
    }
    await this.waitFor(() => findTarget(step) !== undefined, `"${step}"`);
    const target = findTarget(step);
    if (target) game.tapCalmly(target.at);
  }

  private async waitFor(condition: () => boolean, what: string): Promise<void> {
    for (let ms = 0; !condition(); ms += LOOKS_EVERY_MS) {
      if (ms > PATIENCE_MS) throw new Error(`The way to ${this.uiId} finds no ${what}`);
      await game.pass(LOOKS_EVERY_MS);
    }
  }
}
