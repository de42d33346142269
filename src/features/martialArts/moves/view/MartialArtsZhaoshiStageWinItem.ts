import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, richText, scroll } from '#ui/layout/pieces';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { MoveStageRow } from '../moveRows';

const MartialArtsZhaoshiStageWinItemH = bind(
  CBaseView,
  {
    stageTF: label('', { size: 36 }),
    panel: scroll({ align: 'start', live: true }, { descHtml: richText('', { w: 200 }) }),
    tipTF: label('尚无阶位加成', { x: 0, y: 0, color: Look.fadedInk }),
  },
  { frame: 'card', w: 248, h: 248, pad: [16, 24, 16, 24], gap: 8 },
);

/** What a move has at one stage. */
@component('MartialArtsZhaoshiStageWinItem')
export class MartialArtsZhaoshiStageWinItem extends MartialArtsZhaoshiStageWinItemH {
  setData(stage: number, lo: MoveStageRow | undefined): void {
    this.stageTF.text = `${stage}阶`;
    this.tipTF.visible = !lo;
    this.descHtml.text = MartialArtsUtil.desc(lo?.skillTag2Lv, lo?.attrs, Look.fadedInk, Look.jade);
    this.panel.scrollToTop();
  }

  setNextData(lo: MoveStageRow | undefined): void {
    this.visible = !!lo;
    this.stageTF.fontColor = Look.cinnabar;
    if (lo) this.setData(lo.stage, lo);
  }
}
