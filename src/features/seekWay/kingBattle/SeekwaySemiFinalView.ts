import { component } from '#engine/scene/ClassRegistry';
import type { BracketMatch, BracketSide } from '#features/tournament/bracket';
import { BracketOfEight } from '#features/tournament/view/BracketOfEight';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { StringUtil } from '#framework/StringUtil';
import { serverName } from '#model/player/serverName';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { button, image, view } from '#ui/layout/pieces';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayStage } from '../SeekWayStage';
import { KingBattleModule } from './KingBattleModule';
import { KingBattleMsg } from './KingBattleMsg';
import { KingBattleNetCmd } from './KingBattleNetCmd';
import { KingBattlePhase, type PhaseTab } from './KingBattlePhase';
import { RoundSelector } from './RoundSelector';
import type { KingMatch } from './records';
import { SeekwayBetRecordWin } from './SeekwayBetRecordWin';
import { SeekwayChallengeDetailWin } from './SeekwayChallengeDetailWin';

const SeekwaySemiFinalViewH = bind(CBaseView, {
  sheetImg: image(LookPicture.window, { wcenterX: 0, wtop: 72, wbottom: -12, w: 716, stretch: true }),
  selector: view(() => RoundSelector, { wcenterX: 0, wtop: 2 }),
  bracket: view(() => BracketOfEight, { wcenterX: 0, wtop: 112, wbottom: 24 }),
  betBtn: button('竞猜', { main: true, x: 0, y: 0, w: 152 }, { betRed: redPoint(RedPointId.KING_BATTLE_GUESS) }),
});

/** The bracket of the king battle, one group of eight at a time. */
@component('SeekwaySemiFinalView')
export class SeekwaySemiFinalView extends SeekwaySemiFinalViewH {
  /** The tab and the group whose matches the bracket shows. */
  private shown: readonly [PhaseTab, number] | undefined;

  override onInit(): void {
    this.selector.onChoose = () => this.ask();
    this.bracket.addBeside(this.betBtn);
  }

  override regView(): void {
    const model = KingBattleModule.ins;
    this.regViewFun(model, [KingBattleMsg.PHASE, KingBattleMsg.RESULTS], this.onUpdate);
    this.regViewFun(model, KingBattleMsg.STEP, this.showBetButton);
  }

  override onShow(): void {
    this.addClick(this.betBtn, () => SeekwayBetRecordWin.openUI(this.selector.group, this.selector.tab[0]));
  }

  /** Turns back to the rounds that are fought now. */
  onUpdate(): void {
    if (!this.visible) return;
    this.selector.beginAt(KingBattleModule.ins.currentPhase);
    this.ask();
  }

  onHideView(): void {
    this.shown = undefined;
  }

  private ask(): void {
    const { tab, group } = this.selector;
    // Each result and each round makes the matches unknown for a moment: the old ones stay until the answer comes.
    if (this.shown?.[0] === tab && this.shown[1] === group) this.showBetButton();
    else this.draw();
    KingBattleNetCmd.ins.getKingBattleRecord(tab[0], group, () => {
      // The celebration may have begun, or the player has chosen another group.
      const isWanted = this.selector.tab === tab && this.selector.group === group;
      if (isWanted && SeekWayModule.ins.stage === SeekWayStage.KING_BATTLE_SEMI) this.draw();
    });
  }

  private draw(): void {
    const { tab, group } = this.selector;
    const { book, timetable } = KingBattleModule.ins;
    this.shown = [tab, group];
    const rounds = tab.map((phase) => book.matchesOf(phase, group).map(bracketMatch));
    const next = timetable.nextOf(tab[2]);
    this.bracket.show(rounds, [...tab, next].map(leftIn));
    this.showBetButton();
  }

  private showBetButton(): void {
    this.betBtn.visible = KingBattleModule.ins.timetable.betting.isOpen;
  }
}

/** How many are left when a phase begins. */
function leftIn(phase: KingBattlePhase | undefined): string {
  const { round = 0 } = KingBattleTimeSettingLO.get(phase?.name ?? '') ?? {};
  if (phase === KingBattlePhase.STOP) return '冠军';
  return round ? `${round}强` : '';
}

function bracketMatch(match: KingMatch): BracketMatch {
  const { attackerShowVo, defenderShowVo, aBetAmount, dBetAmount, end, attackerWin, roundResults } = match;
  return {
    sides: [sideOf(attackerShowVo, aBetAmount), sideOf(defenderShowVo, dBetAmount)],
    isOver: end,
    isAttackerWin: !!attackerWin,
    onReplay: end && roundResults?.length ? () => SeekwayChallengeDetailWin.openUI(match) : undefined,
  };
}

function sideOf(player: KingMatch['attackerShowVo'], coins = 0): BracketSide {
  if (!player || Number(player.id) <= 0) return {};
  const popularity = `人气：${Math.floor(KingBattleModule.ins.getHot(coins))}`;
  return { player, power: StringUtil.num2Wan(player.score ?? 0), notes: [serverName(player.id), popularity] };
}
