import { EditBox } from '#engine/controls/EditBox';
import { TouchInput } from '#engine/input/TouchInput';
import type { Point } from '#engine/scene/Node';
import { HOUR_MS, MINUTE_MS } from '#framework/core/durations';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RequestFrame } from '#net/codec/RequestFrame';
import { type ServerSocket, world } from '#sandbox/game/acceptPlayer';
import { drawFromSeed } from '../../drawFromSeed';
import { game } from '../../driver/GameDriver';
import { type Touchable, touchables } from '../../driver/touchables';
import { takeReportedErrors } from '../../failures';
import { resetGame } from '../../resetGame';
import { acceptThrough } from '../acceptThrough';
import { differences, readHoldings } from '../badLine/holdings';

const SCREEN = { w: 720, h: 1280 };
/** One entry for each of a hundred requests that goes wrong. The others arrive, and so do their replies. */
const TROUBLE = [
  'late',
  'late',
  'late',
  'refusal',
  'refusal',
  'refusal',
  'request',
  'request',
  'reply',
  'reply',
] as const;
const TEXTS = ['', '0', '-1', '999999999999', '<color=#f00>', '😀\n"\\', 'undefined', '长'.repeat(300)];
const LAST_TOLD = 12;
/** Every lock has run out and every reply has come by then. */
const HEALED_AFTER_MS = 20_000;

/** A player without sense, on a bad line. What it does comes from a seed, so that it can be repeated. */
export class Monkey {
  /** What the monkey has done, the latest last. */
  readonly done: string[] = [];
  private readonly late: (() => void)[] = [];
  private isLineBad = true;
  private random: () => number = Math.random;

  constructor(private readonly seed: number) {}

  /** What went wrong; nothing when the client holds at the end what the server does. */
  async play(gestures: number): Promise<string[]> {
    drawFromSeed(this.seed);
    // The game uses `Math.random`, too: a single draw more there would change all that follows here.
    const own = Math.random;
    drawFromSeed(this.seed + 1);
    this.random = own;
    await game.login({ stages: ['veteran'], accept: this.accept });
    takeReportedErrors();
    for (let i = 0; i < gestures; i++) {
      await this.act();
      const errors = takeReportedErrors();
      if (errors.length) return errors.map((error) => (error instanceof Error ? (error.stack ?? '') : String(error)));
    }
    this.isLineBad = false;
    this.deliverLate();
    await game.pass(HEALED_AFTER_MS);
    await game.until(() => game.player.line?.isInGame === true, 'the line to be back');
    const found = readHoldings();
    resetGame();
    await game.enter();
    const wrong = differences(found, readHoldings());
    return wrong ? [wrong] : [];
  }

  lastGestures(): string {
    return this.done.slice(-LAST_TOLD).join('\n');
  }

  private async act(): Promise<void> {
    const all = touchables();
    const target = all[Math.floor(this.random() * all.length)];
    const at = target && this.random() < 0.9 ? target.at : this.anywhere();
    const [name, gesture] = this.choose(target, at);
    this.done.push(`${name} ${target ? target.node.name : ''} ${Math.round(at.x)},${Math.round(at.y)}`);
    await gesture();
    this.deliverLate();
    await game.pass(this.random() * 600);
  }

  private choose(target: Touchable | undefined, at: Point): [name: string, gesture: () => unknown] {
    const field = target?.node.getComponent(EditBox);
    const luck = this.random() * 1000;
    if (field && luck < 700) return ['types', () => Object.assign(field, { string: this.oneOf(TEXTS) })];
    if (luck < 700) return ['taps', () => game.tapAt(at)];
    if (luck < 800) {
      return [
        'taps twice',
        () => {
          game.tapAt(at);
          game.tapAt(at);
        },
      ];
    }
    if (luck < 850) return ['presses', () => this.drag(at, at, 900)];
    if (luck < 920) return ['drags', () => this.drag(at, this.anywhere(), 500)];
    if (luck < 970) return ['flings', () => this.drag(at, { x: at.x, y: at.y + 400 * (this.random() - 0.5) }, 80)];
    if (luck < 990) return ['goes home', () => MainUIMgr.ins.closeAllWinReturnToMainScene()];
    if (luck < 993) {
      return [
        'sets the clock',
        () => {
          game.deviceAheadMs = this.oneOf([-24 * HOUR_MS, 0, HOUR_MS, 24 * HOUR_MS]);
        },
      ];
    }
    // The longer ones also pass midnight and five o'clock.
    const duration = this.oneOf([MINUTE_MS, HOUR_MS, 5 * HOUR_MS, 24 * HOUR_MS]);
    return luck < 996 ? ['sleeps', () => game.sleep(duration)] : ['waits', () => game.skip(duration)];
  }

  private drag(from: Point, to: Point, ms: number): void {
    const { ins: touch } = TouchInput;
    touch.start(from.x, from.y);
    const steps = 6;
    for (let step = 1; step <= steps; step++) {
      touch.move(from.x + ((to.x - from.x) * step) / steps, from.y + ((to.y - from.y) * step) / steps);
      game.ms(ms / steps);
    }
    touch.end(to.x, to.y);
    game.frames(1);
  }

  private anywhere(): Point {
    return { x: this.random() * SCREEN.w, y: this.random() * SCREEN.h };
  }

  private oneOf<Thing>(things: readonly Thing[]): Thing {
    return things[Math.floor(this.random() * things.length)] as Thing;
  }

  private deliverLate(): void {
    for (const deliver of this.late.splice(0)) deliver();
  }

  private readonly accept = (socket: ServerSocket): void =>
    acceptThrough(socket, (message, deliver) => this.carry(message, deliver));

  private carry(message: Uint8Array, deliver: () => void): void {
    const head = RequestFrame.read(message)?.head;
    const mayFail = head && this.isLineBad && game.player?.line?.isInGame;
    const trouble = mayFail ? TROUBLE[Math.floor(this.random() * 100)] : undefined;
    // Later requests can't overtake one that is late.
    if (trouble === 'late' || this.late.length) this.late.push(deliver);
    else {
      if (head && trouble) world.cuts.push({ ...head, at: trouble });
      deliver();
    }
  }
}
