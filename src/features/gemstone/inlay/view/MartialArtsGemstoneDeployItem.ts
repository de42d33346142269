import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, repeat } from '#ui/layout/pieces';
import type { GemGroup } from '../../model/GemStock';
import { frameOf, fullNameOf, type GemLevel, gemLevel, kindOfType } from '../../model/gemRows';
import { GemstoneAttrItem } from '../../view/GemstoneAttrItem';

const LEFT = -152;

const MartialArtsGemstoneDeployItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: -216, y: 0, w: 96, h: 96 }),
    iconImg: image('', { x: -216, y: 0, w: 68, h: 68 }),
    gemstonNameTF: label('', { x: LEFT, y: 24, size: 28, align: 'left' }),
    levelTF: label('', { x: 160, y: 24, size: TypeSize.small, align: 'right', color: Look.fadedInk }),
    hasNumTF: label('', { x: 256, y: 24, size: TypeSize.small, align: 'right', color: Look.fadedInk }),
    attrBox: repeat(() => GemstoneAttrItem, { flow: 'grid', columns: 2, x: LEFT, y: -24, anchorX: 0, gap: 0 }),
    selectImg: image(LookPicture.selected, { sidedAlign: 0, stretch: true, visible: false }),
  },
  { frame: 'card', w: 560, h: 120 },
);

/** Gems of one type and level with their attributes: free ones to choose from, or the one in the slot. */
@component('MartialArtsGemstoneDeployItem')
export class MartialArtsGemstoneDeployItem extends MartialArtsGemstoneDeployItemH {
  setData({ type, level, count }: GemGroup, isChosen: boolean): void {
    this.showGem(gemLevel(kindOfType(type)?.id ?? 0, level));
    this.levelTF.text = `等级${level}`;
    this.hasNumTF.text = `拥有：${count}`;
    this.levelTF.x = this.hasNumTF.x - this.hasNumTF.w - 16;
    this.selectImg.visible = isChosen;
  }

  showGem(row: GemLevel | undefined): void {
    this.qualityKImg.skin = frameOf(row?.quality ?? 0);
    this.iconImg.skin = row?.img ?? '';
    this.gemstonNameTF.text = row ? fullNameOf(row) : '';
    this.attrBox.show(row?.baseAttrs ?? [], (item, attr) => item.setData(attr));
  }
}
