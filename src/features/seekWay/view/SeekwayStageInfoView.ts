import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { SeekWaySplitGroupConfigLO } from '#tables/seekWay/SeekWaySplitGroupConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, countdown, label, row } from '#ui/layout/pieces';
import { KingBattleModule } from '../kingBattle/KingBattleModule';
import { KingBattleMsg } from '../kingBattle/KingBattleMsg';
import { descOf } from '../kingBattle/KingBattleTimetable';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekWayStage, STAGE_NAMES } from '../SeekWayStage';
import { SeekwayAreaWin } from './SeekwayAreaWin';

const SeekwayStageInfoViewH = bind(
  CBaseView,
  {
    plateBox: backed(
      row(
        { w: 688, h: 80, gap: 16, pad: [0, 8, 0, 24] },
        {
          textBox: column(
            { w: 504, gap: 0, align: 'start' },
            {
              stageBox: row(
                { gap: 16 },
                {
                  seasonTF: label('', { w: 184, align: 'left', color: Look.gold }),
                  dateTF: label('', { w: 304, align: 'left', color: Look.paper }),
                },
              ),
              timeTF: countdown('$1', { w: 496, align: 'left', size: TypeSize.small, color: Look.paper }),
            },
          ),
          areaBtn: button('分组', { w: 136, h: 72 }),
        },
      ),
      LookPicture.plate,
    ),
  },
  { w: 688, h: 80 },
);

/** Which season this is, what runs now and how long. It looks the same in every stage. */
@component('SeekwayStageInfoView')
export class SeekwayStageInfoView extends SeekwayStageInfoViewH {
  override regView(): void {
    this.regViewFun(SeekWayModule.ins, [SeekWayMsg.UPDATE_STAGE, SeekWayMsg.INFO], this.refresh);
    this.regViewFun(KingBattleModule.ins, [KingBattleMsg.PHASE, KingBattleMsg.STEP], this.refresh);
  }

  override onShow(): void {
    this.timeTF.format = (left) => DateUtil.chineseCountDown2(left, false);
    this.addClick(this.areaBtn, () => SeekwayAreaWin.openUI());
    this.refresh();
  }

  private refresh(): void {
    const { group, season, stage, endTime } = SeekWayModule.ins;
    const isKingBattle = stage === SeekWayStage.KING_BATTLE_SEMI || stage === SeekWayStage.KING_BATTLE_WORSHIP;
    const { timetable, login } = KingBattleModule.ins;
    const { countdown: king } = timetable;
    const isIn = isKingBattle && login?.canJoin;
    const round = isKingBattle && timetable.phase?.isRound ? `${descOf(timetable.phase)} ` : '';
    this.seasonTF.text = `${SeekWaySplitGroupConfigLO.get(group)?.name ?? ''}-第${season}届`;
    this.dateTF.text = stage ? `当前阶段：${STAGE_NAMES[stage]}${isIn ? '（已入围）' : ''}` : '';
    this.timeTF.setTemplate(`${round}${isKingBattle ? king.caption : '剩余时间'}: $1`);
    this.timeTF.set(isKingBattle ? king.endTime : endTime);
  }
}
