import { BattleWinTemplate } from '#battle/view/results/view/BattleWinTemplate';
import { ResultScene } from '#battle/view/results/view/ResultScene';
import { component } from '#engine/scene/ClassRegistry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { functionTitle } from '#model/gainWay/functionTitle';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, title, view } from '#ui/layout/pieces';
import { ON_NIGHT } from '../../../recruit/view/pieces';
import { damageOf } from '../ThemeTrialParser';

const ThemeTrialResultWinH = bind(ResultScene, {
  templateView: view(() => BattleWinTemplate, { x: 0, y: 48 }),
  nameTF: label('', { x: 0, y: 144, size: TypeSize.large, ...ON_NIGHT }),
  damageTF: title('', { x: 0, y: 64, w: 440, size: 56, color: '#ffd76a', stroke: Look.ink }),
  newImg: image('seal_新纪录', { x: 264, y: 72, w: 80, h: 88, angle: 12 }),
  bestTF: label('', { x: 0, y: -16, ...ON_NIGHT }),
  firstTF: label('', { x: 0, y: -64, ...ON_NIGHT }),
});

/** The damage of a trial, beside the best of the day and that of the first in the ranking. */
@component('ThemeTrialResultWin')
export class ThemeTrialResultWin extends ThemeTrialResultWinH {
  override regView(): void {
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.showFirst);
  }

  override onRefresh(): void {
    const { config } = this;
    if (!config) return;
    const damage = damageOf(config.moduleObj);
    const bestBefore = damageOf(config.aditionData);
    this.templateView.setData(config);
    this.templateView.viewBox.visible = false;
    this.nameTF.text = functionTitle(UiId.THEME_TRIAL);
    this.damageTF.text = `本次伤害 ${StringUtil.num2Wan(damage)}`;
    this.newImg.visible = damage > bestBefore;
    this.bestTF.text = `今日最高：${StringUtil.num2Wan(Math.max(bestBefore, damage))}`;
    RankingModule.ins.getRanking(RankType.THEME_TRIAL, 1);
    this.showFirst();
  }

  private showFirst(): void {
    const [first] = RankingModule.ins.getRankingTopX(RankType.THEME_TRIAL, 1);
    this.firstTF.text = `榜首伤害：${StringUtil.num2Wan(first?.value ?? 0)}`;
  }
}
