import { AdvertisementBtn } from '#features/advertisement/view/AdvertisementBtn';
import { backdrop } from '#ui/frames/pieces';
import { Look, LookPicture } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { backed, box, button, image, label, richText, row, spine, stack, title, view } from '#ui/layout/pieces';
import { DrawButton } from './DrawButton';
import { DrawSwitch } from './DrawSwitch';

// What the layouts of all draws have in common. They stand against the night, so their text is light.

export const ON_NIGHT = { color: Look.paper, stroke: Look.ink };

/** The options of a tab's layout: sky, scenery, controls and cover lie over each other. */
export const STAGE = { flow: 'stack', w: 640, h: 904 } as const;

/** Below the controls are the tabs: a thumb that means one of them must not draw. */
export const CONTROLS = { fill: true, pad: [16, 16, 32, 16], gap: 8 } as const;

/** `scenery` stands in the sky, its upper edge at `top`. */
export const sky = (name: string, scenery?: { picture: string; top: number }) => ({
  skyImg: backdrop(`bg_stage_${name}`),
  sceneryImg: image(scenery?.picture ?? '', { x: 0, y: scenery?.top ?? 0, anchorY: 1 }),
  fireflySpine: spine('zhaomu_yinghuo', { x: 0, y: 0, play: 'loop', loop: true }),
});

/** The sky behind a result or an effect. It covers every screen. */
export const nightSky = () => image('bg_stage_draw', { x: 0, y: 0, w: 1080, h: 1920 });

export const headline = (text: string, y = 528) => ({
  headBox: stack(
    { x: 0, y },
    { ribbonImg: image('img_biaoti_05', { w: 440, h: 96 }), titleTF: title(text, { size: 56, stroke: Look.ink }) },
  ),
});

/** Takes the taps while an effect runs. */
export const cover = (place: Place) =>
  box({ ...place, visible: false }, { skipTF: label('点击跳过', { x: 0, wbottom: 56, ...ON_NIGHT }) });

export const textPlate = <Children extends Parameters<typeof row>[1] & object>(children: Children, place: Place = {}) =>
  backed(row({ w: 592, h: 56, ...place }, children), LookPicture.plate);

export const lightText = () => richText('', { w: 560, align: 'center', color: Look.paper });

export const drawSwitch = (text: string) => view(() => DrawSwitch, {}, { text });

export const oddsButton = () => button('概率', { w: 128, h: 72, size: 24 });

export const adButton = () => view(() => AdvertisementBtn);

/** The lower part of a tab of martial arts. */
export const artsControls = () => ({
  descBox: textPlate({ descHtml: lightText() }),
  switchBox: row({ gap: 24 }, { jumpBtn: drawSwitch('跳过动画'), probablityBtn: oddsButton(), adBtn: adButton() }),
  btnbox: row(
    { gap: 32 },
    {
      oneLotteryBtn: view(() => DrawButton, {}, { isMain: false }),
      tenLotteryBtn: view(() => DrawButton),
    },
  ),
});
