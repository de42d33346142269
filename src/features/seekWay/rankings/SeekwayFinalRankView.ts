import { ControlEvent } from '#engine/controls/ControlEvent';
import type { ScrollView } from '#engine/controls/ScrollView';
import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { UNRANKED } from '#features/ranking/ranked';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { serverName } from '#model/player/serverName';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, column, emptyState, image, label, repeat, row, scroll, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { showGroups } from '../groupMenu';
import { KingBattleModule } from '../kingBattle/KingBattleModule';
import { KingBattlePhase } from '../kingBattle/KingBattlePhase';
import { descOf } from '../kingBattle/KingBattleTimetable';
import type { KingRankEntry } from '../kingBattle/records';
import { SeekWayModule } from '../SeekWayModule';

/** The rounds whose survivors are shown once they are over, and how many those are. */
const SECTIONS = [
  { phase: KingBattlePhase.KING_BATTLE_3, count: 4 },
  { phase: KingBattlePhase.KING_BATTLE_2, count: 8 },
  { phase: KingBattlePhase.KING_BATTLE_64, count: 64 },
];
/** The share of the way down from which on the next page is asked for. */
const NEARLY_DOWN = 0.8;

interface Section {
  caption: string;
  entries: readonly KingRankEntry[];
}

const FinalRankPlayerH = bind(
  CBaseView,
  {
    head: view(() => PlayerHead, { scale: 0.8 }),
    nameTF: label('', { w: 128 }),
    areaTF: label('', { w: 128, size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 128, h: 152, gap: 0 },
);

@component('SeekwayFinalRankPlayer')
class SeekwayFinalRankPlayer extends FinalRankPlayerH {
  show(entry: KingRankEntry): void {
    this.head.setAvatar(entry);
    this.nameTF.text = entry.name;
    this.areaTF.text = serverName(entry.id);
  }
}

const FinalRankSectionH = bind(
  CBaseView,
  {
    captionTF: title('', { size: TypeSize.large, color: Look.cinnabar }),
    playerBox: repeat(() => SeekwayFinalRankPlayer, { flow: 'grid', columns: 4, gap: 8, w: 544 }),
  },
  { w: 560, gap: 8 },
);

@component('SeekwayFinalRankSection')
class SeekwayFinalRankSection extends FinalRankSectionH {
  show({ caption, entries }: Section): void {
    this.captionTF.text = caption;
    this.playerBox.show(entries, (player, entry) => player.show(entry));
    const lines = Math.ceil(entries.length / 4);
    this.h = 48 + lines * 160;
    this.captionTF.y = this.h / 2 - 24;
    this.playerBox.y = -24;
  }
}

const SeekwayFinalRankViewH = bind(
  CBaseView,
  {
    menuItem: view(() => CommonSelectMenuButton),
    panel: scroll(
      { gap: 16 },
      {
        championBox: backed(
          row(
            { w: 560, h: 168, gap: 24, justify: 'center' },
            {
              crownImg: image('big_bronze-cup', { w: 104, h: 104 }),
              championHead: view(() => PlayerHead),
              championTextBox: column(
                { w: 248, gap: 4, align: 'start' },
                {
                  championNameTF: title('', { w: 240, align: 'left', color: Look.ink }),
                  championAreaTF: label('', { w: 240, align: 'left', color: Look.fadedInk }),
                  realmImg: image('', { h: 40, w: 120 }),
                },
              ),
            },
          ),
          LookPicture.card,
        ),
        sectionBox: repeat(() => SeekwayFinalRankSection, { gap: 16, w: 560 }),
      },
    ),
    emptyView: emptyState('巅峰对决尚未分出高下'),
    ownBox: backed(
      row(
        { w: 560, h: 112, gap: 16, justify: 'start', pad: [0, 24, 0, 24] },
        {
          ownRankTF: label('', { w: 112, size: TypeSize.large, color: Look.cinnabar }),
          ownHead: view(() => PlayerHead, { scale: 0.75 }),
          ownNameTF: label('', { w: 160, align: 'left' }),
          ownAreaTF: label('', { w: 112, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
        },
      ),
      'img_phb_self',
    ),
  },
  { w: 560, h: 972, gap: 8 },
);

/** How far everybody came in the king battle: the champion, the best four, eight and sixty-four. */
@component('SeekwayFinalRankView')
export class SeekwayFinalRankView extends SeekwayFinalRankViewH {
  private data: BaseRankData | undefined;
  private group = 0;
  private page = 1;
  private isLoading = false;
  /** Counts what has been chosen: a reply for an earlier choice is dropped. */
  private turn = 0;

  override onInit(): void {
    this.panel.node.on(ControlEvent.SCROLLING, this, () => void this.loadMore());
  }

  override regView(): void {
    followPlaces(this, () => void this.reloadPage());
  }

  override onHide(): void {
    this.turn++;
  }

  onUpdate(data?: BaseRankData): void {
    this.data = data;
    showGroups(this.menuItem, (group) => void this.load(group));
  }

  private async load(group: number): Promise<void> {
    const turn = ++this.turn;
    this.group = group;
    this.page = 1;
    this.isLoading = true;
    this.show([]);
    await this.data?.requestRanking(1, group);
    if (turn !== this.turn) return;
    this.isLoading = false;
    this.panel.scrollToTop();
    this.showOwn();
    this.show(this.entries);
  }

  /** Loads the open page anew, so that a player who reads further down stays there. */
  private async reloadPage(): Promise<void> {
    const { turn, group, page } = this;
    if (this.isLoading && page === 1) return this.load(group);
    await this.data?.renew(page, group);
    if (turn !== this.turn) return;
    if (page === this.page) this.isLoading = false;
    this.showOwn();
    this.show(this.entries);
  }

  private get entries(): KingRankEntry[] {
    return (this.data?.getRanks(this.group) ?? []) as unknown as KingRankEntry[];
  }

  private showOwn(): void {
    const { vo } = PlayerModule.ins;
    const rank = KingBattleModule.ins.isCelebrating ? (this.data?.getMyRank(this.group)?.rank ?? 0) : 0;
    this.ownRankTF.text = rank > 0 ? `${rank}` : UNRANKED;
    this.ownHead.setMy();
    this.ownNameTF.text = vo.name;
    this.ownAreaTF.text = serverName(vo.id);
  }

  private show(entries: readonly KingRankEntry[]): void {
    const phase = KingBattleModule.ins.currentPhase;
    const isOver = (each: KingBattlePhase) => !!phase && each.isBefore(phase);
    const isDecided = SeekWayModule.ins.realEndTime <= TimerMgr.time && isOver(KingBattlePhase.KING_BATTLE_64);
    const isSeen = isDecided && entries.length > 0;
    this.panel.visible = isSeen;
    this.emptyView.visible = !isSeen && !this.isLoading;
    const sections = SECTIONS.filter((section) => isOver(section.phase)).map((section) => ({
      caption: descOf(section.phase),
      entries: entries.slice(0, section.count),
    }));
    this.showChampion(isOver(KingBattlePhase.KING_BATTLE_5) ? entries[0] : undefined);
    this.sectionBox.show(isSeen ? sections : [], (item, section) => item.show(section));
  }

  private showChampion(champion: KingRankEntry | undefined): void {
    this.championBox.visible = !!champion;
    if (!champion) return;
    this.championHead.setAvatar(champion);
    this.championNameTF.text = champion.name;
    this.championAreaTF.text = serverName(champion.id);
    this.realmImg.skin = BoundaryConfigLO.get(champion.boundary)?.icon ?? '';
  }

  /** The last section takes more than the first page has. */
  private async loadMore(): Promise<void> {
    const { data, group, turn } = this;
    if (this.isLoading || !isNearlyDown(this.panel) || !data?.hasMore(group)) return;
    this.isLoading = true;
    await data.requestRanking(++this.page, group);
    if (turn !== this.turn) return;
    this.isLoading = false;
    this.show(this.entries);
  }
}

function isNearlyDown(panel: ScrollView): boolean {
  const { y: most } = panel.getMaxScrollOffset();
  return panel.getScrollOffset().y >= most * NEARLY_DOWN;
}
