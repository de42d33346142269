import { battleBar } from '#battle/view/bars/BattleProgressBar';
import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyTargetType } from '#model/fly/flyTypes';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';

const ENERGY_X = { from: -159, to: 134 };
const TIME_X = { from: -151, to: 133.1 };

const DarkSingleProgressViewH = bind(
  CBaseView,
  {
    timeTF: label('', { x: -12, y: 56, ...ON_PICTURE }),
    grooveImg: image('battle_groove', { x: -12, y: 18, w: 301, h: 32, stretch: true }),
    progressBar: battleBar('battle_mp', { x: -12, y: 18, w: 293, h: 24 }),
    timeGrooveImg: image('battle_groove', { x: -9, y: -18, w: 292, h: 12, stretch: true }),
    timeBar: image('ui_emblem_hourglass', { x: TIME_X.from, y: -18, w: 32, h: 32 }),
    bossDiscImg: image('battle_disc', { x: 144, y: 18, w: 56, h: 56 }),
    bossImg: image('ui_emblem_oni', { x: 144, y: 18, w: 44, h: 44 }),
    posNode: image('dream_spark', { x: ENERGY_X.from, y: 18, w: 48, h: 48 }),
    energyTF: label('', { x: -12, y: 18, size: TypeSize.small, bold: true, ...ON_PICTURE }),
  },
  { w: 344, h: 152 },
);

/** The energy that brings the boss, and the time that is left to gather it. */
@component('DarkSingleProgressView')
export class DarkSingleProgressView extends DarkSingleProgressViewH {
  private currentProgress = 0;
  private lastSecond = -1;

  init(): void {
    this.currentProgress = 0;
    this.lastSecond = -1;
    this.addProgress(0);
    this.fill();
    this.updateCDTime(0);
  }

  get maxProgress(): number {
    return DarkSingleBattleMgr.ins.single?.bossUnlockScore ?? 0;
  }

  get isMax(): boolean {
    return this.currentProgress >= this.maxProgress;
  }

  /** The marker goes ahead, for the energy to fly to; `fill` follows it. */
  addProgress(amount: number): void {
    this.currentProgress += amount;
    this.posNode.x = between(ENERGY_X, this.share);
    CommonFlyEffect.setTarget(FlyTargetType.DARK_SINGLE_PROGRESS, this.posNode);
  }

  fill(): void {
    this.progressBar.rate = this.share;
    this.energyTF.text = `${Math.floor(100 * this.share)}%`;
  }

  updateCDTime(elapsedMs: number): void {
    const second = Math.floor(elapsedMs / 1000);
    const duration = DarkSingleBattleMgr.ins.single?.duration;
    if (second <= this.lastSecond || !duration) return;
    this.lastSecond = second;
    this.timeBar.x = between(TIME_X, Math.min(1, second / duration));
    this.timeTF.text = DateUtil.chineseCountDown2(1000 * Math.max(0, duration - second));
  }

  private get share(): number {
    return this.isMax ? 1 : this.currentProgress / this.maxProgress;
  }
}

function between({ from, to }: { from: number; to: number }, share: number): number {
  return from + (to - from) * share;
}
