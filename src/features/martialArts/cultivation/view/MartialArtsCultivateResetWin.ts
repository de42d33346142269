import { component } from '#engine/scene/ClassRegistry';
import { type Refund, RefundWin } from '../../growth/view/RefundWin';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { CultivationNetCmd } from '../CultivationNetCmd';

/** Takes a card back to the first tier of its line. */
@component('MartialArtsCultivateResetWin')
export class MartialArtsCultivateResetWin extends RefundWin {
  protected refundOf({ onlyId, cultivationVo }: MartialArtsVoData): Refund {
    return {
      title: '潜修重置',
      text: '潜修回到最初，返还所用的全部素材',
      rewards: cultivationVo.materialBackRewards(),
      costs: cultivationVo.tierLo?.backCosts,
      isBlank: cultivationVo.isNeverCultivate(),
      send: () => CultivationNetCmd.ins.back(onlyId),
    };
  }
}
