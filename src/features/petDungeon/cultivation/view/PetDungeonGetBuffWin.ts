import { component } from '#engine/scene/ClassRegistry';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, richText, title } from '#ui/layout/pieces';
import { UnlockedShow } from './UnlockedShow';

const PetDungeonGetBuffWinH = bind(CBaseWin, {
  titleTF: title('习得神通'),
  iconImg: image('', { w: 128, h: 128 }),
  nameTF: label('', { size: TypeSize.title }),
  descHtml: richText('', { w: 480, align: 'center', color: Look.fadedInk }),
  hintTF: label('此后每次探索都会生效', { size: TypeSize.small, color: Look.jade }),
});

/** A buff that all further runs have. */
@component('PetDungeonGetBuffWin')
export class PetDungeonGetBuffWin extends PetDungeonGetBuffWinH {
  override onShow(buffId: number): void {
    const buff = PetDungeonBuffConfigLO.get(buffId);
    this.iconImg.skin = buff?.icon ?? '';
    this.nameTF.text = buff?.name ?? '';
    this.descHtml.text = buff?.desc ?? '';
  }

  override onHide(): void {
    UnlockedShow.ins.next();
  }
}
