import type { BattlePool } from '../base/BattlePool';
import type { EffectCategory } from './EffectCategory';
import type { EffectPlayer } from './EffectPlayer';

/** The running effects of a room. There are rarely more than a few dozen. */
export class EffectChainMgr {
  readonly players = new Set<EffectPlayer>();

  constructor(private readonly pool: () => BattlePool) {}

  add(player: EffectPlayer): void {
    this.players.add(player);
  }

  /** Returns the player to the pool. */
  delect(player: EffectPlayer): void {
    if (this.players.delete(player)) this.pool().recover(player);
  }

  delectById(actorId: string, category?: EffectCategory, key?: string): void {
    for (const player of this.getEffect(actorId, category, key).reverse()) this.delect(player);
  }

  /** Missing arguments match everything. */
  getEffect(actorId: string, category?: EffectCategory, key?: string): EffectPlayer[] {
    const found: EffectPlayer[] = [];
    for (const player of this.players) {
      const { groupId, data } = player;
      const fits = (category ?? data.category) === data.category && (key ?? data.loId) === data.loId;
      if (groupId === actorId && fits) found.push(player);
    }
    return found;
  }

  clear(): void {
    for (const player of this.players) this.delect(player);
  }
}
