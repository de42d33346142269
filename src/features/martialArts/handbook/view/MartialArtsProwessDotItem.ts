import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import type { MasteryRow } from '../Masteries';

const MartialArtsProwessDotItemH = bind(
  CBaseView,
  {
    selectImg: image('art_ring_5', { x: 0, y: 16, w: 88, h: 88 }),
    iconImg: image('', { x: 0, y: 16, w: 60, h: 60 }),
    levelTF: label('', { x: 0, y: -40, size: TypeSize.small }),
  },
  { w: 88, h: 112 },
);

/** One level of a mastery, grey until it is activated. */
@component('MartialArtsProwessDotItem')
export class MartialArtsProwessDotItem extends MartialArtsProwessDotItemH {
  declare dataSource: MasteryRow;

  show(position: number, selectedLevel: number | undefined, onTap: (lo: MasteryRow) => void): void {
    const { type, level, skillTag2Lv } = this.dataSource;
    const plain = position === 0 ? 'badge_始' : 'badge_悟';
    this.setTap(() => onTap(this.dataSource));
    this.iconImg.skin = skillTag2Lv ? 'badge_技' : plain;
    this.iconImg.gray = level > MartialArtsHandBookMgr.ins.mastery2Lv(type);
    this.selectImg.visible = level === selectedLevel;
    this.levelTF.text = `${level}级`;
  }
}
