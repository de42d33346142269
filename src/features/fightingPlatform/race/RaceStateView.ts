import { component } from '#engine/scene/ClassRegistry';
import { GroupFightingModule } from '#features/groupFighting/GroupFightingModule';
import { UNRANKED } from '#features/ranking/ranked';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, row, view } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FightingPlatformPhase as Phase } from '../FightingPlatformPhase';
import { tierOf } from '../tierOf';
import { PlatformButtons } from '../view/PlatformButtons';
import { type State, StatePage } from '../view/StatePage';
import { OwnRaceRecordWin } from './OwnRaceRecordWin';

const RaceStateViewH = bind(CBaseView, {
  page: view(() => StatePage, { grow: true, fill: true }),
  buttonBox: row(
    { w: 608, gap: 48, live: true },
    {
      buttons: view(() => PlatformButtons),
      toRaceBtn: button('前往论剑', { main: true, w: 240 }),
      reportBtn: button('我的战报', { main: true, w: 240 }),
    },
  ),
});

const strong = (text: string) => `<color=#b23a2e>${text}</color>`;

/** For a player without a match to fight: how to be admitted, or how far the player has come. */
@component('RaceStateView')
export class RaceStateView extends RaceStateViewH {
  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, [FightingPlatformMsg.STEP, FightingPlatformMsg.INFO], this.draw);
    followPlaces(this, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.toRaceBtn, () => MainUIMgr.ins.openFun(UiId.GROUP_FIGHTING));
    this.addClick(this.reportBtn, () => OwnRaceRecordWin.openUI());
  }

  onUpdate(): void {
    if (FightingPlatformModule.ins.phase === Phase.PREPARE) void GroupFightingModule.ins.askGloryRank();
    else FightingPlatformModule.ins.askRank();
    this.draw();
  }

  private draw(): void {
    if (!this.visible) return;
    const { phase, isAdmitted } = FightingPlatformModule.ins;
    this.toRaceBtn.visible = phase === Phase.PREPARE;
    this.reportBtn.visible = phase === Phase.STOP && isAdmitted;
    this.page.show(phase === Phase.PREPARE ? entryState() : phase === Phase.STOP ? resultState() : outsiderState());
  }
}

const condition = () =>
  `参赛条件：${strong(`每周六0点截止时，论剑台排名前${Setting.GROUP_FIGHTING_GLORY_RANK_SIZE}名可入围剑荡八荒`)}`;

function entryState(): State {
  const { groupFightingRank: rank, timetable } = FightingPlatformModule.ins;
  return {
    picture: 'big_seal_论剑',
    heading: '群雄逐鹿',
    text: `${condition()}<br/>当前论剑台排名：${strong(rank > 0 ? `第${rank}名` : UNRANKED)}<br/>夺得冠军可获：`,
    rewards: tierOf(1)?.rewards?.list,
    countdown: { caption: '距入围截止：', endTime: timetable.dateOf(Phase.PREPARE_END) },
  };
}

function outsiderState(): State {
  return {
    picture: 'big_seal_观战',
    heading: '本届未能入围',
    text: `${condition()}<br/>少侠仍可竞猜、观赛，来届再战。`,
  };
}

function resultState(): State {
  const { rank } = FightingPlatformModule.ins;
  const tier = tierOf(rank);
  return {
    picture: tier?.icon ?? 'big_seal_观战',
    heading: tier?.name ?? UNRANKED,
    text: tier ? `本届剑荡八荒，少侠名列第${rank}，结算时可获：` : '本届剑荡八荒已经落幕',
    rewards: tier?.rewards?.list,
  };
}
