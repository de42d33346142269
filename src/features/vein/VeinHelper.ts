import { App } from '#framework/App';
import { ObjectUtil } from '#framework/core/ObjectUtil';
import { SingletonM } from '#framework/decorators';
import { VeinConfigValueLO } from '#tables/vein/VeinConfigValueLO';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { VeinComposeConfirmWin } from './compose/VeinComposeConfirmWin';
import type { ElixirCounts } from './records';
import type { VeinAcupointVo } from './VeinAcupointVo';
import { VeinModule } from './VeinModule';
import { VeinNetCmd } from './VeinNetCmd';
import type { VeinPointItemVo } from './VeinPointItemVo';

/** What the views of the meridians ask about prices, and the rules of composing. */
@SingletonM
export class VeinHelper {
  declare static readonly ins: VeinHelper;

  static getLvImg(level: number): string {
    return `img_jingmai_xuewei0${level <= 1 ? 7 : Math.min(level, 6)}`;
  }

  checkEnoughChongCost(acupoint: VeinAcupointVo): boolean {
    const hasElixirs = VeinModule.ins.veinItemByLevel(acupoint.level).some((kind) => kind.isEnoughFor(acupoint));
    return hasElixirs && (acupoint.lvConfig?.otherCosts?.isEnough() ?? true);
  }

  checkEnoughWarmCost(acupoint: VeinAcupointVo): boolean {
    return acupoint.warmLvConfig?.costItem?.isEnough() ?? true;
  }

  /** The elixir for a strike: the player's choice while it serves, else the first that does, else the first. */
  elixirFor(acupoint: VeinAcupointVo, chosen: VeinPointItemVo | undefined): VeinPointItemVo | undefined {
    const kinds = VeinModule.ins.veinItemByLevel(acupoint.level);
    const enough = kinds.filter((kind) => kind.isEnoughFor(acupoint));
    return enough.find((kind) => kind === chosen) ?? enough[0] ?? kinds[0];
  }

  /** The data of an entry is its level. */
  getCompositionMenu(): CommonMenuData<number>[] {
    const levels = new Set(VeinModule.ins.veinItems.map(({ useLv }) => useLv));
    return [new CommonMenuData('全部'), ...[...levels].map((level) => new CommonMenuData(`${level}阶`, level, level))];
  }

  /** All compositions of a level, or of all levels, that are certain to succeed. Products are not composed further. */
  planComposition(level?: number): { consumed: ElixirCounts; products: ElixirCounts } {
    const consumed: ElixirCounts = {};
    const products: ElixirCounts = {};
    const perfect = (VeinConfigValueLO.COMPOSITION_RATE?.indexOf(1) ?? -1) + 1;
    for (const { id, totalNum, config } of level === undefined ? kindsFrom(1) : VeinModule.ins.veinItemByLevel(level)) {
      if (perfect === 0 || totalNum < perfect || !config.itemId) continue;
      const count = Math.floor(totalNum / perfect);
      consumed[id] = count * perfect;
      products[config.itemId] = (products[config.itemId] ?? 0) + count;
    }
    return { consumed, products };
  }

  oneKeyCompose(level?: number): void {
    const { consumed, products } = this.planComposition(level);
    if (ObjectUtil.isEmpty(consumed)) App.tips.toast('没有可以100%合成的丹药');
    else
      VeinComposeConfirmWin.openUI(products, (answer) => {
        if (answer === 'SURE') VeinNetCmd.ins.compositionOneKey(consumed);
      });
  }
}

/** The elixirs from this level up to the first level without any. */
function kindsFrom(level: number): VeinPointItemVo[] {
  const kinds = VeinModule.ins.veinItemByLevel(level);
  return kinds.length > 0 ? [...kinds, ...kindsFrom(level + 1)] : [];
}
