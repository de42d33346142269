import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, richText, title } from '#ui/layout/pieces';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import type { WarLine } from '../records';
import { showLatest } from '../showLatest';
import { lineMarkup } from '../warTexts';
import { closeWithRound } from './closeWithRound';

const CorpsMatchReportLineH = bind(
  CBaseView,
  {
    timeTF: label('', { x: -256, y: 36, w: 512, size: TypeSize.small, color: Look.fadedInk, align: 'left' }),
    descTF: richText('', { x: -256, y: -14, w: 512, anchorX: 0, align: 'left' }),
  },
  { frame: 'card', w: 560, h: 128 },
);

/** An attack of the round, by either guild. */
@component('CorpsMatchReportLine')
class CorpsMatchReportLine extends CorpsMatchReportLineH {
  setData(line: WarLine): void {
    this.timeTF.text = DateUtil.timestamp2Chinese(line.time);
    this.descTF.text = lineMarkup(line);
  }
}

const CorpsMatchReportWinH = bind(CBaseWin, {
  titleTF: title('战况'),
  list: list(() => CorpsMatchReportLine, { h: 800, empty: '两军对峙，尚未交锋' }),
});

/** All attacks of the round, the latest first. */
@component('CorpsMatchReportWin')
export class CorpsMatchReportWin extends CorpsMatchReportWinH {
  override regView(): void {
    closeWithRound(this);
    this.regViewFun(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_MATH_INFO, this.ask);
  }

  override onShow(lines: readonly WarLine[]): void {
    this.list.scrollTo(0);
    this.show(lines);
  }

  /** Asks for the attacks anew: there was another one. */
  private ask(): void {
    CorpsMatchNetCmd.ins.viewRecord((lines) => this.show(lines), true);
  }

  private show(lines: readonly WarLine[]): void {
    const latestFirst = [...lines].sort((a, b) => b.time - a.time);
    showLatest(this.list, latestFirst);
  }
}
