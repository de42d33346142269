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
    this.netInfo(({ code, content }) => {
      if (code !== 0 || !content) return;
      VeinModule.ins.onInit(content);
      VeinModule.ins.changeAttribute(false);
    });
  }

  chongAcupoints(acupoint: VeinAcupointVo, itemId: number): void {
    this.netChongAcupoints(acupoint.acupointId, itemId, ({ code, content }) => {
      if (code === 0 && content) VeinModule.ins.onChongAcupoints(acupoint, content);
    });
  }

  warm(acupoint: VeinAcupointVo): void {
    this.netWarm(acupoint.acupointId, ({ code, content }) => {
      if (code === 0 && content) VeinModule.ins.onWarm(acupoint, content);
    });
  }

  ciVein(veinInfoId: number): void {
    this.netCiVein(veinInfoId, (code) => {
      if (code === 0) VeinModule.ins.onCiVein(veinInfoId);
    });
  }

  composition(itemIds: readonly number[], itemNums: readonly number[]): void {
    this.netComposition(itemIds, itemNums, ({ code, content }) => {
      if (code === 0) VeinModule.ins.onComposition(content?.rewardResults ?? []);
    });
  }

  /** Nothing after a refusal. */
  async compositionRate(itemId: number, num: number): Promise<number | undefined> {
    return new Promise((resolve) => {
      this.netCompositionRate(itemId, num, ({ code, content }) => resolve(code === 0 ? content : undefined));
    });
  }

  compositionOneKey(items: ElixirCounts): void {
    this.netCompositionOneKey(items, ({ code, content }) => {
      if (code === 0) VeinModule.ins.onComposition(content?.rewards ?? []);
    });
  }
}
