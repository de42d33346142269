import { RedPointId } from '#framework/redPoints/RedPointId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, closeButton, image, medalButton, repeat, scroll, title, view } from '#ui/layout/pieces';
import { SwitchButtonScript } from '#ui/widgets/SwitchButtonScript';
import { VeinOperateView } from './VeinOperateView';
import { VeinTabItem } from './VeinTabItem';
import { VeinTemplate } from './VeinTemplate';

export const VeinMainViewH = bind(
  CBaseScene,
  {
    bgImg: image('bg_jingmai_night', { x: 0, y: 0 }),
    topSpace: box({ h: 128 }),
    tabPanel: scroll(
      { horizontal: true, h: 80, pad: 8 },
      { tabContentBox: repeat(() => VeinTabItem, { flow: 'row', gap: 4 }) },
    ),
    chartBox: box(
      { grow: true, fill: true },
      {
        templateBox: view(() => VeinTemplate, { x: 0, y: 0 }),
        attrBtn: medalButton('属性', { emblem: 'scroll-unfurled', x: -300, y: 240 }),
        ciVeinBtn: medalButton(
          '奇针',
          { emblem: 'needle-drill', x: 300, y: 240 },
          { qjDot: redPoint(RedPointId.VEIN_TEND) },
        ),
        composeBtn: medalButton('合成', { emblem: 'cauldron', x: 300, y: 112 }),
      },
    ),
    sheetBox: backed(
      box(
        { w: 720, h: 448 },
        {
          veinStageTF: title('', { x: 0, y: 180, color: Look.ink }),
          operateView: view(() => VeinOperateView, { x: 0, y: -24 }),
          attrSwitch: view(
            () => SwitchButtonScript,
            { x: 256, y: -152, scale: 0.85 },
            { key: 'VEIN_ATTR_SHOW', text: '显示属性' },
          ),
          closeBtn: closeButton({ x: -280, y: -152 }),
        },
      ),
      LookPicture.window,
    ),
  },
  { gap: 0 },
);
