import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';

/** What the player is told while the block asks for a higher level; else nothing. */
export function levelLimitText({ levelLimit }: HangBlock): string {
  return levelLimit !== 1 && levelLimit > PlayerModule.ins.vo.level ? `主角${levelLimit}级可挑战` : '';
}

/** Some tasks of the main line keep the boss out of reach until their reward is drawn. */
export function isBossHiddenByTask(): boolean {
  const tasks = TaskTrunkModule.ins;
  const task = tasks.currFinishTask ?? tasks.getCurrTrunkTaskLo();
  return TaskEventConfigLO.get(task?.eventId ?? 0)?.isHide ?? false;
}

export function chapterName({ chapter }: HangBlock): string {
  return HangChapterSettingLO.get(chapter)?.name ?? '';
}

/** The scenery behind the boss of the block's chapter. */
export function chapterBackdrop({ chapter }: HangBlock): string {
  return HangChapterSettingLO.get(chapter)?.winBg || 'img_zxgq_bg_guanqia01';
}

/** The last block of the first chapter that is passed and whose reward still waits. */
export function chapterToClaim(): HangBlock | undefined {
  const model = HangModule.ins;
  if (!model.offersChapterRewards) return undefined;
  return HangBlocksSettingLO.getAll().find(
    (block) =>
      block.id <= model.blocksId && model.checkIsLastBlock(block) && !model.vo.drawChapterIds.includes(block.id),
  );
}

/** "2小时30分钟", without the part that is 0. */
export function awayText(minutes: number): string {
  const [hours, rest] = [Math.floor(minutes / 60), Math.floor(minutes % 60)];
  return (hours > 0 ? `${hours}小时` : '') + (rest > 0 || hours === 0 ? `${rest}分钟` : '');
}
