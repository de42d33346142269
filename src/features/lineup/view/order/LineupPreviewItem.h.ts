import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, label, repeat, view } from '#ui/layout/pieces';
import { LineupPreviewIcon } from './LineupPreviewIcon';

export const PREVIEW_SIZE = { w: 180, h: 672 };

const caption = (text: string) => label(text, { size: TypeSize.small, color: Look.fadedInk });
const icons = (lines: number) => repeat(() => LineupPreviewIcon, { flow: 'grid', gap: 0, w: 156, h: lines * 52 });

export const LineupPreviewItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 156, h: 88 },
      {
        lineupTypeImg: image('', { x: -46, y: 0, w: 60, h: 60 }),
        avatar: view(() => PlayerHead, { x: 36, y: 0, scale: 0.72 }),
      },
    ),
    maTF: caption('功法'),
    maItems: icons(2),
    assistTF: caption('辅助'),
    assistMAItems: icons(2),
    petTF: caption('侠客'),
    petItems: icons(1),
    immortalTF: caption('仙缘'),
    immortalItems: icons(1),
    weaponTF: caption('暗器'),
    weaponItem: view(() => LineupPreviewIcon),
    lightImg: image(LookPicture.selected, { x: 0, y: 0, ...PREVIEW_SIZE, stretch: true, visible: false }),
  },
  { ...PREVIEW_SIZE, frame: 'card', gap: 4, pad: 12 },
);
