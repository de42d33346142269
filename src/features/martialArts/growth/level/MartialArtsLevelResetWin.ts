import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { QualityUtil } from '#model/quality/QualityUtil';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { type Refund, RefundWin } from '../view/RefundWin';

/** Takes a card back to its first level and stage. */
@component('MartialArtsLevelResetWin')
export class MartialArtsLevelResetWin extends RefundWin {
  static openFor(card: MartialArtsVoData): void {
    if (card.level <= 1) App.tips.toast('当前等级为1，无需重生！');
    else MartialArtsLevelResetWin.openUI(card.onlyId);
  }

  protected refundOf({ onlyId, baseLo, starQuality, upgradVo }: MartialArtsVoData): Refund {
    const color = QualityUtil.getQuailtyColor(starQuality);
    const stroke = QualityUtil.getQuailtyStrokeColor(starQuality);
    const name = `<outline color=${stroke} width=2><color=${color}>${baseLo.name}</color></outline>`;
    const except = upgradVo.hasSpentCards() ? '（突破所耗功法除外）' : '';
    return {
      title: '重生',
      text: `${name}重生为${upgradVo.minLevelLo()?.id ?? 1}级，100%返还升级、升阶材料${except}`,
      rewards: upgradVo.backRewards(),
      send: () => MartialArtsNetCmd.ins.reset([onlyId]),
    };
  }
}
