import { BattleSeries } from '#battle/view/room/BattleSeries';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { RewardStrip } from '#model/cell/RewardStrip';
import { PlayerModule } from '#model/player/PlayerModule';
import { FightingPlatformTimeSettingLO } from '#tables/fightingPlatform/FightingPlatformTimeSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, countdown, image, label, medalButton, row, view } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FINAL_ROUNDS, GROUP_ROUNDS, FightingPlatformPhase as Phase } from '../FightingPlatformPhase';
import { descOf, nextOf, RoundStep } from '../PlatformTimetable';
import type { OwnMatch } from '../records';
import { tierOf } from '../tierOf';
import { PlatformButtons } from '../view/PlatformButtons';
import { addressesOf, OwnRaceRecordWin, THIRD_PLACE_MATCH } from './OwnRaceRecordWin';
import { RaceSide } from './RaceSide';

const OwnRaceViewH = bind(
  CBaseView,
  {
    roundBox: backed(
      column(
        { w: 608, gap: 4, pad: 16, live: true },
        {
          ruleTF: label('', { size: TypeSize.large, color: Look.cinnabar }),
          stageTF: label(''),
          timeTF: countdown('$1', { size: TypeSize.small }),
          stakeBox: row(
            { gap: 16 },
            {
              stakeTF: label('', { w: 272, align: 'right', color: Look.jade }),
              stakeStrip: view(() => RewardStrip, { w: 288 }),
            },
          ),
        },
      ),
      LookPicture.card,
    ),
    upperBox: box({ grow: true }),
    sideBox: row(
      { w: 624, gap: 16 },
      {
        ownSide: view(() => RaceSide),
        otherSide: view(() => RaceSide, {}, { isTurned: true }),
        raceStateImg: image('', { x: 0, y: 144, w: 88, h: 88 }),
      },
    ),
    lowerBox: box({ grow: true }),
    buttonBox: row(
      { w: 608, gap: 24, live: true },
      {
        buttons: view(() => PlatformButtons),
        reportBtn: medalButton('战报', { emblem: 'scroll-brush', isOnPaper: true }),
        deployBtn: button('调整阵容', { main: true, w: 240 }),
        viewBtn: button('观战', { main: true, w: 240 }),
        failDescTF: label('', { w: 240, color: Look.fadedInk }),
      },
    ),
  },
  { gap: 8 },
);

/** The player's own match of the round: both lineups, when it is fought, and how it ended. */
@component('OwnRaceView')
export class OwnRaceView extends OwnRaceViewH {
  private readonly replay = new BattleSeries();

  override regView(): void {
    const { INFO, OWN_MATCH, RESULTS, STEP } = FightingPlatformMsg;
    this.regViewFun(FightingPlatformModule.ins, [OWN_MATCH, RESULTS], this.draw);
    // The record also comes after a reconnection, when the match is to be asked for again.
    this.regViewFun(FightingPlatformModule.ins, [INFO, STEP], this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.deployBtn, this.openLineup);
    this.addClick(this.viewBtn, this.watch);
    this.addClick(this.reportBtn, () => OwnRaceRecordWin.openUI());
  }

  onUpdate(): void {
    if (!this.visible) return;
    FightingPlatformModule.ins.askOwnMatch();
    this.draw();
  }

  private draw(): void {
    const { ownMatch: match, isMatchStale, isOut, isForThird, timetable } = FightingPlatformModule.ins;
    const { round, step, raceCountdown } = timetable;
    const name = isForThird && round === Phase.BATTLE_1 ? THIRD_PLACE_MATCH : descOf(round);
    // A player beaten in the semi-final goes on, too.
    const isThirdNext = isForThird && round === Phase.BATTLE_2;
    this.ruleTF.text = `赛程：${name}（${dayText(timetable.dateOf(round))}）`;
    this.stageTF.text = isThirdNext ? `下一阶段：${THIRD_PLACE_MATCH}` : stageText();
    this.timeTF.setTemplate(`${isThirdNext ? `${THIRD_PLACE_MATCH}开始倒计时：` : raceCountdown.caption}$1`);
    this.timeTF.set(raceCountdown.endTime);

    // Until the match has been asked for again, nobody knows how it ended.
    const isOver = step === RoundStep.OVER && !isMatchStale;
    const hasWon = !!match && !!match.attackerWin === isAttackerOf(match);
    const hasLost = isOut || (isOver && !!match && !hasWon);
    this.showSides(match, isOut || isOver ? hasWon : undefined);
    if (hasLost) this.raceStateImg.skin = 'badge_败';
    else if (isOver && hasWon) this.raceStateImg.skin = round === Phase.BATTLE_1 ? '' : 'seal_晋级';
    else this.raceStateImg.skin = 'badge_战';
    const isEnd = hasLost && !isThirdNext;
    // Nothing follows the last match.
    const isCrowned = isOver && hasWon && round === Phase.BATTLE_1;
    this.failDescTF.text = isCrowned ? '战罢封刀，来届再会' : '止步于此，来届再战';
    this.showButtons(isEnd || isCrowned, step);
    this.showStake(isEnd, isOver && hasWon, isForThird);
  }

  /** The player stands at the left. `hasWon` is undefined until the match is decided. */
  private showSides(match: OwnMatch | undefined, hasWon: boolean | undefined): void {
    const { attacker, defender } = match ?? {};
    const [own, other] = isAttackerOf(match) ? [attacker, defender] : [defender, attacker];
    if (own) this.ownSide.show(own, hasWon === true);
    else this.ownSide.showOwn();
    if (other) this.otherSide.show(other, hasWon === false);
    else this.otherSide.showUnknown();
  }

  private showButtons(isEnd: boolean, step: RoundStep): void {
    const isLocked = step === RoundStep.LOCKED;
    this.viewBtn.visible = !isEnd && step === RoundStep.FIGHT;
    this.deployBtn.visible = !isEnd && !this.viewBtn.visible;
    this.deployBtn.gray = isLocked;
    this.deployBtn.text = isLocked ? '阵容已锁定' : '调整阵容';
    this.failDescTF.node.visible = isEnd;
  }

  /** What the round is about: a beaten player keeps the last of its places, a winner has the last one of the next. */
  private showStake(isEnd: boolean, hasWon: boolean, isForThird: boolean): void {
    const { ownMatch, timetable } = FightingPlatformModule.ins;
    const last = isEnd ? Phase.getTypeFromName(ownMatch?.stopPhase ?? '') : undefined;
    const players = FightingPlatformTimeSettingLO.get((last ?? timetable.round).name)?.round ?? 0;
    const [won, lost] = isForThird ? [3, 4] : [players / 2, players];
    const tier = tierOf(isEnd ? lost : won);
    this.stakeTF.text = `${isEnd ? '止步' : hasWon ? '已是' : '胜者即为'}${tier?.name ?? ''}，可得`;
    this.stakeStrip.array = tier?.rewards?.list;
  }

  private openLineup(): void {
    if (FightingPlatformModule.ins.timetable.step === RoundStep.LOCKED) App.tips.toast('阵容已锁定，静候开战');
    else MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY);
  }

  private watch(): void {
    const reports = addressesOf(FightingPlatformModule.ins.ownMatch?.roundResult);
    if (reports.length > 0) this.replay.replayAll(reports);
    else App.tips.toast('暂无战报');
  }
}

function isAttackerOf(match: OwnMatch | undefined): boolean {
  return !match || isSameId(match.attacker?.playerId, PlayerModule.ins.vo.id);
}

/** "03月07日" */
function dayText(time: number): string {
  const date = new Date(time);
  return `${DateUtil.padStart(date.getMonth() + 1)}月${DateUtil.padStart(date.getDate())}日`;
}

function stageText(): string {
  const { round, step, phase } = FightingPlatformModule.ins.timetable;
  if (step === RoundStep.FIGHT) return '对战阶段';
  if (step !== RoundStep.OVER) return '准备阶段';
  const isLast = round === GROUP_ROUNDS[2] || round === FINAL_ROUNDS[2];
  return isLast ? '比赛结束' : `下一阶段：${descOf(nextOf(phase))}`;
}
