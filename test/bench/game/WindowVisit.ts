import { setImmediate } from 'node:timers/promises';
import { AssetManager } from '#engine/assets/AssetManager';
import { Drawing } from '#engine/render/Drawing';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ResPrefab } from '#framework/loader/ResPrefab';
import { MainUIMgr } from '#framework/MainUIMgr';
import { NetMgr } from '#net/NetMgr';
import { ViewParams } from '#ui/layers/ViewParams';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Way } from '../../crawl/journey';
import { findTarget, openViews, targets } from '../../crawl/screen';
import { drawFromSeed } from '../../drawFromSeed';
import { game } from '../../driver/GameDriver';
import { takeReportedErrors } from '../../failures';
import { median } from '../median';
import { NO_SCREEN } from '../withoutScreen';
import { clientClock } from './ClientClock';
import { type Counts, countAll, countLoopsAndViews, countRunning, growth } from './census';
import { enterAsHoarder } from './enterAsHoarder';

/** A view fills itself in the first and is laid out in the second; then come its replies, and then their pictures. */
const OPENING_FRAMES = { least: 2, most: 4 };
/** What a view builds bit by bit is there by then. */
const WATCHED_FRAMES = 20;
const TIMED_OPENINGS = 5;
const BETWEEN_STEPS_MS = 500;
/** An effect or a battle may stand between a tap and its window. */
const PATIENCE_MS = 30_000;
/** Messages, flights and fades that a view has started are over by then. */
const FADED_AFTER_MS = 8000;

export interface VisitResult {
  view: string;
  firstMs: number;
  againMs: number;
  /** Things of which there are more than before the visit, with how many more. */
  left: [what: string, count: number][];
}

interface Opening {
  view: string;
  before: Counts;
  startedAt: number;
  again: () => void;
  close: () => void;
}

/** Takes a new client to a window as a player would, and then opens and closes it with the same arguments. */
export class WindowVisit {
  private opening: Opening | undefined;
  private isLookingOut = false;
  private firstMs: number | undefined;

  /** Without `view`, the one that the way's UI id opens is visited. */
  constructor(
    private readonly way: Way,
    private readonly view?: string,
  ) {}

  async run(): Promise<VisitResult> {
    await enterAsHoarder(this.way);
    this.watchOpenings();
    await this.walk();
    const { opening, firstMs } = this;
    if (!opening || firstMs === undefined) throw new Error(`Its way ends at ${[...openViews().keys()].at(-1)}`);
    await this.settle();
    await this.close(opening);
    const leftAtFirst = await this.lasting(opening.before, countLoopsAndViews);
    const times: number[] = [];
    while (times.length < TIMED_OPENINGS) times.push(await this.timeOpening(opening));
    // What happened to start elsewhere meanwhile is not left a second time.
    const suspects = await this.leftBy(opening);
    const left = suspects.size ? [...(await this.leftBy(opening))].filter(([what]) => suspects.has(what)) : [];
    // Closes the windows on the way, so that code that waits for their end goes on before the game is reset.
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await this.settle();
    const [error] = takeReportedErrors();
    if (error) throw error;
    return { view: opening.view, firstMs, againMs: median(times), left: [...new Map([...leftAtFirst, ...left])] };
  }

  private watchOpenings(): void {
    const { gui } = App;
    const openUI = gui.openUI.bind(gui);
    gui.openUI = (...args) => {
      const [cls] = args;
      this.noteOpening(
        cls.name,
        () => openUI(...args),
        () => gui.layerImlp.remove(ViewParams.keyOf(cls)),
      );
      openUI(...args);
    };
    const tips = TipsMgr.ins;
    const openTips = tips['open'].bind(tips);
    tips['open'] = (...args) => {
      this.noteOpening(
        args[1].name,
        () => openTips(...args),
        () => tips.removeStackOnce(),
      );
      return openTips(...args);
    };
  }

  private noteOpening(view: string, again: () => void, close: () => void): void {
    if (this.opening || !this.isLookingOut || view !== (this.view ?? view)) return;
    this.opening = { view, again, close, before: countLoopsAndViews(), startedAt: clientClock.now };
    Drawing.ins.backend = NO_SCREEN;
  }

  private async walk(): Promise<void> {
    const { uiId, steps } = this.way;
    const all = uiId === 'main' ? steps : [() => MainUIMgr.ins.openFun(uiId), ...steps];
    for (const [index, step] of all.entries()) {
      const isLast = index === all.length - 1;
      if (typeof step === 'string') await this.waitFor(() => findTarget(step) !== undefined, `"${step}"`);
      const at = typeof step === 'string' ? findTarget(step)?.at : undefined;
      // The garbage of earlier clients is not this window's.
      if (isLast) gc?.();
      this.isLookingOut = isLast;
      if (at) game.tapCalmly(at);
      else if (typeof step !== 'string') await step();
      if (!isLast) await this.settle();
    }
    for (let ms = 0; !this.opening && ms < PATIENCE_MS; ms += 1000 / 60) await game.pass(1);
    if (this.opening) this.firstMs = await this.timeUntilFilled(this.opening.startedAt);
  }

  private async timeOpening(opening: Opening): Promise<number> {
    Drawing.ins.backend = NO_SCREEN;
    const startedAt = clientClock.now;
    opening.again();
    const passedMs = await this.timeUntilFilled(startedAt);
    await this.settle(0);
    await this.close(opening);
    return passedMs;
  }

  /** The time of the call and its frames, with the replies and files that they ask for; or of a later, longer frame. */
  private async timeUntilFilled(startedAt: number): Promise<number> {
    let [longestMs, since, isFilled] = [0, startedAt, false];
    for (let frame = 1; frame <= WATCHED_FRAMES; frame++) {
      do await setImmediate();
      while (AssetManager.downloader.isBusy);
      game.frames(1);
      isFilled ||= frame >= (isAwaiting() ? OPENING_FRAMES.most : OPENING_FRAMES.least);
      if (!isFilled) continue;
      longestMs = Math.max(longestMs, clientClock.now - since);
      since = clientClock.now;
    }
    Drawing.ins.backend = null;
    return longestMs;
  }

  /** A closed view is kept for its next opening, and destroyed some time later. Neither may leave anything. */
  private async leftBy(opening: Opening): Promise<Counts> {
    destroyKeptViews();
    await this.useOnce(opening);
    destroyKeptViews();
    const [running, whileGone] = [countRunning(), countAll()];
    await this.useOnce(opening);
    const stillRunning = await this.lasting(running, countRunning);
    await this.useOnce(opening);
    const whileKept = countAll();
    await this.useOnce(opening);
    const gathered = await this.lasting(whileKept, countAll);
    destroyKeptViews();
    return new Map([...stillRunning, ...gathered, ...(await this.lasting(whileGone, countAll))]);
  }

  /** Opens the view, shows each of its tabs, and closes it. */
  private async useOnce(opening: Opening): Promise<void> {
    drawFromSeed();
    opening.again();
    await this.settle();
    const tabs = this.way.steps.length || this.view ? targets([opening.view]).filter(({ kind }) => kind === 'tab') : [];
    for (const { at } of tabs) {
      game.tapCalmly(at);
      await game.pass(50);
    }
    await this.close(opening);
  }

  private async lasting(before: Counts, count: () => Counts): Promise<Counts> {
    let more = growth(before, count());
    for (let ms = 0; more.size && ms < FADED_AFTER_MS; ms += BETWEEN_STEPS_MS) {
      await game.pass(BETWEEN_STEPS_MS);
      const now = growth(before, count());
      more = new Map([...more].filter(([what]) => now.has(what)));
    }
    return more;
  }

  private async close({ view, close }: Opening): Promise<void> {
    if (openViews().has(view)) close();
    await this.settle(50);
  }

  private async settle(ms = BETWEEN_STEPS_MS): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    await game.pass(ms);
    await game.until(() => ui_animing.size + ui_loading.size === 0, 'the views to stand still');
  }

  private async waitFor(condition: () => boolean, what: string): Promise<void> {
    for (let ms = 0; !condition(); ms += BETWEEN_STEPS_MS) {
      if (ms > PATIENCE_MS) throw new Error(`Its way finds no ${what}. These take a tap: ${tappable()}`);
      await game.pass(BETWEEN_STEPS_MS);
    }
  }
}

const tappable = () => [...new Set(targets().map(({ node }) => node.name))].join(' ');
const isAwaiting = () => AssetManager.downloader.isBusy || NetMgr.ins.clientDataMap.size > 0;

/** Destroys what the loader would some minutes after its last use. Items that a view gives back go a round later. */
function destroyKeptViews(): void {
  for (let round = 0; round < 2; round++) {
    for (const [name] of ClassRegistry.all()) {
      const prefab = App.loader.getResPrefab(name);
      if (prefab instanceof ResPrefab && !openViews().has(name)) prefab.destroyImmediately();
    }
  }
}
