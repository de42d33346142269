import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { createView } from '#ui/layout/bind';
import type { ChatEntry } from '../records';
import { BarrageBullet } from './BarrageBullet';

const LAUNCH_DELAY_MS = 1000;

/** One lane. It prepares one bullet at a time, and uses finished ones again. */
export class BarrageTrack {
  private readonly flying = new Set<BarrageBullet>();
  private readonly pool: BarrageBullet[] = [];
  private bulletLoading = false;

  constructor(
    private readonly view: Node,
    private readonly y: number,
  ) {}

  /** Bullets that fly or are about to. */
  get count(): number {
    return this.flying.size + Number(this.bulletLoading);
  }

  /** Whether the lane has no room yet: its last bullet has to come into view as a whole first. */
  checkFull(): boolean {
    return this.bulletLoading || [...this.flying].some(({ x, w }) => x + w / 2 > this.view.w / 2);
  }

  addBullet(entry: ChatEntry): void {
    this.bulletLoading = true;
    App.timer.once(LAUNCH_DELAY_MS, this, () => this.launch(entry));
  }

  clear(): void {
    App.timer.clearAll(this);
    this.bulletLoading = false;
    for (const bullet of this.flying) bullet.remove();
  }

  private launch(entry: ChatEntry): void {
    const bullet = this.pool.pop() ?? createView(BarrageBullet, 'BarrageBullet');
    this.bulletLoading = false;
    this.flying.add(bullet);
    if (!bullet.parent) this.view.addChildLast(bullet);
    bullet.y = this.y;
    bullet.fly(entry, this.view.w, () => {
      this.flying.delete(bullet);
      this.pool.push(bullet);
    });
  }
}
