import type { BaseRewardParser } from '#model/reward/BaseRewardParser';

type Cost = Pick<BaseRewardParser, 'type' | 'code' | 'amount' | 'getTotalNum' | 'notEnoughHandler'>;

const keyOf = ({ code, type }: Cost) => `${code}_${type}`;

/** Adds up the costs of several steps, for as long as the player can pay them all. */
export class MartialArtsCostVoData {
  /** What the steps so far have reserved. */
  private readonly enoughCost = new Map<string, number>();
  private enough = true;

  /** Reserves all of them or none. After the first false, every answer is false until a reset. */
  addCosts(costs: readonly Cost[] | undefined, showTip = false): boolean {
    const lacking = costs?.find((cost) => cost.getTotalNum() < this.totalWith(cost));
    if (lacking) {
      if (showTip) lacking.notEnoughHandler();
      this.enough = false;
    }
    if (this.enough) for (const cost of costs ?? []) this.enoughCost.set(keyOf(cost), this.totalWith(cost));
    return this.enough;
  }

  /** Keeps what is reserved: a cheaper step may still fit. */
  resetEnough(): void {
    this.enough = true;
  }

  resetData(): void {
    this.resetEnough();
    this.enoughCost.clear();
  }

  private totalWith(cost: Cost): number {
    return (this.enoughCost.get(keyOf(cost)) ?? 0) + cost.amount;
  }
}
