import { CorpsNoticeMgr } from '#features/guild/notice/CorpsNoticeMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { MainScene } from '#main/scene/MainScene';
import type { Sample } from '../Sample';

/** An officer of the guild calls to the convoys: a bar over the main scene. */
export const sample: Sample = async ({ login }) => {
  await login();
  MainScene.openUI();
  CorpsNoticeMgr.ins.pushPushCorpsNotice({ type: UiId.GUARD, startTime: TimerMgr.time + 150_000 });
};
