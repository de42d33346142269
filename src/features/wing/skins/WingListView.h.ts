import { groundShadow } from '#features/pet/view/pieces';
import { qualityStage } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, richText, spine, title, view } from '#ui/layout/pieces';
import { starRow } from '#ui/widgets/star/starRow';
import { WingCostItem } from '../view/WingCostItem';
import { WingSkinStarItem } from './WingSkinStarItem';

export const WingListViewH = bind(
  CBaseView,
  {
    stageBox: qualityStage(
      { w: 560, h: 360 },
      {
        shadowImg: groundShadow({ x: 0, y: -116, w: 232, h: 40 }),
        UISpine: spine('', { x: 0, y: -116, scale: 2.2 }),
        nameTF: title('', { x: 0, y: 140, ...ON_PICTURE }),
        starBox: starRow({ x: 0, y: 100 }),
        attrHtml: richText('', { x: 0, y: -144, w: 520, color: Look.paper, align: 'center' }),
      },
    ),
    attrTF: label('', { w: 560 }),
    skillCard: backed(
      box(
        { w: 560, h: 120 },
        {
          skillBox: box(
            { x: 0, y: 0 },
            {
              wingHeadImg: image('', { x: -220, y: 0, w: 88, h: 88 }),
              wingSkillDescHtml: richText('', { x: -160, y: 0, w: 416, anchorX: 0, align: 'left' }),
            },
          ),
          noSkillTF: label('该宠物没有技能', { x: 0, y: 0, color: Look.fadedInk }),
        },
      ),
      LookPicture.card,
    ),
    list: list(() => WingSkinStarItem, { horizontal: true, h: 144, grow: false, gap: 0 }),
    wingGainTF: label('', { w: 560, size: TypeSize.small, color: Look.fadedInk }),
    actionBox: box(
      { w: 560, h: 128 },
      {
        costBox: view(() => WingCostItem, { x: 0, y: 44 }),
        sureBtn: button('解锁', { main: true, x: 0, y: -24 }),
        upgradeBox: box(
          { x: 128, y: 0 },
          {
            upgradeCost: view(() => WingCostItem, { x: 0, y: 44 }),
            upgradeBtn: button('升星', { main: true, x: 0, y: -24 }),
          },
        ),
        wearBtn: button('跟随', { x: 0, y: -24 }),
      },
    ),
  },
  { w: 560, gap: 12 },
);
