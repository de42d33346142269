import { PostMgr } from '#features/notice/PostMgr';
import { MainScene } from '#main/scene/MainScene';
import type { Sample } from '../Sample';

/** A notice runs across the main scene. */
export const sample: Sample = async ({ login }) => {
  await login();
  MainScene.openUI();
  const content = ['江湖快报：燕归来少侠于天下第一擂台连胜十场，夺得本届武林盟主之位，诸位同道可前往道贺'];
  PostMgr.ins.getDataFromPost('-1', { content });
};
