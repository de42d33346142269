import { AssetManager } from '#engine/assets/AssetManager';
import { nextTask } from '#engine/host/nextTask';
import { type DrawBackend, Drawing } from '#engine/render/Drawing';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { hostSources } from '#framework/core/hostSources';
import { NetMgr } from '#net/NetMgr';

const FRAME_MS = 1000 / 60;
/** In real time: a file or a reply that takes longer is no longer waited for. */
const ARRIVAL_MS = 10_000;
/** A wait fails after this time on the host's clock and in frames, as a busy machine plays few frames in a minute. */
const PATIENCE_MS = 60_000;

/**
 * Steps the frames of a page by hand. They run as fast as the machine can, undrawn, and files and replies take no
 * time of the game: a busy machine shows the same moment as an idle one.
 */
export class HandClock {
  private backend: DrawBackend | null = null;
  private now = 0;
  private lostReplies = 0;
  /** The frame that is being played; all who wait at the same time share it. */
  private frame: Promise<void> | null = null;

  /** From now on frames are stepped by hand. Before that, the clock only waits for those of the page's own loop. */
  takeOver(): void {
    this.now = Date.now();
    const steadyAhead = hostSources.steady() - this.now;
    hostSources.now = () => Math.round(this.now);
    hostSources.steady = () => Math.round(this.now + steadyAhead);
    this.backend = Drawing.ins.backend;
    Drawing.ins.backend = null;
    Director.ins.pauseLoop();
  }

  async ms(duration: number): Promise<void> {
    for (let i = Math.max(1, Math.round(duration / FRAME_MS)); i > 0; i--) await this.next();
  }

  async until(condition: () => boolean, what: string): Promise<void> {
    const end = performance.now() + PATIENCE_MS;
    for (let framesLeft = PATIENCE_MS / FRAME_MS; !condition(); framesLeft--) {
      if (framesLeft < 0 && performance.now() > end) throw new Error(`Waited a minute for ${what}`);
      await this.next();
    }
  }

  /** Keeps the frames running for work that may wait for them. */
  async during(work: unknown, what: string): Promise<void> {
    let hasEnded = false;
    const ended = Promise.resolve(work).finally(() => {
      hasEnded = true;
    });
    await Promise.all([ended, this.until(() => hasEnded, what)]);
  }

  /** From now on every frame is drawn, as it is for a player. */
  drawFrames(): void {
    Drawing.ins.backend = this.backend;
  }

  /** The screen at this moment, as the address of a PNG. */
  picture(): string {
    // A text may find its size while it is drawn, and move others in the next frame.
    Drawing.ins.backend = this.backend;
    for (let i = 0; i < 2; i++) {
      Node.hasChanged = true;
      this.step(0);
    }
    Drawing.ins.backend = null;
    return document.querySelector('canvas')?.toDataURL() ?? '';
  }

  private next(): Promise<unknown> {
    if (!this.backend) return new Promise((resolve) => requestAnimationFrame(resolve));
    this.frame ??= this.stepAndWait().finally(() => {
      this.frame = null;
    });
    return this.frame;
  }

  private async stepAndWait(): Promise<void> {
    this.step(FRAME_MS);
    const { clientDataMap: asked, connection } = NetMgr.ins;
    // Until the game is connected real time passes: the login has time-outs, and waits for things that nobody counts.
    await (connection.connected ? nextTask() : sleep(FRAME_MS / 2));
    const end = performance.now() + ARRIVAL_MS;
    const isAwaited = () => AssetManager.downloader.isBusy || asked.size > this.lostReplies;
    while (isAwaited() && performance.now() < end) await sleep(2);
    this.lostReplies = asked.size;
  }

  private step(byMs: number): void {
    this.now += byMs;
    Director.ins.resumeLoop();
    Director.ins.step(byMs / 1000);
    Director.ins.pauseLoop();
  }
}

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
