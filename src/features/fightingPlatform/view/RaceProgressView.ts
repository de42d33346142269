import { BattleSeries } from '#battle/view/room/BattleSeries';
import { component } from '#engine/scene/ClassRegistry';
import { pageArrows, showArrows } from '#features/gifts/view/pageArrows';
import { BRACKET_SIZE, type BracketMatch, winnerOf } from '#features/tournament/bracket';
import { BracketOfEight } from '#features/tournament/view/BracketOfEight';
import { serverName } from '#model/player/serverName';
import { FightingPlatformTimeSettingLO } from '#tables/fightingPlatform/FightingPlatformTimeSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, row, tabs, view } from '#ui/layout/pieces';
import { FightingPlatformModule, isForThirdPlace } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import {
  FINAL_ROUNDS,
  GROUP_ROUNDS,
  FightingPlatformPhase as Phase,
  ROUND_TABS,
  type RoundTab,
} from '../FightingPlatformPhase';
import { descOf } from '../PlatformTimetable';
import { addressesOf } from '../race/OwnRaceRecordWin';
import type { RaceMatch } from '../records';
import { PlatformButtons } from './PlatformButtons';

const RaceProgressViewH = bind(
  CBaseView,
  {
    tabBar: tabs(['小组赛', '总决赛'], { w: 400 }),
    titleTF: label('', { h: 48, size: TypeSize.large, color: Look.cinnabar }),
    bracket: view(() => BracketOfEight, { grow: true }),
    footBox: row(
      { w: 624, h: 136, gap: 16 },
      {
        buttons: view(() => PlatformButtons),
        pageBox: row(
          { grow: true, h: 72, gap: 16, live: true },
          {
            dotsTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
            thirdTF: label('季军', { size: TypeSize.large, color: Look.cinnabar }),
            thirdNameTF: label(''),
            thirdBtn: button('战报', { w: 96, h: 72 }),
          },
        ),
      },
    ),
    ...pageArrows(76),
  },
  { gap: 4, justify: 'start' },
);

/** The brackets of the season, or before it those of the last one: a group of eight, or the final rounds. */
@component('RaceProgressView')
export class RaceProgressView extends RaceProgressViewH {
  private group = 1;
  private readonly replay = new BattleSeries();

  override onInit(): void {
    this.tabBar.selectHandler = () => this.choose(1);
  }

  override regView(): void {
    const { INFO, RESULTS, STEP } = FightingPlatformMsg;
    this.regViewFun(FightingPlatformModule.ins, RESULTS, this.draw);
    this.regViewFun(FightingPlatformModule.ins, [INFO, STEP], () => this.choose(this.group));
  }

  override onShow(): void {
    this.addClick(this.leftBtn, () => this.choose(this.group - 1));
    this.addClick(this.rightBtn, () => this.choose(this.group + 1));
  }

  /** Begins with the rounds that are fought now. */
  onUpdate(): void {
    this.tabBar.selectIndex = FightingPlatformModule.ins.phase?.isBefore(Phase.SECOND_GUESS) ? 0 : 1;
    this.choose(1);
  }

  private get tab(): RoundTab {
    return ROUND_TABS[this.tabBar.selectIndex] ?? GROUP_ROUNDS;
  }

  private get isFormer(): boolean {
    const { phase } = FightingPlatformModule.ins;
    return !phase || phase.isBefore(Phase.PREPARE_END) || phase === Phase.CLEAR;
  }

  private choose(group: number): void {
    if (!this.visible) return;
    this.group = group;
    this.draw();
    FightingPlatformModule.ins.askRaces(this.tab, group, this.isFormer);
  }

  private draw(): void {
    const { tab, group, isFormer } = this;
    const { phase, races, formerRaces } = FightingPlatformModule.ins;
    const shown = isFormer ? tab[2] : (tab.filter((round) => !phase?.isBefore(round)).at(-1) ?? tab[0]);
    const isFinals = tab !== GROUP_ROUNDS;
    const groups = isFinals ? 1 : roundSize(tab[0]) / BRACKET_SIZE;
    const book = isFormer ? formerRaces : races;
    const matches = tab.map((round) => (shown.isBefore(round) ? [] : book.matchesOf(round, group)));
    const isThird = (match: RaceMatch) => isFinals && isForThirdPlace(match);

    const name = `${isFormer ? '上赛季' : ''}${descOf(shown)}`;
    this.titleTF.text = isFinals ? name : `第${group}组 · ${name}`;
    this.dotsTF.text = Array.from({ length: groups }, (_, index) => (index + 1 === group ? '●' : '○')).join(' ');
    this.dotsTF.node.visible = !isFinals;
    showArrows(this, group - 1, groups);
    const rounds = matches.map((list, index) => list.filter((match) => index < 2 || !isThird(match)));
    this.bracket.show(
      rounds.map((round) => round.map((match) => this.bracketMatch(match))),
      [...tab, isFinals ? undefined : FINAL_ROUNDS[0]].map(leftIn),
    );
    this.showThird(isFinals, matches[2]?.find(isThird));
  }

  private showThird(isFinals: boolean, match: RaceMatch | undefined): void {
    const third = match && this.bracketMatch(match);
    const names = third?.sides.map(({ player }) => player?.name ?? '轮空').join(' 对 ');
    this.thirdTF.node.visible = this.thirdNameTF.node.visible = isFinals;
    this.thirdNameTF.text = winnerOf(third)?.player?.name ?? names ?? '待定';
    this.thirdBtn.visible = !!third?.onReplay;
    this.setTap(third?.onReplay, this.thirdBtn);
  }

  private bracketMatch({ attackerShowVo, defenderShowVo, end, attackerWin, roundResults }: RaceMatch): BracketMatch {
    const reports = addressesOf(roundResults);
    return {
      sides: [sideOf(attackerShowVo), sideOf(defenderShowVo)],
      isOver: end,
      isAttackerWin: !!attackerWin,
      onReplay: end && reports.length > 0 ? () => this.replay.replayAll(reports) : undefined,
    };
  }
}

const sideOf = (player: RaceMatch['attackerShowVo']) => (player ? { player, notes: [serverName(player.id)] } : {});

function roundSize(phase: Phase | undefined): number {
  return FightingPlatformTimeSettingLO.get(phase?.name ?? '')?.round ?? 0;
}

/** How many players are left when a round begins; after the last round, the champion. */
function leftIn(round: Phase | undefined): string {
  const size = roundSize(round);
  if (!round) return '冠军';
  return size === 2 ? '决赛' : `${size}强`;
}
