import { component } from '#engine/scene/ClassRegistry';
import { type Refund, RefundWin } from '../../growth/view/RefundWin';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';

/** Takes a card out of its camp. */
@component('MartialArtsGoodOrEvilResetWin')
export class MartialArtsGoodOrEvilResetWin extends RefundWin {
  protected refundOf({ onlyId, campVo }: MartialArtsVoData): Refund {
    return {
      title: '正邪重置',
      text: `退出${campVo.baseLo?.name ?? ''}，返还修炼所用的材料`,
      rewards: campVo.backRewards(),
      costs: campVo.rollbackLo()?.costItems,
      isBlank: campVo.isNeverCamp(),
      send: () => MartialArtsNetCmd.ins.campReset(onlyId),
    };
  }
}
