import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { FlyTargetType } from '#model/fly/flyTypes';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { button, image } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const StageH = bind(
  CBaseView,
  {
    purseImg: image('item_purse', { x: 250, y: 540, w: 80, h: 80 }),
    bagImg: image('item_bag', { x: -250, y: 540, w: 80, h: 80 }),
    drawBtn: button('领取', { main: true, x: 0, y: -360 }),
  },
  { w: 720, h: 1280 },
);

export const sample: Sample = async ({ root, login }) => {
  await login();
  const stage = createView(StageH);
  root.addChildLast(stage);
  CommonFlyEffect.setTarget(FlyTargetType.CURRENCY_1, stage.purseImg);
  CommonFlyEffect.setTarget(FlyTargetType.DEFAULT, stage.bagImg);
  await TimeWaitFor.WaitForFrame(5);
  const rewards = [
    { type: 'CURRENCY', code: 0, amount: 100 },
    { type: 'ITEM', code: 1001, amount: 1 },
    { type: 'ITEM', code: 1002, amount: 1 },
  ];
  void CommonFlyEffect.Play(CommonFlyEffectData.create(rewards, stage.drawBtn));
};
