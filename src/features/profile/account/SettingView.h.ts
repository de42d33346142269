import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { box, image, label, row, slider, stack, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { SettingSwitch } from './SettingSwitch';

const LINE = { w: 528, h: 72, gap: 8 };
const caption = (text: string, w = 408) => label(text, { w, size: TypeSize.large, align: 'left' });
const toggle = () => view(() => SettingSwitch);
const tick = () => view(() => SelectCheckItem);

export const SettingViewH = bind(
  CBaseWin,
  {
    titleTF: title('设置'),
    musicBox: row(LINE, { musicTF: caption('音乐', 120), musicSlider: slider() }),
    soundBox: row(LINE, { soundTF: caption('音效', 120), soundSlider: slider() }),
    qualityBox: row(
      { ...LINE, gap: 0 },
      {
        qualityTF: caption('画质', 108),
        LOW: tick(),
        lowTF: label('流畅', { w: 68, align: 'left' }),
        MIDDLE: tick(),
        middleTF: label('均衡', { w: 68, align: 'left' }),
        HIGH: tick(),
        highTF: label('精美', { w: 68, align: 'left' }),
      },
    ),
    lineImg: image('divider', { w: 544, h: 16, stretch: true }),
    frameBox: row(LINE, { frameTF: caption('高帧率'), frameSelect: toggle() }),
    powerBox: row(LINE, { powerTF: caption('低功耗'), powerSelect: toggle() }),
    shakeBox: row(LINE, { shakeTF: caption('战斗震屏'), shakeSelect: toggle() }),
    savingBox: row(LINE, { savingTF: caption('闲置时进入省电模式'), powerSavingSelect: toggle() }),
    equipBox: row(LINE, { equipTF: caption('自动分解战力较低的装备'), tickBox: stack({ w: 112 }, { EQUIP: tick() }) }),
    openDebugBox: box({ wleft: 0, wtop: 0, w: 96, h: 96 }),
  },
  { gap: 8 },
);
