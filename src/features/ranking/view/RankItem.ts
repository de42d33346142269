import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, stack } from '#ui/layout/pieces';
import { RankingModule } from '../RankingModule';
import { isCorpsEntry } from '../ranked';
import type { RankEntry } from '../records';

const TEXT = { size: TypeSize.small, color: Look.paper };

const RankItemH = bind(
  CBaseView,
  {
    rankBox: stack({ w: 36 }, { rankImg: image('', { w: 36, h: 36 }), rankTF: label('', { ...TEXT, w: 36 }) }),
    nameTF: label('', { ...TEXT, w: 128, align: 'left' }),
    valueTF: label('', { ...TEXT, w: 80, align: 'right', color: Look.gold }),
    costImg: image('', { w: 28, h: 28 }),
  },
  { flow: 'row', gap: 4, w: 288, h: 36, live: true },
);

/** One line of a summary of the best. */
@component('RankItem')
export class RankItem extends RankItemH {
  /** `costPicture` is the thing that the value counts. */
  setData(entry: RankEntry | undefined, costPicture = ''): void {
    const rank = entry?.rank ?? 0;
    this.rankImg.skin = entry && rank <= 3 ? `img_wf_phb_${rank}` : '';
    this.rankTF.text = rank > 3 ? `${rank}` : '';
    this.nameTF.text = (isCorpsEntry(entry) ? entry : RankingModule.ins.getPlayerVo(entry))?.name ?? '';
    this.valueTF.text = entry ? StringUtil.num2Wan(entry.value ?? 0) : '';
    this.costImg.skin = entry ? costPicture : '';
    this.costImg.visible = costPicture !== '';
  }
}
