import { DateUtil } from '#framework/time/DateUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, countdown, image, label, list, row, tabs, title, view } from '#ui/layout/pieces';
import { DressItem } from './DressItem';

const ON_HILLS = { x: -16, w: 272, align: 'left', ...ON_PICTURE } as const;

export const DressViewH = bind(
  CBaseView,
  {
    infoBox: box(
      { w: 560, h: 224 },
      {
        hillsImg: image('ui_banner_teal', { w: 560, h: 224, stretch: true }),
        previewAvatarBox: view(() => PlayerHead, { x: -152, scale: 1.4, visible: false }, { useClick: false }),
        roleModel: view(() => RoleSpineAni, { x: -152, visible: false }),
        previewImg: image('', { x: -152, w: 140, h: 140 }),
        hasNameTF: title('', { ...ON_HILLS, y: 64 }),
        getDescTF: label('', { ...ON_HILLS, y: 12, color: '#f6d98a' }),
        hasDescTF: label('', { ...ON_HILLS, y: -28 }),
        hasNumTF: label('', { ...ON_HILLS, y: -68, size: TypeSize.small }),
        useImg: image('seal_穿戴', { x: 232, y: 56, w: 48, h: 72, visible: false }),
        hasTimeTF: countdown('剩余：$1', {
          ...ON_HILLS,
          y: -68,
          size: TypeSize.small,
          format: DateUtil.chineseCountDown,
        }),
      },
    ),
    tabBar: tabs(),
    dressList: list(() => DressItem, { grid: true }),
    bottomBox: row({ gap: 24 }, { detailBtn: button('属性总览'), wearBtn: button('使用', { main: true }) }),
  },
  { w: 560, h: 840 },
);
