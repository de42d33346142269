import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, redDot, row, title, view } from '#ui/layout/pieces';
import { PetModelCardItem } from './PetModelCardItem';

const card = (x: number) => view(() => PetModelCardItem, { x, y: 32 });

export const PetTrammelItemH = bind(
  CBaseView,
  {
    titleBox: row(
      { x: 0, y: 180, gap: 0, live: true },
      {
        nameTF: title('', { size: 32, color: Look.ink }),
        curNumTF: title('', { size: 32 }),
        totalNumTF: title('', { size: 32, color: Look.ink }),
      },
    ),
    modelOne: card(-200),
    modelThree: card(200),
    modelTwo: card(0),
    lineImg: image('divider', { x: 0, y: -96, w: 584, h: 8, stretch: true, alpha: 0.4 }),
    attrTF: label('', { x: -288, y: -152, w: 184, size: TypeSize.small, align: 'left', wrap: true }),
    rewardBox: view(() => RewardStrip, { x: 8, y: -152, w: 200 }),
    activeBtn: button('激活', { x: 212, y: -152, w: 160, main: true }),
    redImg: redDot({ x: 284, y: -120 }),
    activeImg: image('seal_已激活', { x: 212, y: -152, w: 96, h: 96 }),
    lackTF: label('尚未集齐', { x: 212, y: -152, color: Look.fadedInk }),
  },
  { frame: 'card', w: 640, h: 432 },
);
