import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { rewardRow } from '#model/cell/pieces';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop, redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, label, title, view } from '#ui/layout/pieces';
import { openRankRewards } from '../openRankRewards';
import { type RuneBoss, RuneBossModule, skyOf } from '../RuneBossModule';
import { RuneBossMsg } from '../RuneBossMsg';
import { RuneBossScene } from './RuneBossScene';
import { RuneBossSelectItem } from './RuneBossSelectItem';

const BESIDE = { y: 176, scale: 0.72 };

const RuneBossSelectSceneH = bind(CBaseScene, {
  bgImg: backdrop(),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  timeBox: backed(
    box({ x: 0, wtop: 136, w: 336, h: 44 }, { timeTF: label('', { x: 0, y: 0, w: 304, color: Look.paper }) }),
    LookPicture.plate,
  ),
  difficult3: view(() => RuneBossSelectItem, { x: -236, ...BESIDE }),
  difficult2: view(() => RuneBossSelectItem, { x: 236, ...BESIDE }),
  difficult1: view(() => RuneBossSelectItem, { x: 0, y: 160 }),
  sheetBox: backed(
    box(
      { x: 0, wbottom: 8, w: 704, h: 376 },
      {
        rewardTF: title('战利品', { x: 0, y: 140, color: Look.fadedInk, size: TypeSize.large }),
        list: rewardRow({ x: 0, y: 52, w: 640 }),
        restTF: label('', { x: 0, y: -28, color: Look.fadedInk }),
        challengeBtn: button(
          '挑战',
          { main: true, x: 0, y: -108, w: 280, h: 88, size: TypeSize.title },
          { redPointImg: redPoint('RUNE_BOSS') },
        ),
        detailBtn: button('排名奖励', { x: 244, y: -108, w: 168, h: 72 }),
        closeBtn: closeButton({ x: -284, y: -108 }),
      },
    ),
    LookPicture.window,
  ),
});

/** The rune bosses as cards: a tap turns them, and those that come today can be challenged. */
@component('RuneBossSelectScene')
export class RuneBossSelectScene extends RuneBossSelectSceneH {
  private place = 0;

  override onInit(): void {
    this.addClick(this.difficult2, () => this.turn(1));
    this.addClick(this.difficult3, () => this.turn(-1));
    this.addClick(this.challengeBtn, this.openBoss);
    this.addClick(this.detailBtn, () => this.selected && openRankRewards(this.selected.id));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    const { RUNE_BOSS_CHALLENGE, RUNE_BOSS_CHALLENGE_TIMES, RUNE_BOSS_END } = RuneBossMsg;
    this.regViewFun(RuneBossModule.ins, [RUNE_BOSS_CHALLENGE, RUNE_BOSS_CHALLENGE_TIMES], this.showSelected);
    this.regViewFun(RuneBossModule.ins, RUNE_BOSS_END, this.begin);
  }

  override onShow(): void {
    this.titleView.setData(UiId.RUNE_BOSS);
    this.begin();
  }

  getchallengeBtn(): Button {
    return this.challengeBtn;
  }

  /** Whether the one in front can be fought. */
  isSelectChallenge(): boolean {
    return !!this.selected && RuneBossModule.ins.isCanBattle(this.selected);
  }

  /** For guides: the first card whose boss can be fought. */
  challengeItem(): RuneBossSelectItem | undefined {
    return [this.difficult1, this.difficult2, this.difficult3].find(
      ({ boss }) => boss && RuneBossModule.ins.isCanBattle(boss),
    );
  }

  private get selected(): RuneBoss | undefined {
    return RuneBossModule.ins.bossList[this.place];
  }

  private openBoss(): void {
    if (this.selected && RuneBossModule.ins.IsTimeOpen(true)) RuneBossScene.openUI(this.selected);
  }

  /** Begins with a boss of today in front. */
  private begin(): void {
    const { bossList } = RuneBossModule.ins;
    const due = bossList.findIndex((boss) => RuneBossModule.ins.isCanBattle(boss));
    if (due >= 0) this.place = due;
    this.timeTF.text = RuneBossModule.ins.openTimeDesc;
    this.turn(0);
  }

  private turn(step: number): void {
    const { bossList } = RuneBossModule.ins;
    const at = (offset: number) => (this.place + offset + bossList.length) % bossList.length;
    if (bossList.length === 0) return;
    this.place = at(step);
    for (const [card, offset] of [
      [this.difficult1, 0],
      [this.difficult2, 1],
      [this.difficult3, -1],
    ] as const) {
      const boss = bossList[at(offset)];
      if (boss) card.Show(boss, offset === 0);
    }
    this.showSelected();
    GuideMgr.ins.upDis();
  }

  private showSelected(): void {
    const { selected } = this;
    const canFight = this.isSelectChallenge();
    this.challengeBtn.visible = this.detailBtn.visible = canFight;
    this.restTF.text = canFight ? `今日剩余挑战 ${RuneBossModule.ins.residueTimes} 次` : (selected?.openDesc ?? '');
    if (selected) this.bgImg.skin = skyOf(selected);
    this.list.array = selected?.rewards?.list;
  }
}
