import { CostItemComp } from '#model/cell/CostItemComp';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, button, image, label, list, richText, row, stack, title, view } from '#ui/layout/pieces';
import { RoleFigureItem } from './RoleFigureItem';

const ON_HILLS = { x: 0, w: 256, align: 'left', ...ON_PICTURE } as const;

export const RoleFigureViewH = bind(
  CBaseView,
  {
    stageBox: box(
      { w: 560, h: 352 },
      {
        hillsImg: image('ui_banner_teal', { w: 560, h: 352 }),
        shadowImg: image('shadow', { x: -144, y: -148, w: 200, h: 48 }),
        model: view(() => RoleSpineAni, { x: -144, y: -148, scale: 1.35 }),
        nameTF: title('', { ...ON_HILLS, y: 112, w: 192, size: 48 }),
        limitShowBox: image('seal_限定', { x: 232, y: 112, w: 48, h: 72 }),
        descHTML: richText('', { x: 0, y: 64, anchorX: 0, anchorY: 1, w: 256, color: Look.paper }),
        bonusTF: label('', { ...ON_HILLS, y: -72, color: '#f6d98a' }),
        wornBonusTF: label('', { ...ON_HILLS, y: -112, color: '#f6d98a' }),
      },
    ),
    roleList: list(() => RoleFigureItem, { grid: true }),
    bottomBox: row(
      { gap: 16 },
      {
        glamBtn: button('魅力', { w: 160 }),
        priceBox: stack({ w: 168, h: 80 }, { costBox: view(() => CostItemComp) }),
        wearBtn: button('穿戴', { main: true, w: 200 }),
        activeBtn: button('激活', { main: true, w: 200, over: true }),
      },
    ),
  },
  { w: 560, h: 840 },
);
