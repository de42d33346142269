import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, medalButton, view } from '#ui/layout/pieces';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleDamageWin } from '../statistics/BattleDamageWin';
import { ResultCrest } from './ResultCrest';

/** The upper edge of the band that hangs under the crest. */
export const BAND_TOP = 216;

const ResultTemplateH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: BAND_TOP, anchorY: 1, w: 960, h: 400, stretch: true }),
    crestView: view(() => ResultCrest, { x: 0, y: BAND_TOP + 32 }),
    harmBtn: medalButton('统计', { emblem: 'histogram', x: 288, y: 0 }),
  },
  { w: 720, h: 880 },
);

/** What the bodies of victory and defeat have in common: the crest, a band under it, and the way to the statistics. */
export class ResultTemplate extends ResultTemplateH {
  protected config: BaseBattleResultConfig | null = null;

  override onInit(): void {
    this.addClick(this.harmBtn, () => BattleDamageWin.openUI(this.config?.reprot));
  }

  protected showResult(config: BaseBattleResultConfig, isWin: boolean): void {
    const row = config.battleSettingLO;
    this.config = config;
    this.bgImg.skin = isWin ? 'result_band_win' : 'result_band_fail';
    this.harmBtn.visible = !!row && ConditionMgr.checkCondition(row.harmBtnId);
    this.crestView.play(isWin);
  }

  protected setBandHeight(height: number): void {
    this.bgImg.h = height;
    this.harmBtn.y = BAND_TOP - height - 64;
  }
}
