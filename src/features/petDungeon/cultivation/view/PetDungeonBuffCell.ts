import { component } from '#engine/scene/ClassRegistry';
import { AttrImgKind, AttributeMgr } from '#model/attribute/AttributeMgr';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PetDungeonBuffDetailTips } from '../../choice/PetDungeonBuffDetailTips';
import type { ScoreRow } from '../PetDungeonCultivateMgr';

const PetDungeonBuffCellH = bind(
  CBaseView,
  {
    iconDiImg: image('ui_plate', { w: 64, h: 64, stretch: true }),
    iconImg: image('', { x: 0, y: 16, w: 48, h: 48 }),
    valueTF: label('', { w: 128, size: TypeSize.small }),
    drawImg: image('check', { x: 44, y: 36, w: 28, h: 28 }),
  },
  { w: 136, h: 104, gap: 4 },
);

/** What a score unlocks: a stage, a buff or a reward. */
@component('PetDungeonBuffCell')
export class PetDungeonBuffCell extends PetDungeonBuffCellH {
  declare dataSource: ScoreRow;

  setData(row: ScoreRow, isReached: boolean): void {
    const { buffId, rewards, attrs, stageName } = row;
    this.drawImg.visible = isReached;
    this.valueTF.fontColor = isReached ? Look.ink : Look.fadedInk;
    this.setTap(undefined, this.iconDiImg);
    if (attrs) {
      const [type = '', value = 0] = [attrs.keys[0], attrs.values[0]];
      this.valueTF.text = `${stageName}+${AttributeMgr.getAlterTrans({ type, value }, true)[1]}`;
      this.iconImg.skin = AttributeMgr.getProImg(type, AttrImgKind.PET_DUNGEON_UNIT) ?? '';
    } else if (buffId) {
      const buff = PetDungeonBuffConfigLO.get(buffId);
      this.valueTF.text = buff?.name ?? '';
      this.iconImg.skin = buff?.minBuffIcon ?? '';
      this.setTap(() => TipsMgr.show(this.iconDiImg, PetDungeonBuffDetailTips, { skillId: 0, buffId }), this.iconDiImg);
    } else if (rewards?.parser) {
      const { parser } = rewards;
      this.valueTF.text = `×${parser.amount}`;
      this.iconImg.skin = parser.getShowImg(40, 40);
      this.setTap(() => parser.clickHandler(this.iconDiImg.node), this.iconDiImg);
    }
  }
}
