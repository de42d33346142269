import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { game } from '../driver/GameDriver';
import { takeReportedErrors } from '../failures';
import { resetGame } from '../resetGame';
import { Findings } from './Findings';
import { openViews, type Target, targets } from './screen';
import { brokenTexts, misplacedTexts } from './textFaults';

/** Stands among the UI ids for the main scene itself. */
export const HOME = 'main';

/** The windows that greet a player have come by then. */
const GREETED_AFTER_MS = 2000;
/** Long enough for a reply, and for a window to begin to open. */
const AFTER_TAP_MS = 200;
const MOST_TAPS_IN_A_VIEW = 200;
/** The cells of a list do much the same. */
const MOST_ALIKE = { shallow: 3, deep: 12 };
/** A way out may take many taps (a plot) or minutes (a battle). */
const LEAVING = { rounds: 8, taps: 10, pauseMs: 30_000 };
const STACK_LINES = 6;

/** Taps whatever takes a touch, follows the views that open, and leaves them again as a player would. */
export class Crawler {
  readonly findings = new Findings();
  /** Views that have been tapped through. */
  private readonly visited = new Set<string>();
  /** What is open when nothing else is. */
  private homeViews: string[] = [];
  private uiId = HOME;
  private lastTaps: string[] = [];

  /** `stage`: "new" for none. `depth`: how many views deep it taps, below the one that a UI id opens. */
  constructor(
    private readonly stage: string,
    private readonly depth: number,
    private readonly channel?: string,
  ) {}

  /** What this player can open. */
  async uiIds(): Promise<string[]> {
    await this.enterGame();
    const hasView = (id: string) => OpenUITable.ins.get(id) || UiSettingLO.get(id)?.storageBoxData?.length;
    const all = UiSettingLO.getAll().map(({ id }) => String(id));
    return [HOME, ...all.filter((id) => hasView(id) && MainUIMgr.ins.checkFun(id))];
  }

  async crawl(uiId: string): Promise<void> {
    this.uiId = uiId;
    try {
      await this.goTo([]);
      const opened = this.viewsBeyond(this.homeViews);
      await this.explore([], uiId === HOME ? this.homeViews : opened);
      await this.leave(opened);
    } catch (error) {
      this.fail([error]);
    }
  }

  /** Taps all that these views have; of views with tabs, one tab after the other. `way` leads here. */
  private async explore(way: readonly string[], own: readonly string[]): Promise<void> {
    for (const view of own) this.visited.add(view);
    const here = [...openViews().keys()];
    const tried = new Set<string>();
    let tab: string[] = [];
    for (let taps = 0; taps < MOST_TAPS_IN_A_VIEW; taps++) {
      const keyOf = ({ kind, path }: Target) => (kind === 'tab' ? path : `${tab} ${path}`);
      const left = targets(own, this.depth > 1 ? MOST_ALIKE.deep : MOST_ALIKE.shallow).filter(
        (each) => !tried.has(keyOf(each)),
      );
      const target = left.find(({ kind }) => kind === 'plain') ?? left.find(({ kind }) => kind === 'tab');
      if (!target) return;
      tried.add(keyOf(target));
      await this.tap(target);
      const opened = this.viewsBeyond(here);
      const wayOn = [...way, ...tab, target.path];
      const isFollowed = opened.some((view) => !this.visited.has(view) && !hasUiId(view));
      if (isFollowed && wayOn.filter((path) => !/tab[^/]*$/i.test(path)).length <= this.depth)
        await this.explore(wayOn, opened);
      await this.leave(opened);
      if (target.kind === 'tab') tab = [target.path];
      const isHere = () => here.every((view) => openViews().has(view)) && targets(own).length > 0;
      if (isHere()) continue;
      await this.goTo([...way, ...tab]);
      if (!isHere()) return;
    }
  }

  /** Ways out first, then anything else, until these views have gone. */
  private async leave(views: readonly string[]): Promise<void> {
    const left = () => views.filter((view) => openViews().has(view));
    const uses = new Map<string, number>();
    const costOf = ({ kind, path }: Target) => (uses.get(path) ?? 0) + (kind === 'exit' ? 0 : 1.5);
    for (let round = 0; round < LEAVING.rounds; round++) {
      for (let taps = 0; taps < LEAVING.taps; taps++) {
        if (!left().length) return;
        const [target] = targets(undefined, MOST_ALIKE.shallow).sort((a, b) => costOf(a) - costOf(b));
        if (!target) break;
        uses.set(target.path, (uses.get(target.path) ?? 0) + 1);
        await this.tap(target);
      }
      await this.settle(LEAVING.pauseMs);
    }
    if (left().length) this.fail([`No tap leaves ${left().join(', ')}`]);
  }

  /** With a new player, since the last one may have spent what this way needs. */
  private async goTo(way: readonly string[]): Promise<void> {
    await this.enterGame();
    if (this.uiId !== HOME) MainUIMgr.ins.openFun(this.uiId);
    await this.settle(AFTER_TAP_MS);
    for (const path of way) {
      const target = targets().find((each) => each.path === path);
      if (target) await this.tap(target);
    }
  }

  private async enterGame(): Promise<void> {
    this.lastTaps = [];
    resetGame();
    await game.login({ stages: this.stage === 'new' ? [] : [this.stage], channel: this.channel });
    await this.settle(GREETED_AFTER_MS);
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await this.settle(AFTER_TAP_MS);
    this.homeViews = [...openViews().keys()];
  }

  private async tap({ at, path }: Target): Promise<void> {
    this.findings.taps++;
    this.lastTaps.push(path);
    game.tapAt(at);
    await this.settle(AFTER_TAP_MS);
  }

  /** Lets time pass until no view moves, and looks at what is there. */
  private async settle(ms: number): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    await game.pass(ms);
    await game.until(() => ui_animing.size + ui_loading.size === 0, 'the views to stand still');
    this.fail([...takeReportedErrors(), ...brokenTexts()]);
    for (const [name, node] of openViews()) {
      this.findings.views.add(name);
      this.findings.note('warnings', misplacedTexts(node), this.way);
    }
  }

  private viewsBeyond(known: readonly string[]): string[] {
    return [...openViews().keys()].filter((view) => !known.includes(view));
  }

  private fail(errors: readonly unknown[]): void {
    this.findings.note('errors', errors.map(textOfError), this.way);
  }

  private get way(): string {
    const taps = this.lastTaps.length > 4 ? ['…', ...this.lastTaps.slice(-4)] : this.lastTaps;
    return `${this.stage}: ${[this.uiId, ...taps].join(', ')}`;
  }
}

/** Such a view has a crawl of its own. */
const hasUiId = (view: string) => OpenUITable.ins.uiIds.some((id) => OpenUITable.ins.get(id)?.viewCls.name === view);

function textOfError(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const { stack = '' } = error.cause instanceof Error ? error.cause : error;
  const places = stack.split('\n').filter((line) => /^\s+at /.test(line));
  return [String(error), ...places.slice(0, STACK_LINES)].join('\n').replaceAll(`${process.cwd()}/`, '');
}
