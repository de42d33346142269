import { component } from '#engine/scene/ClassRegistry';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { ChampionView } from './ChampionView';
import { KingBattleModule } from './KingBattleModule';
import { KingBattleMsg } from './KingBattleMsg';
import { KingBattleNetCmd } from './KingBattleNetCmd';

const SeekwayWorshipViewH = bind(CBaseView, {
  headingTF: title('本届最强妖神', { wcenterX: 0, wbottom: 820, color: Look.gold, stroke: Look.ink }),
  championView: view(() => ChampionView, { wcenterX: 0, wbottom: 200 }),
  worshipBtn: button(
    '朝拜',
    { main: true, wcenterX: 0, wbottom: 88, w: 280 },
    { worshipRed: redPoint(RedPointId.KING_BATTLE_WORSHIP) },
  ),
  timesTF: label('', { ...ON_PICTURE, wcenterX: 0, wbottom: 40 }),
  countTF: label('', { ...ON_PICTURE, wcenterX: 0, wbottom: 4, size: TypeSize.small }),
});

/** The champion of the player's group, who is worshipped for some days. */
@component('SeekwayWorshipView')
export class SeekwayWorshipView extends SeekwayWorshipViewH {
  override regView(): void {
    this.regViewFun(KingBattleModule.ins, KingBattleMsg.HONOURS, this.draw);
  }

  override onShow(): void {
    this.addClick(this.worshipBtn, () => KingBattleNetCmd.ins.worship(KingBattleModule.ins.champion));
  }

  onUpdate(): void {
    KingBattleModule.ins.askRankingAgain();
    this.draw();
  }

  private draw(): void {
    const { champion, worshipsLeft } = KingBattleModule.ins;
    this.championView.show(champion);
    this.worshipBtn.visible = this.timesTF.visible = !!champion;
    this.timesTF.text = `今日剩余次数：${worshipsLeft}`;
    this.countTF.text = champion ? `已受朝拜${champion.beWorshipTimes ?? 0}次` : '';
  }
}
