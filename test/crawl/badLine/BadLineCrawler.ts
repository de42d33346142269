import { ActivityModule } from '#features/activity/ActivityModule';
import { EndlessModule } from '#features/endlessTrial/EndlessModule';
import { HangAutoBossMgr } from '#features/mainLine/HangAutoBossMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { world } from '#sandbox/game/acceptPlayer';
import type { LineCut } from '#sandbox/game/GameWorld';
import { UIHooks } from '#ui/UIHooks';
import { drawFromSeed } from '../../drawFromSeed';
import { game, type LoginOptions } from '../../driver/GameDriver';
import { HINTS } from '../../hints';
import { resetGame } from '../../resetGame';
import { AFTER_TAP_MS, Crawler, HOME } from '../Crawler';
import type { Step, Way } from '../journey';
import { findTarget, openViews, type Target } from '../screen';
import { type Command, countsAgain, tellsOnlyWhenAsked, VIDEO_WATCHED } from './commands';
import { differences, type Holdings, readHoldings } from './holdings';
import { type StaleCheck, shownTexts, staleChecks } from './shownTexts';
import { type SentRequest, Wire } from './Wire';

/** Ways to the requests that tapping about doesn't reach. */
const JOURNEYS: readonly Way[] = HINTS.flatMap(({ journeys = [] }) => journeys);
/** One dialog serves many questions, so the button before it is named, too. */
const DIALOG = /Confirm|Alert/;
/** A payment is the platform's affair, and stands even if the claim that follows it fails. A journey tries that. */
const PAYMENT = /^TestPayWin/;
/** Longer than every guard of a button, and shorter than a lock's time-out, which must not be what opens it. */
const BEFORE_NEXT_TRY_MS = 1300;
/** At once, and when the guards that only count time have run out. */
const FURTHER_TAPS_AFTER_MS = [50, 600];
/** An effect may play before a button comes, or between its tap and its request. */
const PATIENCE_MS = 4000;
/** Two orders are told apart by their time alone, so the next one waits that long. */
const ORDER = { name: /ORDER|BUY_FUND|BUY_MONTHLY|BUY_GIFT|USE_VOUCHER/, apartMs: 2000 };
const BETWEEN_STEPS_MS = 600;
const MOST_STEPS_BACK = 6;

const BREAKS = [
  ['refusal', 'refused'],
  ['request', 'cut before it arrived'],
  ['reply', 'cut after it was carried out'],
] as const;

/** What a request that has succeeded tells for the trials after it. */
interface Success {
  outdated: StaleCheck[];
  /** A viewing is gone whatever becomes of the request, and a day has few of them. */
  usesVideo: boolean;
  isRepeatable: boolean;
}

/** A request and the ways that may lead to it, the shortest first. */
interface Sighting {
  command: Command;
  button: string;
  ways: Way[];
}

/** Finds the buttons that spend, and presses each of them again on a line that is slow, refuses, or breaks. */
export class BadLineCrawler extends Crawler {
  private readonly wire = new Wire();
  private readonly sightings: Sighting[] = [];
  /** The first UI id of each view: the others open the same buttons on another tab. */
  private crawledIds: string[] = [];
  /** The trial that is going on, and its command, as findings name them. */
  private trial = '';
  /** What the player held before the last tap of a break, as the taps that lead to it may change that, too. */
  private heldBefore: Holdings = new Map();

  /** All UI ids, also those that only the player of a journey can open. */
  override async uiIds(): Promise<string[]> {
    const all = await super.uiIds();
    const viewOf = (uiId: string) => OpenUITable.ins.get(uiId)?.viewCls ?? uiId;
    this.crawledIds = all.filter((uiId) => uiId === all.find((each) => viewOf(each) === viewOf(uiId)));
    return [...new Set([...all, ...JOURNEYS.map(({ uiId }) => uiId)])];
  }

  /** The written ways first: a button that they lead to need not be tried at the end of a longer one. */
  override async crawl(uiId: string): Promise<void> {
    await this.follow(...JOURNEYS.filter((journey) => journey.uiId === uiId));
    if (this.depth > 0 && this.crawledIds.includes(uiId)) await super.crawl(uiId);
    await this.follow();
  }

  /** Tries what has been found so far, and what these journeys spend. */
  async follow(...journeys: Way[]): Promise<void> {
    for (const journey of journeys) await this.guarded(() => this.scout(journey));
    for (const sighting of this.sightings.splice(0)) await this.guarded(() => this.examine(sighting));
  }

  protected override get login(): LoginOptions {
    return { ...super.login, accept: this.wire.accept };
  }

  /** Shortens each path to its view and its end: paths are long, and the command says much. */
  protected override get way(): string {
    return super.way.replace(/\/[^,]+(\/[^,/]+\/[^,/]+)/g, '/…$1');
  }

  protected override visitOf(view: string, opener = ''): string {
    return DIALOG.test(view) ? `${view} ${withoutPlace(opener)}` : view;
  }

  /** No view is opened again: the journeys lead to what is covered. */
  protected override get beginsAnew(): boolean {
    return false;
  }

  /** Outside the bag, further reward cells only describe their things. */
  protected override isWorthTapping({ path }: Target): boolean {
    return !/^(?!Backpack).*RewardCell#\d+$/.test(path);
  }

  /** A button that does nothing may be waiting for a choice. */
  protected override async tryOut(target: Target, way: readonly string[]): Promise<boolean> {
    const viewCount = openViews().size;
    this.wire.sent.length = 0;
    await this.tap(target);
    this.noteSent([way, [...this.lastTaps]].map((steps) => ({ uiId: this.uiId, steps })));
    return !this.wire.sent.length && openViews().size === viewCount && /Btn$/.test(target.path);
  }

  protected override enterGame(login?: LoginOptions): Promise<void> {
    drawFromSeed();
    this.wire.release();
    return super.enterGame(login);
  }

  /** Texts are checked by the plain crawl. */
  protected override async lookAtViews(): Promise<void> {}

  /** Goes a journey, and notes each step that spends as the end of a way. */
  private async scout(journey: Way): Promise<void> {
    await this.approach({ ...journey, steps: [] });
    for (const [index, step] of journey.steps.entries()) {
      if (!(await this.press(step))) return this.fail([`A journey through ${journey.uiId} finds no "${step}"`]);
      const isEnd = index === journey.steps.length - 1;
      if (isEnd && !(await this.waitFor(() => this.wire.sent.length > 0))) {
        this.fail([`A journey through ${journey.uiId} ends without a request, at "${step}"`]);
      }
      this.noteSent([{ ...journey, steps: journey.steps.slice(0, index + 1) }]);
    }
  }

  private noteSent(ways: Way[]): void {
    const paths = ways[0]?.steps.filter(isPath).map(withoutPlace) ?? [];
    if (PAYMENT.test(paths.at(-1) ?? '')) return;
    const path = paths.slice(DIALOG.test(paths.at(-1) ?? '') ? -2 : -1).join(', ');
    // One button of a list may give one thing for nothing and the next for a video.
    const video = this.wire.hasSentVideo ? ' after a video' : '';
    for (const request of this.wire.sent) {
      this.sightings.push({ command: request.command, button: `${activityOf(request)} ${path}${video}`, ways });
    }
  }

  private async examine({ command, button, ways }: Sighting): Promise<void> {
    if (this.findings.commands.get(command.name)?.has(button)) return;
    for (const way of ways) {
      this.trial = `${command.name} tapped twice`;
      const success = await this.trySlowLine(way, command);
      if (!success) continue;
      this.findings.noteTried(command.name, button);
      return this.tryBreaks(way, command, success);
    }
  }

  /** The button is tapped again while the reply is late. Nothing: this way doesn't lead to the request. */
  private async trySlowLine(way: Way, command: Command): Promise<Success | undefined> {
    await this.approach(way);
    const before = shownTexts();
    const owned = readHoldings();
    const last = way.steps.at(-1);
    this.wire.slowDownAt(command);
    if (!(await this.sends(last, command))) return undefined;
    const expected = this.wire.heldCount;
    const usesVideo = this.wire.hasSentVideo && command.name !== VIDEO_WATCHED;
    for (const ms of FURTHER_TAPS_AFTER_MS) {
      await game.pass(ms);
      const target = isPath(last) && findTarget(last);
      if (target) game.tapAt(target.at);
    }
    await this.settle(AFTER_TAP_MS);
    for (const { name } of this.wire.release(expected)) {
      if (!countsAgain(name, command)) this.failTrial(`${name} was carried out once more`);
    }
    await this.settle(BEFORE_NEXT_TRY_MS);
    // Of several requests in a row a break lets only the first happen.
    const isCompared = this.wire.sent.length === 1 && !tellsOnlyWhenAsked(command);
    const isFree = !/\b(wallet|bag)\./.test(differences(readHoldings(), owned));
    // While news is held back, as during a draw, the views can't be compared.
    if (isCompared) await this.waitFor(() => !UIHooks.isInSuspense());
    const outdated = isCompared ? staleChecks(before, isFree) : [];
    return { outdated, usesVideo, isRepeatable: await this.checkWithServer(way, () => this.sendsAgain(way, command)) };
  }

  /** One break after the other: each shows that the one before has left the button alive. */
  private async tryBreaks(way: Way, command: Command, { outdated, usesVideo, isRepeatable }: Success): Promise<void> {
    await this.approach(way);
    let send = () => this.sends(way.steps.at(-1), command);
    for (const [at, name] of BREAKS) {
      if (!(await this.breaking(command, at, send))) return this.failTrial('its button is dead');
      this.trial = `${command.name} ${name}`;
      if (at !== 'reply' && this.wire.sent.length === 1) this.compare(readHoldings(), this.heldBefore);
      // The end of a video is told once more over the new line, and brings its reward.
      const hasComeThrough = command.name === VIDEO_WATCHED && at === 'request';
      if (hasComeThrough) send = () => this.sends(way.steps.at(-1), command);
      else if (!usesVideo) send = () => this.sendsAgainOrAnew(way, command);
      if (hasComeThrough || (usesVideo && at !== 'reply')) await this.approach(way);
    }
    const shown = shownTexts();
    const told = outdated.flatMap((check) => check(shown) ?? []).slice(0, 3);
    if (told.length) this.findings.note('warnings', [`${this.trial}: ${told.join('; ')}`], this.way);
    // The button may go on to its next request now: what it has bought is there to be used.
    const worksAgain = async () =>
      !isRepeatable || (await this.sendsAgainOrAnew(way, command)) || this.wire.sent.length > 0;
    if (!(await this.checkWithServer(way, worksAgain))) this.failTrial('its button is dead');
  }

  /** Compares the holdings with the server's, and tells whether the button sends again. That request is refused. */
  private async checkWithServer(way: Way, sendsAgain: () => Promise<boolean>): Promise<boolean> {
    const worksAgain = await this.wire.refusingAll(sendsAgain);
    // The fight power tells of a draw only when its result is shown.
    await this.waitFor(() => !UIHooks.isInSuspense());
    await this.settle(AFTER_TAP_MS);
    const holdings = readHoldings();
    // What the server holds is what it tells a client that has just been started.
    resetGame();
    await game.enter(this.loginFor(way));
    // What the models ask for by themselves comes after the login.
    await this.settle(BETWEEN_STEPS_MS);
    this.compare(holdings, readHoldings());
    return worksAgain;
  }

  private compare(found: Holdings, expected: Holdings): void {
    const wrong = differences(found, expected);
    if (wrong) this.failTrial(wrong);
  }

  /** Has the request sent, and waits until the client is back in the game. False: it was not sent. */
  private async breaking(command: Command, at: LineCut['at'], send: () => Promise<boolean>): Promise<boolean> {
    const { loginCount } = ModuleMgr.ins;
    world.cuts.push({ ...command, at });
    const isSent = await send();
    world.cuts.length = 0;
    if (!isSent) return false;
    if (at !== 'refusal') await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the line to be back');
    await this.settle(BEFORE_NEXT_TRY_MS);
    return true;
  }

  /** Goes the way with a new player, up to its last step. */
  private async approach(way: Way): Promise<void> {
    this.uiId = way.uiId;
    await this.enterGame(this.loginFor(way));
    await this.walk(way);
  }

  /** Goes the way up to its last step. True: the request has left before that, and the way ends there. */
  private async walk({ uiId, steps }: Way, command?: Command): Promise<boolean> {
    if (uiId !== HOME) MainUIMgr.ins.openFun(uiId);
    await this.settle(AFTER_TAP_MS);
    for (const step of steps.slice(0, -1)) {
      await this.press(step);
      if (command && this.wire.hasSent(command)) return true;
    }
    return false;
  }

  /** Taps the button as a player would, if need be after the taps before it. */
  private async sendsAgain(way: Way, command: Command): Promise<boolean> {
    if (ORDER.name.test(command.name)) await this.settle(ORDER.apartMs);
    const last = way.steps.at(-1);
    // These switches send a request only when they are turned on.
    HangAutoBossMgr.ins.setAuto(false);
    if (isPath(last) && last.startsWith('DemonTowerPresetWin')) EndlessModule.ins.preset.setAuto(false);
    for (let back = 1; back <= Math.min(way.steps.length, MOST_STEPS_BACK); back++) {
      const [first, ...others] = way.steps.slice(-back);
      if (!isPath(first) || !findTarget(first)) continue;
      for (const step of [first, ...others].slice(0, -1)) {
        await this.press(step);
        // What was bought before is used without a question.
        if (this.wire.hasSent(command)) return true;
      }
      if (await this.sends(last, command)) return true;
    }
    return false;
  }

  /** The same, from the main scene if the button has gone with its view. */
  private async sendsAgainOrAnew(way: Way, command: Command): Promise<boolean> {
    const last = way.steps.at(-1);
    const isInPlace = isPath(last) && findTarget(last) !== undefined;
    if (await this.sendsAgain(way, command)) return true;
    if (isInPlace) return false;
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await this.settle(AFTER_TAP_MS);
    // What was bought before is used without buying more.
    return (await this.walk(way, command)) || this.sends(last, command);
  }

  /** Returns as soon as the request has left. */
  private async sends(step: Step | undefined, command: Command): Promise<boolean> {
    return (await this.press(step, 0)) && this.waitFor(() => this.wire.hasSent(command));
  }

  /** Makes a step. False: there is nothing to be tapped. */
  private async press(step: Step | undefined, thenMs = BETWEEN_STEPS_MS): Promise<boolean> {
    if (isPath(step)) await this.waitFor(() => findTarget(step) !== undefined);
    if (world.cuts.length) this.heldBefore = readHoldings();
    this.wire.sent.length = 0;
    if (isPath(step)) {
      const target = findTarget(step);
      if (!target) return false;
      this.findings.taps++;
      this.lastTaps.push(step);
      game.tapCalmly(target.at);
    } else {
      await step?.();
    }
    if (thenMs) await this.settle(thenMs);
    return true;
  }

  private async waitFor(condition: () => boolean): Promise<boolean> {
    for (let ms = 1, waited = 0; !condition(); waited += ms, ms *= 2) {
      if (waited > PATIENCE_MS) return false;
      await game.pass(ms);
    }
    return true;
  }

  private loginFor({ stages, channel }: Way): LoginOptions {
    const { login } = this;
    return { ...login, stages: stages ?? login.stages, channel: channel ?? login.channel };
  }

  private failTrial(what: string): void {
    this.fail([`${this.trial}: ${what}`]);
  }

  private async guarded(job: () => Promise<void>): Promise<void> {
    try {
      await job();
    } catch (error) {
      this.fail([error]);
    }
    this.trial = '';
  }
}

const isPath = (step: Step | undefined): step is string => typeof step === 'string';
const withoutPlace = (path: string) => path.replace(/#\d+$/, '');

function activityOf({ activityId }: SentRequest): string {
  return (activityId && ActivityModule.ins.getActivityVoById(activityId)?.constructor.name) || '';
}
