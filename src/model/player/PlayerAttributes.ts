import { CharmConfigLO } from '#tables/player/CharmConfigLO';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import type { AttrValue } from '../attribute/AttrValue';
import { isFunctionOpen } from '../isFunctionOpen';
import { PlayerDressType } from './PlayerDressType';
import type { Expiries, PlayerRecord } from './PlayerRecord';
import { RoleSuitHelper } from './RoleSuitHelper';

interface Wearer {
  readonly vo: PlayerRecord;
  readonly hadRoles: readonly number[];
  hasRole(id: number, kind: PlayerDressType): boolean;
}

interface DressTable {
  get(id: string | number): { readonly fixedValues?: readonly AttrValue[] | undefined } | undefined;
}

/** The bonuses of the player's level and dress. Both lists are kept, as they are read after every change. */
export class PlayerAttributes {
  private person: AttrValue[] | undefined;
  private dress: AttrValue[] | undefined;

  constructor(private readonly player: Wearer) {}

  /** Drops the dress bonuses, too, as a level may bring a portrait. */
  levelChanged(): void {
    this.person = this.dress = undefined;
  }

  dressChanged(): void {
    this.dress = undefined;
  }

  get(): AttrValue[] {
    this.person ??= this.readPerson();
    return [...this.person, ...this.getDress()];
  }

  /** Empty while the player can't change their dress yet. */
  getDress(): AttrValue[] {
    if (!isFunctionOpen('ROLE_SETTING')) return [];
    this.dress ??= this.readDress();
    return [...this.dress, ...RoleSuitHelper.ins.getAttr()];
  }

  private readPerson(): AttrValue[] {
    const row = LevelSettingLO.get(this.player.vo.level);
    const values: AttrValue[] = [...(row?.fixedValues ?? [])];
    row?.fightRation?.forEach((type, value) => {
      values.push({ type, value });
    });
    return values;
  }

  private readDress(): AttrValue[] {
    const { vo, hadRoles } = this.player;
    return [
      ...(PlayerRoleConfigLO.get(vo.role)?.wearFixedValues ?? []),
      ...hadRoles.flatMap((id) => PlayerRoleConfigLO.get(id)?.fixedValues ?? []),
      ...this.owned(vo.icons, PlayerDressType.ICON, IconConfigLO),
      ...this.owned(vo.iconsOutLines, PlayerDressType.OUTLINE, IconOutLineConfigLO),
      ...this.owned(vo.chatBubbles, PlayerDressType.BUBBLE, ChatBubbleConfigLO),
      ...this.owned(vo.titles, PlayerDressType.TITLE, TitleConfigLO),
      ...this.readCharm(),
    ];
  }

  private owned(items: Expiries, kind: PlayerDressType, table: DressTable): AttrValue[] {
    return Object.keys(items)
      .filter((id) => this.player.hasRole(Number(id), kind))
      .flatMap((id) => table.get(id)?.fixedValues ?? []);
  }

  /** The bonus of the highest row that the charm exceeds. */
  private readCharm(): readonly AttrValue[] {
    const { charmValue } = this.player.vo;
    return (
      CharmConfigLO.getAll()
        .filter((row) => row.id < charmValue && row.charmAttrs)
        .at(-1)?.charmAttrs ?? []
    );
  }
}
