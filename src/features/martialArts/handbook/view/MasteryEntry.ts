import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, progress, redDot } from '#ui/layout/pieces';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';

/** Three and a half fit into a window: the half says that the row goes on. */
const SIZE = { w: 152, h: 168 };

const MasteryEntryH = bind(
  CBaseView,
  {
    selectImg: image(LookPicture.selected, { x: 0, y: 0, ...SIZE, stretch: true, visible: false }),
    typeImg: image('', { x: -32, y: 40, w: 56, h: 56 }),
    levelTF: label('', { x: 34, y: 40, w: 60, color: Look.cinnabar }),
    nameTF: label('', { x: 0, y: -10, w: 116 }),
    proBar: progress({ x: 0, y: -50, w: 116, h: 24 }),
    proTF: label('', { x: 0, y: -50, w: 108, size: TypeSize.small, ...ON_PICTURE }),
    redImg: redDot({ x: 62, y: 70 }),
  },
  { frame: 'card', ...SIZE },
);

/** The mastery of one type: its level, and the way to the next. */
@component('MartialArtsBoundaryProwessItem', 'MartialArtsProwessTypeItem')
export class MasteryEntry extends MasteryEntryH {
  setData(type: string, selected?: string): void {
    const handbook = MartialArtsHandBookMgr.ins;
    const next = handbook.masteryNextLo(type);
    const exp = handbook.mastery2Exp(type);
    this.selectImg.visible = type === selected;
    this.typeImg.skin = MartialArtsTypeConfigLO.get(type)?.minIcon ?? '';
    this.nameTF.text = handbook.masteryName(type);
    this.levelTF.text = `${handbook.masteryLo(type)?.level ?? (next?.level ?? 1) - 1}级`;
    this.proTF.text = next ? `${exp}/${next.needExp}` : '已满级';
    this.proBar.progress = next?.needExp ? Math.min(exp / next.needExp, 1) : 1;
    this.redImg.visible = handbook.checkUpgradMastery(type);
  }
}
