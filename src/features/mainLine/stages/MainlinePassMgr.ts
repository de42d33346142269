import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import { SingletonM } from '#framework/decorators';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';

const GROUP_SIZE = 5;

/** The list of stages shows a chapter five blocks at a time. */
@SingletonM
export class MainlinePassMgr {
  declare static readonly ins: MainlinePassMgr;

  getGroups(): HangBlock[][] {
    const blocks = HangBlocksSettingLO.getMulti(['chapter'], [HangModule.ins.curChapter]);
    const length = Math.ceil(blocks.length / GROUP_SIZE);
    return Array.from({ length }, (_, index) => blocks.slice(index * GROUP_SIZE, (index + 1) * GROUP_SIZE));
  }

  /** At the end of the whole line its last group stays on show. */
  checkGroupPass(group: readonly HangBlock[]): boolean {
    const { blocksId, isCurChapterLastBlock } = HangModule.ins;
    return isCurChapterLastBlock ? group.at(-1)?.id !== blocksId : group.every(({ id }) => id <= blocksId);
  }

  getCurrentFivePass(): HangBlock[] | undefined {
    return this.getGroups().find((group) => !this.checkGroupPass(group));
  }
}
