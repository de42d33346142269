import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { game, type LoginOptions } from '../driver/GameDriver';
import { takeReportedErrors } from '../failures';
import { resetGame } from '../resetGame';
import { Findings } from './Findings';
import { openViews, type Target, targets } from './screen';
import { TapPlan } from './TapPlan';
import { brokenTexts, misplacedTexts } from './textFaults';

/** Stands among the UI ids for the main scene itself. */
export const HOME = 'main';

/** The windows that greet a player have come by then. */
const GREETED_AFTER_MS = 2000;
/** Long enough for a reply, and for a window to begin to open. */
export const AFTER_TAP_MS = 200;
/** Rewards can't be tapped away at once. */
const UNREAD_MS = 300;
/** How long a list may glide: its cells may leave the view meanwhile, but must not rest outside. */
const GLIDE_MS = 1000;
const MOST_TAPS_IN_A_VIEW = 200;
/** How many cells of a list are tapped, as they do much the same. */
const MOST_ALIKE = { shallow: 3, deep: 12 };
/** A way out may take many taps (a plot) or minutes (a battle). */
const LEAVING = { rounds: 8, taps: 10, pauseMs: 30_000 };
/** The button that confirms the question which a way out has asked. */
const SURE = /^(NoRemind)?ConfirmWin\/.*sureBtn$/;
const STACK_LINES = 6;

/** Taps whatever takes a touch, follows the views that open, and leaves them again as a player would. */
export class Crawler {
  readonly findings = new Findings();
  /** Views that have been tapped through. */
  private readonly visited = new Set<string>();
  /** The views that are open when nothing else is. */
  private homeViews: string[] = [];
  protected uiId = HOME;
  /** The taps since the login. */
  protected lastTaps: string[] = [];

  /** `stage`: "new" for none, several joined by "+". `depth`: how many views deep it taps, below that of the UI id. */
  constructor(
    protected readonly stage: string,
    protected readonly depth: number,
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
      await this.explore([], this.ownViews(opened));
      await this.leave(opened);
    } catch (error) {
      this.fail([error]);
    }
  }

  /** Opens what is to be crawled, from the main scene. */
  protected async open(): Promise<void> {
    if (this.uiId !== HOME) MainUIMgr.ins.openFun(this.uiId);
    await this.settle(AFTER_TAP_MS);
  }

  /** Of the views that `open` has opened, those that are to be tapped through. */
  protected ownViews(opened: readonly string[]): readonly string[] {
    return this.uiId === HOME ? this.homeViews : opened;
  }

  /** Views are tapped through once for each of these names. `opener` is the path that was tapped. */
  protected visitOf(view: string, _opener?: string): string {
    return view;
  }

  /** Whether a view is opened again to tap what has been covered in it by then. That takes long. */
  protected get beginsAnew(): boolean {
    return this.depth > 1;
  }

  protected isWorthTapping(_target: Target): boolean {
    return true;
  }

  /** Makes the last tap of this way. True: it is worth another when all else in its view has been tapped. */
  protected async tryOut(target: Target, _way: readonly string[]): Promise<boolean> {
    await this.tap(target);
    return false;
  }

  protected get login(): LoginOptions {
    return { stages: this.stage === 'new' ? [] : this.stage.split('+'), channel: this.channel };
  }

  /** Taps all that these views have; of views with tabs, one tab after the other. `way` leads here. */
  private async explore(way: readonly string[], own: readonly string[]): Promise<void> {
    for (const view of own) this.visited.add(this.visitOf(view, way.at(-1)));
    const here = [...openViews().keys()];
    const isHere = () => here.every((view) => openViews().has(view)) && targets(own).length > 0;
    const plan = new TapPlan();
    let isFresh = true;
    for (let taps = 0; taps < MOST_TAPS_IN_A_VIEW; taps++) {
      const mostAlike = this.depth > 1 ? MOST_ALIKE.deep : MOST_ALIKE.shallow;
      const { target, isLast } = plan.next(targets(own, mostAlike).filter(this.isWorthTapping));
      if (!target) {
        // What a tap has opened inside the view may cover the rest of it.
        if (isFresh || !this.beginsAnew || plan.isDone) return;
        await this.goTo([...way, ...plan.tab]);
        isFresh = true;
        continue;
      }
      isFresh = false;
      const wayOn = [...way, ...plan.tab, target.path];
      const isWorthAnother = await this.tryOut(target, wayOn);
      plan.note(target, isWorthAnother);
      await this.exploreBeyond(wayOn, this.viewsBeyond(here));
      if (isHere()) continue;
      if (isLast && target.kind !== 'tab' && (!this.beginsAnew || plan.isDone)) return;
      await this.goTo([...way, ...plan.tab]);
      if (!isHere()) return;
    }
  }

  /** Taps through the views that the last tap has opened, unless they are known or too deep, and leaves them. */
  private async exploreBeyond(way: readonly string[], opened: readonly string[]): Promise<void> {
    const isNew = opened.some((view) => !this.visited.has(this.visitOf(view, way.at(-1))) && !hasUiId(view));
    const depth = way.filter((path) => !/tab[^/]*$/i.test(path)).length;
    if (isNew && depth <= this.depth) await this.explore(way, opened);
    await this.leave(opened);
  }

  /**
   * Ways out first, then anything else, until these views have gone. A question that a way out asks again after it was
   * dismissed is answered.
   */
  protected async leave(views: readonly string[]): Promise<void> {
    const left = () => views.filter((view) => openViews().has(view));
    const uses = new Map<string, number>();
    let last: Target | undefined;
    const isMeant = (path: string) => SURE.test(path) && last?.kind === 'exit' && (uses.get(last.path) ?? 0) > 1;
    const costOf = ({ kind, path }: Target) =>
      isMeant(path) ? -1 : (uses.get(path) ?? 0) + (kind === 'exit' ? 0 : 1.5);
    for (let round = 0; round < LEAVING.rounds; round++) {
      for (let taps = 0; taps < LEAVING.taps; taps++) {
        if (!left().length) return;
        const [target] = targets(undefined, MOST_ALIKE.shallow).sort((a, b) => costOf(a) - costOf(b));
        if (!target) break;
        uses.set(target.path, (uses.get(target.path) ?? 0) + 1);
        await this.tap(target);
        last = target;
      }
      await this.settle(LEAVING.pauseMs);
    }
    if (left().length) this.fail([`No tap leaves ${left().join(', ')}`]);
  }

  /** Goes the way with a new player, since the last one may have spent what it needs. */
  private async goTo(way: readonly string[]): Promise<void> {
    await this.enterGame();
    await this.open();
    for (const path of way) {
      const target = targets().find((each) => each.path === path);
      if (target) await this.tap(target);
    }
  }

  protected async enterGame(login = this.login): Promise<void> {
    this.lastTaps = [];
    resetGame();
    await game.login(login);
    await this.settle(GREETED_AFTER_MS);
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await this.settle(AFTER_TAP_MS);
    this.homeViews = [...openViews().keys()];
  }

  protected async tap({ at, path }: Target): Promise<void> {
    this.findings.taps++;
    this.lastTaps.push(path);
    game.tapCalmly(at);
    await this.settle(AFTER_TAP_MS);
  }

  /** Lets time pass until no view moves, and looks at what is there. */
  protected async settle(ms: number): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    await game.pass(ms);
    if (openViews().has('RewardListScene')) await game.pass(UNREAD_MS);
    await game.until(() => ui_animing.size + ui_loading.size === 0, 'the views to stand still');
    this.fail([...takeReportedErrors(), ...brokenTexts()]);
    await this.lookAtViews();
  }

  protected async lookAtViews(): Promise<void> {
    for (const name of openViews().keys()) this.findings.views.add(name);
    const misplaced = () => [...openViews().values()].flatMap(misplacedTexts);
    const found = misplaced();
    if (!found.length) return;
    await game.pass(GLIDE_MS);
    const stillThere = misplaced();
    this.findings.note(
      'warnings',
      found.filter((text) => stillThere.includes(text)),
      this.way,
    );
  }

  private viewsBeyond(known: readonly string[]): string[] {
    return [...openViews().keys()].filter((view) => !known.includes(view));
  }

  protected fail(errors: readonly unknown[]): void {
    this.findings.note('errors', errors.map(textOfError), this.way);
  }

  protected get way(): string {
    const taps = this.lastTaps.length > 4 ? ['…', ...this.lastTaps.slice(-4)] : this.lastTaps;
    return `${this.stage}: ${[this.uiId, ...taps].join(', ')}`;
  }
}

/** A view with a UI id is crawled from that id. */
const hasUiId = (view: string) => OpenUITable.ins.uiIds.some((id) => OpenUITable.ins.get(id)?.viewCls.name === view);

function textOfError(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const { stack = '' } = error.cause instanceof Error ? error.cause : error;
  const places = stack.split('\n').filter((line) => /^\s+at /.test(line));
  return [String(error), ...places.slice(0, STACK_LINES)].join('\n').replaceAll(`${process.cwd()}/`, '');
}
