import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { SeekWayValueConfigLO } from '#tables/seekWay/SeekWayValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, label, row, scroll, title } from '#ui/layout/pieces';
import { SeekwayAreaWin } from './SeekwayAreaWin';
import { SeekwayRewardWin } from './SeekwayRewardWin';

const SeekwayPreviewViewH = bind(CBaseView, {
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 24, w: 640, h: 664, gap: 20, pad: [48, 40, 40, 40] },
      {
        headingTF: title('群英将至，问道在即', { color: Look.ink }),
        descTF: label('积分阶段向同组高手挑战，积分最高者进入巅峰对决，胜者受万人朝拜。', {
          wrap: true,
          color: Look.fadedInk,
        }),
        rewardTF: label('本届奖励', { size: TypeSize.large }),
        rewardPanel: scroll({ w: 400, h: 240 }, { rewardList: rewardRow() }),
        levelTF: label('', { color: Look.cinnabar }),
        buttonBox: row({ gap: 24 }, { checkBtn: button('查看分组'), moreBtn: button('全部奖励', { main: true }) }),
      },
    ),
    LookPicture.window,
  ),
});

/** Before the season's first fight: what it brings, and who meets whom. */
@component('SeekwayPreviewView')
export class SeekwayPreviewView extends SeekwayPreviewViewH {
  override onShow(): void {
    this.addClick(this.checkBtn, () => SeekwayAreaWin.openUI());
    this.addClick(this.moreBtn, () => SeekwayRewardWin.openUI());
  }

  onUpdate(): void {
    const { PERVIEW_REWARD, OPEN_CONDITION } = SeekWayValueConfigLO;
    const level = ConditionSettingLO.get(OPEN_CONDITION)?.conditions?.find(({ type }) => type === 'LEVEL');
    this.rewardList.array = PERVIEW_REWARD?.list;
    this.levelTF.fontColor = ConditionMgr.checkCondition(OPEN_CONDITION) ? Look.jade : Look.cinnabar;
    this.levelTF.text = level ? `${level.content}级可参加` : '';
  }
}
