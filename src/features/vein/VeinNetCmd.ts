import { SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/requests/RequestLock';
import type { ElixirCounts } from './records';
import type { VeinAcupointVo } from './VeinAcupointVo';
import { VeinFacade } from './VeinFacade';
import { VeinModule } from './VeinModule';

/** What the player does with the meridians. Only a good reply reaches the model. */
@SingletonM
export class VeinNetCmd extends VeinFacade {
  declare static readonly ins: VeinNetCmd;

  /** Strikes and warming take turns on one button: quick taps that go on for a moment don't pay for the other one. */
  private readonly turn = new RequestLock();

  info(): void {
    this.netInfo((info) => {
      if (!info) return;
      VeinModule.ins.onInit(info);
      VeinModule.ins.changeAttribute(false);
    });
  }

  chongAcupoints(acupoint: VeinAcupointVo, itemId: number): void {
    if (this.turn.isLocked) return;
    this.netChongAcupoints(acupoint.acupointId, itemId, (struck) => {
      if (!struck) return;
      // Without enough of the chosen elixir the next strike takes a better one.
      const hasMore = VeinModule.ins.veinItemById(itemId)?.isEnoughFor(acupoint);
      if (struck.success || !hasMore) this.turn.holdUntilSeen();
      VeinModule.ins.onChongAcupoints(acupoint, struck);
    });
  }

  warm(acupoint: VeinAcupointVo): void {
    if (this.turn.isLocked) return;
    this.netWarm(acupoint.acupointId, (warmed) => {
      if (!warmed) return;
      VeinModule.ins.onWarm(acupoint, warmed);
      if (acupoint.isWarmFull) this.turn.holdUntilSeen();
    });
  }

  ciVein(veinInfoId: number): void {
    this.netCiVein(veinInfoId, () => VeinModule.ins.onCiVein(veinInfoId));
  }

  composition(itemIds: readonly number[], itemNums: readonly number[]): void {
    this.netComposition(itemIds, itemNums, (made) => VeinModule.ins.onComposition(made?.rewardResults ?? []));
  }

  /** Nothing after a refusal. */
  async compositionRate(itemId: number, num: number): Promise<number | undefined> {
    return (await this.netCompositionRate.ask(itemId, num))?.content;
  }

  compositionOneKey(items: ElixirCounts): void {
    this.netCompositionOneKey(items, (made) => VeinModule.ins.onComposition(made?.rewards ?? []));
  }
}
