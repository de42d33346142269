import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, progress, row, title } from '#ui/layout/pieces';
import { discountText, stageTargetArr } from '../bargainRules';
import type { CutResult } from '../records';

const CutAKnifeResultViewH = bind(CBaseWin, {
  titleTF: title('助力成功'),
  emblemImg: image('ui_emblem_sparkling-sabre', { w: 160, h: 160 }),
  cutTF: label('', { w: 560, size: TypeSize.title, color: Look.cinnabar }),
  cutResultTF: label('', { w: 560, color: Look.fadedInk }),
  stageBox: row({ gap: 16 }, { jinduImg: progress({ w: 400 }), stageTF: label('', { w: 88, size: TypeSize.large }) }),
  titleBox: row(
    { gap: 16, h: 80, live: true },
    { titleHintTF: label('获得称号', { color: Look.fadedInk }), titleRewardImg: image('', { scale: 0.75 }) },
  ),
});

/** What the player's cut has done for the owner, and the title that it may have earned. */
@component('CutAKnifeResultView')
export class CutAKnifeResultView extends CutAKnifeResultViewH {
  static override openUI(activityId: number, result: CutResult): void {
    App.gui.openUI(CutAKnifeResultView, LayerType.BATTLE_UP, false, false, null, activityId, result);
  }

  override onRefresh(activityId: number, { cut, curPrice, rewardResults }: CutResult): void {
    const fullPrice = CutAKnifeConfigLO.get(activityId)?.originalPrice?.amount ?? curPrice.amount;
    const total = fullPrice - (curPrice.amount - cut);
    const stages = stageTargetArr(activityId);
    const next = stages.find(({ targetPrice }) => targetPrice > total) ?? stages.at(-1);
    const reward = rewardResults?.[0];
    const picture = reward && TitleConfigLO.get(reward.code)?.url;
    this.cutTF.text = `少侠好刀法！ 砍掉了${cut}元宝`;
    this.cutResultTF.text = `累计已砍${total}元宝`;
    this.stageBox.visible = !!next;
    if (next) {
      this.stageTF.text = discountText(next.discount);
      this.jinduImg.progress = total < next.targetPrice ? total / next.targetPrice : 1;
    }
    this.titleBox.visible = !!picture;
    this.titleRewardImg.skin = picture ?? '';
    fitView(this.node);
  }
}
