import { Layout } from '#engine/layout/Layout';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, image, medalButton, view } from '#ui/layout/pieces';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleDamageWin } from '../statistics/BattleDamageWin';
import { ResultCrest } from './ResultCrest';

/** Upper edge of the band below the title. */
const BAND_TOP = 216;
/** The part of the band covered by the title, and the free space at its lower edge. */
const HEAD_ROOM = 88;
const FOOT_ROOM = 24;

const ResultTemplateH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: BAND_TOP, anchorY: 1, w: 960, h: 400, stretch: true }),
    crestView: view(() => ResultCrest, { x: 0, y: BAND_TOP + 32 }),
    viewBox: column({ x: 0, y: 0, w: 640, gap: 8, live: true }),
    harmBtn: medalButton('统计', { emblem: 'abacus', x: 288, y: 0 }),
  },
  { w: 720, h: 880 },
);

/**
 * Common base for the content of victories and defeats: the title, a band with the content of `viewBox`, and the button
 * for the statistics.
 */
export class ResultTemplate extends ResultTemplateH {
  protected config: BaseBattleResultConfig | null = null;
  protected readonly leastHeight: number = 0;

  override onInit(): void {
    this.addClick(this.harmBtn, () => BattleDamageWin.openUI(this.config?.countedReport));
  }

  protected showResult(config: BaseBattleResultConfig, isWin: boolean): void {
    const row = config.battleSettingLO;
    this.config = config;
    this.bgImg.skin = isWin ? 'result_band_win' : 'result_band_fail';
    this.harmBtn.visible = !!row && ConditionMgr.checkCondition(row.harmBtnId);
    this.crestView.play(isWin);
  }

  /** Adjusts the band's height to its content. */
  fitBand(): void {
    this.viewBox.getComponent(Layout)?.updateLayout();
    const height = Math.max(this.leastHeight, HEAD_ROOM + this.viewBox.h + FOOT_ROOM);
    this.bgImg.h = height;
    this.viewBox.y = BAND_TOP - (HEAD_ROOM + height - FOOT_ROOM) / 2;
    this.harmBtn.y = BAND_TOP - height - 64;
  }
}
