import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { world } from '#sandbox/game/acceptPlayer';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { Wire } from '../crawl/badLine/Wire';
import { openViews } from '../crawl/screen';
import { game } from '../driver/GameDriver';
import { Round } from './Round';
import { dots, isStillLit, rewind, type Spot } from './spots';
import { SHOPS } from './ways';

const AFTER_TAP_MS = 200;
const ENTRANCE_MS = 1000;
const BUTTON_INTERVAL_MS = 400;
/** A wheel has stopped by then, and a draw has been shown. */
const AFTER_DEED_MS = 8000;
const MOST = { depth: 7, rounds: 5, steps: 1000, viewsInARow: 12 };

const beyond = (known: readonly string[]) => [...openViews().keys()].filter((view) => !known.includes(view));

/** A player who taps every red dot, does what it leads to, and never buys anything for it. */
export class DotFollower {
  /** Log in through this: it tells which taps claimed or spent something. */
  readonly wire = new Wire();
  /** Every tap so far: it shows how a dot was reached that stays lit. */
  readonly trail: string[] = [];
  /** The world's time from which no further tap begins. */
  endTime = Infinity;
  /** How long what one dot of the main scene leads to may take. */
  longestVisitMs = Infinity;
  private visitEnd = Infinity;
  private depth = 0;

  private get deeds(): number {
    return this.wire.sent.length;
  }

  /** Taps the dot, works through the views that it opens, and closes them. True: it was the door to these views. */
  async follow(spot: Spot): Promise<boolean> {
    const [here, deeds] = [[...openViews().keys()], this.deeds];
    if (this.depth === 0) this.visitEnd = Math.min(this.endTime, world.now() + this.longestVisitMs);
    game.tapCalmly(spot.at);
    await this.settle();
    const isDeed = this.deeds > deeds;
    this.trail.push(`${'  '.repeat(this.depth)}${spot.path} "${spot.caption.slice(0, 24)}"${isDeed ? ' ✓' : ''}`);
    const hasOpened = await this.clearViewsBeyond(here, isDeed ? undefined : spot);
    return hasOpened && !isDeed;
  }

  /** Closes all that lies over these views, and leaves its dots alone. */
  async closeAllBut(kept: readonly string[]): Promise<void> {
    for (let turns = 0; turns < MOST.viewsInARow && beyond(kept).length; turns++) await this.close(beyond(kept));
  }

  async settle(ms = AFTER_TAP_MS): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    await game.pass(ms);
    await game.until(() => ui_animing.size + ui_loading.size === 0, 'the views to stand still');
    // Some views claim what is due once they have closed, and then the rewards are shown.
    await game.untilAnswered();
    game.frames(3);
  }

  private async clearViewsBeyond(here: readonly string[], door?: Spot): Promise<boolean> {
    let turns = 0;
    for (; turns < MOST.viewsInARow; turns++) {
      const views = beyond(here);
      if (!views.length) break;
      if (++this.depth <= MOST.depth && !views.some((view) => SHOPS.includes(view)))
        await this.workThrough(views, door);
      this.depth--;
      await this.close(views);
    }
    return turns > 0;
  }

  /** Round after round, as long as something gets done and something is lit. */
  async workThrough(views: readonly string[], door?: Spot): Promise<void> {
    for (let rounds = 0; rounds < MOST.rounds; rounds++) {
      const deeds = this.deeds;
      await this.play(new Round(views, door));
      if (rounds === 0 && deeds === this.deeds && door && isStillLit(door)) {
        // Some views show their parts one after the other, so the first round may have missed some.
        rewind(views);
        await this.settle(ENTRANCE_MS);
        await this.play(new Round(views, door));
      }
      if (deeds === this.deeds || !(dots(views).length || (door && isStillLit(door)))) break;
      rewind(views);
      await this.settle();
    }
  }

  private async play(round: Round): Promise<void> {
    const here = [...openViews().keys()];
    let deedsAtRest = this.deeds;
    /** Waits after a deed, which may hold its button for a while and show its result late. False: none was done. */
    const rest = async () => {
      if (deedsAtRest === this.deeds) return false;
      await this.settle(AFTER_DEED_MS);
      await this.skipBattle();
      await this.clearViewsBeyond(here);
      deedsAtRest = this.deeds;
      round.forget();
      return true;
    };
    for (let steps = 0; steps < MOST.steps && round.isOpen && world.now() < this.visitEnd; steps++) {
      const step = round.next();
      if (!step) {
        if (!(await rest())) return;
      } else if (step === 'scrolled') await game.pass(50);
      else if (Symbol.iterator in step) await this.followAll(step, round);
      else {
        const { deeds } = this;
        const isDoor = await this.follow(step);
        const isDone = this.deeds > deeds;
        // A button that did nothing may still have been held by the deed before it.
        const isHeld = step.kind === 'button' && !isDone && deeds !== deedsAtRest;
        if (isHeld) await rest();
        else round.note(step, { isDoor, isDone });
      }
    }
  }

  private async followAll(spots: Iterable<Spot>, round: Round): Promise<void> {
    const { deeds } = this;
    for (const spot of spots) if (!(await this.follow(spot))) await this.settle(BUTTON_INTERVAL_MS);
    if (this.deeds > deeds) round.forget();
  }

  private async skipBattle(): Promise<void> {
    for (let room = BattleRoomMgr.ins.getCurrentScene(); room && !room.isEnd; await this.settle(1000)) {
      BattleRoomMgr.ins.skip(room.data.battleType);
    }
  }

  private async close(views: readonly string[]): Promise<void> {
    const { ins: tips } = TipsMgr;
    while (tips.tips && views.includes(tips.tips.constructor.name)) tips.removeStackOnce();
    for (const { cPanel } of [...App.gui.layerImlp.ui_nodes.values()])
      if (cPanel && views.includes(cPanel.constructor.name)) cPanel.closeSelf();
    await this.settle();
  }
}
