import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayerDressType } from '#model/player/PlayerDressType';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';

/** What heads, frames, bubbles and titles have in common. */
export interface DressRow {
  readonly id: number;
  readonly name: string;
  readonly quality: number;
  readonly lockDesc: string;
  readonly Desc: string;
  readonly fixedValues?: readonly AttrValue[] | undefined;
}

/** One thing to wear, as a list shows it. */
export interface Dress {
  row: DressRow;
  /** The picture in the list, and where it is worn; `picture` is the large one above the list. */
  icon: string;
  picture: string;
  isOwned: boolean;
  isWorn: boolean;
  /** Whether it has its seal in the list. The worn title has its seal above, beside the figure. */
  hasSeal: boolean;
  /** Server time; 0 unless it is owned for a time. */
  endTime: number;
}

export interface DressGroup {
  name: string;
  kind: PlayerDressType;
  /** All things of the kind: first the one that is worn, then those that are owned, then the others. */
  list(): Dress[];
  wear(id: number): void;
}

const player = () => PlayerModule.ins;

export const HEADS: DressGroup = {
  name: '头像',
  kind: PlayerDressType.ICON,
  list() {
    const rows = IconConfigLO.getAll().filter((row) => !row.noWay);
    rows.sort((a, b) => Number(b.init) - Number(a.init) || b.sort - a.sort);
    return inOrder(rows.map((row) => dressOf(row, this.kind, player().icon, row.URL)));
  },
  wear: (id) => PlayerNetCmd.ins.changeIcon(id),
};

export const FRAMES: DressGroup = {
  name: '头像框',
  kind: PlayerDressType.OUTLINE,
  list() {
    return inOrder(
      bySort(IconOutLineConfigLO.getAll()).map((row) => dressOf(row, this.kind, player().iconOutLine, row.url)),
    );
  },
  wear: (id) => PlayerNetCmd.ins.changeIconOutline(id),
};

export const BUBBLES: DressGroup = {
  name: '气泡',
  kind: PlayerDressType.BUBBLE,
  list() {
    return inOrder(
      bySort(ChatBubbleConfigLO.getAll()).map((row) => dressOf(row, this.kind, player().chatBubble, row.url)),
    );
  },
  wear: (id) => PlayerNetCmd.ins.changeChatBubble(id),
};

export const TITLES: DressGroup = {
  name: '称号',
  kind: PlayerDressType.TITLE,
  list() {
    return inOrder(
      TitleConfigLO.getAll().map((row) => ({
        ...dressOf(row, this.kind, player().vo.title, row.url),
        icon: row.rewardIcon,
        hasSeal: false,
        endTime: Math.max(0, player().hasTitleTime(row.id)),
      })),
    );
  },
  wear: (id) => PlayerNetCmd.ins.useTitle(id),
};

/** "生命+500  攻击+20" */
export function bonusText(values: readonly AttrValue[] = []): string {
  return values.map((value) => AttributeMgr.getAlterTrans(value).slice(0, 2).join('+')).join('  ');
}

function dressOf(row: DressRow, kind: PlayerDressType, wornId: number | null, picture: string): Dress {
  const isOwned = player().hasRole(row.id, kind);
  const isWorn = row.id === wornId;
  return { row, picture, icon: picture, isOwned, isWorn, hasSeal: isWorn, endTime: 0 };
}

function bySort<Row extends { sort: number }>(rows: readonly Row[]): Row[] {
  return [...rows].sort((a, b) => b.sort - a.sort);
}

function inOrder(dresses: Dress[]): Dress[] {
  return dresses.sort((a, b) => Number(b.isWorn) - Number(a.isWorn) || Number(b.isOwned) - Number(a.isOwned));
}
