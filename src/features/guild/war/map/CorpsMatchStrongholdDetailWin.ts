import { component } from '#engine/scene/ClassRegistry';
import { viewGuild } from '#features/ranking/ranked';
import { milestoneBar } from '#model/claim/pieces';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CorpsMathJoinBuffConfigLO } from '#tables/guildWar/CorpsMathJoinBuffConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, label, richText, title, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsModule } from '../../CorpsModule';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { bonusesOf, bonusMarkup } from '../warTexts';
import { BonusTips } from './BonusTips';
import { closeWithRound } from './closeWithRound';

const stressed = (text: string) => `<color=${Look.cinnabar}>${text}</color>`;
const HINT = `根据${stressed('本轮参赛人数')}<br/>可在下一轮中激活${stressed('全军出击加成效果')}`;

const CorpsMatchStrongholdDetailWinH = bind(
  CBaseWin,
  {
    titleTF: title('全军出击'),
    teamTF: label('队伍信息', { color: Look.fadedInk }),
    guildBox: box(
      { w: 560, h: 144 },
      {
        flagView: view(() => CorpsFlagBaseCell, { x: -208, y: 0 }),
        nameTF: title('', { x: -128, y: 28, w: 368, align: 'left', color: Look.cinnabar }),
        numTF: label('', { x: -128, y: -24, w: 368, align: 'left' }),
      },
    ),
    detailTF: label('加成详情', { color: Look.fadedInk }),
    descTF: richText('', { w: 544 }),
    hintTF: richText('', { w: 544, h: 72, align: 'center' }),
    joinBar: milestoneBar({ w: 560, h: 64 }),
  },
  { gap: 20 },
);

/** The more members attack in a round, the stronger all are in the next. */
@component('CorpsMatchStrongholdDetailWin')
export class CorpsMatchStrongholdDetailWin extends CorpsMatchStrongholdDetailWinH {
  override regView(): void {
    closeWithRound(this);
    this.regViewFun(CorpsMatchModule.ins, Object.values(CorpsMatchMsg), this.draw);
  }

  override onShow(): void {
    this.hintTF.text = HINT;
    this.addClick(this.flagView, () => viewGuild(CorpsModule.ins.corpsId));
    this.draw();
  }

  private draw(): void {
    const { own } = CorpsMatchModule.ins;
    const rows = CorpsMathJoinBuffConfigLO.getAll();
    const count = own.joinPlayers.length;
    const bonuses = bonusesOf(own.joinBuffLo);
    this.flagView.setMy();
    this.nameTF.text = CorpsModule.ins.corpsName;
    this.numTF.text = `本轮参赛人数:${count}/${CorpsModule.ins.memberNum}`;
    this.descTF.text = `本轮全军出击加成:${bonuses.length > 0 ? bonusMarkup(bonuses) : '未激活'}`;
    this.joinBar.show(
      count,
      rows.map(({ id: threshold }) => ({ threshold, text: `${threshold}人` })),
    );
    for (const [index, row] of rows.entries()) {
      const dot = this.joinBar.markerAt(index);
      dot?.setTap(() => TipsMgr.show(dot, BonusTips, '下一轮加成:', bonusMarkup(bonusesOf(row))));
    }
  }
}
