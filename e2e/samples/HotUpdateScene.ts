import type { UpdateEvent } from '#engine/host/AppUpdater';
import { HotUpdateScene } from '#login/flow/view/HotUpdateScene';
import type { Sample } from '../Sample';

const MEGABYTE = 1024 * 1024;

/** An update that stands at about a half. */
export const sample: Sample = () => {
  const event: UpdateEvent = {
    code: 'progress',
    message: '',
    getPercent: () => 0.5634,
    getDownloadedBytes: () => 27.3 * MEGABYTE,
    getTotalBytes: () => 48.5 * MEGABYTE,
  };
  HotUpdateScene.openUI({
    init() {},
    hotUpdate: ({ onCheckToUpdate, onUpdateProgress }) => {
      onCheckToUpdate?.(true);
      onUpdateProgress?.(event);
    },
    retryHotUpdate() {},
  });
};
