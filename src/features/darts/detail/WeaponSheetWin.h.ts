import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, richText, row, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { attrGrid } from '../view/DartsAttrItem';
import { DartsExpBar } from '../view/DartsExpBar';
import { TEXT_COLOR } from '../view/pieces';

export const WeaponSheetWinH = bind(CBaseWin, {
  titleTF: title('暗器详情'),
  headBox: row(
    { w: 544, gap: 24, justify: 'start' },
    {
      item: view(() => RewardCell),
      textBox: column(
        { align: 'start', gap: 4, grow: true },
        {
          nameTF: title('', { align: 'left' }),
          levelTF: label('', { align: 'left', color: Look.fadedInk }),
          expBar: view(() => DartsExpBar),
        },
      ),
      qualityImg: image('', { w: 88, h: 88 }),
      actBox: image('seal_活动', { x: -256, y: 44, w: 56, h: 56 }),
    },
  ),
  skillBox: backed(
    column(
      { w: 560, pad: 24, gap: 8 },
      {
        skillHeadBox: row(
          { w: 512 },
          {
            skillNameTF: title('', { size: TypeSize.large, color: Look.ink, align: 'left', grow: true }),
            skillBtn: button('技能预览', { w: 160, h: 72, size: TypeSize.normal }),
          },
        ),
        descHtml: richText('', { w: 512, color: TEXT_COLOR }),
        rateBox: box(
          { w: 512, h: 32 },
          {
            timeTF: label('', { x: -256, y: 0, align: 'left', color: Look.jade }),
            hitTF: label('', { x: 256, y: 0, align: 'right', color: Look.jade }),
          },
        ),
      },
    ),
    LookPicture.card,
  ),
  selectBox: row(
    { gap: 24 },
    {
      presetTF: label('释放时机'),
      menu: view(() => CommonSelectMenuButton),
      selectMaskBox: box({ over: true, w: 208, h: 72 }),
    },
  ),
  ownedBox: column(
    { gap: 8, pad: [0, 0, 8, 0] },
    { attrTitleTF: title('拥有属性', { size: TypeSize.large, color: Look.ink }), attrBox: attrGrid() },
  ),
});
