import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { WorshipPlace } from '#features/ranking/view/WorshipPlace';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { RewardStrip } from '#model/cell/RewardStrip';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, countdown, image, label, medalButton, row, title, view } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FightingPlatformNetCmd } from '../FightingPlatformNetCmd';
import { FightingPlatformPhase } from '../FightingPlatformPhase';
import { tierOf } from '../tierOf';
import { PlatformButtons } from './PlatformButtons';

const FightingPlatformMainViewH = bind(
  CBaseView,
  {
    podiumBox: box(
      { w: 624, h: 520 },
      {
        hillsImg: image('img_phb_banner', { x: 0, y: 16, w: 624, h: 488 }),
        headingTF: title('跨服排名 · 上届三甲', { x: 0, y: 196, ...ON_PICTURE }),
        topTwo: view(() => WorshipPlace, { x: -204, y: -40 }),
        topThree: view(() => WorshipPlace, { x: 204, y: -40 }),
        topOne: view(() => WorshipPlace, { x: 0, y: -8 }),
      },
    ),
    upperBox: box({ grow: true }),
    seasonBox: backed(
      column(
        { w: 608, gap: 8, pad: 24, live: true },
        {
          progressTF: label('', { size: TypeSize.large, color: Look.cinnabar }),
          timeDescTF: label(''),
          timeTF: countdown('$1', { size: TypeSize.small }),
          conditionTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
          rankTF: label('', { size: TypeSize.small, color: Look.jade }),
          qualificationDescTF: label('暂无参数资格', { color: Look.cinnabar }),
          prizeBox: row(
            { gap: 16 },
            { prizeTF: label('冠军可得', { color: Look.cinnabar }), prizeStrip: view(() => RewardStrip, { w: 352 }) },
          ),
        },
      ),
      LookPicture.card,
    ),
    lowerBox: box({ grow: true }),
    buttonBox: row(
      { w: 608, gap: 24 },
      {
        buttons: view(() => PlatformButtons),
        rewBtn: medalButton('奖励', { emblem: 'open-treasure-chest', isOnPaper: true }),
        deployBtn: button('防守阵容', { main: true, w: 240 }),
      },
    ),
  },
  { gap: 0 },
);

/** The front page: the best of last season, what is fought now, and the way to one's lineup. */
@component('FightingPlatformMainView')
export class FightingPlatformMainView extends FightingPlatformMainViewH {
  override regView(): void {
    const { STEP, INFO, WORSHIP } = FightingPlatformMsg;
    this.regViewFun(FightingPlatformModule.ins, [STEP, INFO, WORSHIP], this.draw);
  }

  override onShow(): void {
    this.addClick(this.rewBtn, () => CommonRankRewardWin.openUI([RankType.FIGHTING_PLATFORM]));
    this.addClick(this.deployBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
  }

  onUpdate(): void {
    FightingPlatformNetCmd.ins.getPreTop();
    this.prizeStrip.array = tierOf(1)?.rewards?.list;
    this.draw();
  }

  private draw(): void {
    const { timetable, phase, topRank, isAdmitted } = FightingPlatformModule.ins;
    const { name, span } = timetable.part;
    const { caption, endTime } = timetable.seasonCountdown;
    this.progressTF.text = `当前赛程：${name}`;
    const isDecided = !!phase && !phase.isBefore(FightingPlatformPhase.PREPARE_END);
    this.timeDescTF.text = `${isDecided ? '赛程' : '开启'}时间：${span}`;
    this.timeTF.setTemplate(`${caption}$1`);
    this.timeTF.set(endTime);
    this.conditionTF.text = `参赛条件：论剑台排名前${Setting.GROUP_FIGHTING_GLORY_RANK_SIZE}名可入围剑荡八荒`;
    this.rankTF.text = topRank > 0 ? `历届最高：第${topRank}名` : '历届最高：未上榜';
    this.qualificationDescTF.node.visible = isDecided && !isAdmitted;
    this.showBest();
  }

  private showBest(): void {
    const { formerBest, canWorship } = FightingPlatformModule.ins;
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      const { playerBaseVo: player, worshipNum = 0 } = formerBest[index] ?? {};
      const onWorship = () => player && FightingPlatformNetCmd.ins.worship(player.id);
      place.setRank(index + 1);
      place.setData({ player, count: worshipNum, canWorship: canWorship && !!player, onWorship });
    }
  }
}
