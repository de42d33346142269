import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, repeat, row, spine, title } from '#ui/layout/pieces';
import { EquipSlotItem } from './cells/EquipSlotItem';

/** Stands above the line of news, and above the next offer, which is shown while it plays. */
export const EquipReplaceSceneH = bind(CBaseScene, {
  contentBox: backed(
    box(
      { x: 0, y: 444, w: 712, h: 152, visible: false },
      {
        fireSpine: spine('fx_zhanli', { x: 0, y: 46 }),
        fightBox: row(
          { x: 0, y: 46, w: 400, h: 48, gap: 8, live: true },
          {
            fightNameTF: title('战力', { size: TypeSize.large, color: Look.gold, stroke: Look.ink }),
            fightTF: label('', { ...ON_PICTURE, size: TypeSize.large }),
            changeTF: label('', ON_PICTURE),
            changeImg: image('', { w: 28, h: 28 }),
          },
        ),
        slotBox: repeat(() => EquipSlotItem, { flow: 'row', x: 0, y: -28, gap: 2, scale: 0.76 }),
        lockSpine: spine('fx_zhuangbei_jihuo', { x: 0, y: 0, scale: 0.7 }),
      },
    ),
    LookPicture.tips,
  ),
});
