import { SingletonM } from '#framework/decorators';
import type { ElixirCounts } from './records';
import type { VeinAcupointVo } from './VeinAcupointVo';
import { VeinFacade } from './VeinFacade';
import { VeinModule } from './VeinModule';

/** What the player does with the meridians. Only a good reply reaches the model. */
@SingletonM
export class VeinNetCmd extends VeinFacade {
  declare static readonly ins: VeinNetCmd;

  info(): void {
    this.netInfo((info) => {
      if (!info) return;
      VeinModule.ins.onInit(info);
      VeinModule.ins.changeAttribute(false);
    });
  }

  chongAcupoints(acupoint: VeinAcupointVo, itemId: number): void {
    this.netChongAcupoints(acupoint.acupointId, itemId, (struck) => {
      if (struck) VeinModule.ins.onChongAcupoints(acupoint, struck);
    });
  }

  warm(acupoint: VeinAcupointVo): void {
    this.netWarm(acupoint.acupointId, (warmed) => {
      if (warmed) VeinModule.ins.onWarm(acupoint, warmed);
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
