import { Listener } from '#framework/core/Listener';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { ClientDataModule } from '../clientData/ClientDataModule';

export interface SettingQuality {
  readonly id: number;
  readonly name: string;
  readonly color: string;
  readonly strokeColor: string;
}

/** The highest quality that a one-key selection takes. The server keeps the player's choice. */
export class QualitySetting extends Listener {
  static readonly DECOMPOSE_SETTING_SAVE = 'DECOMPOSE_SETTING_SAVE';

  private entries: CommonMenuData[] | undefined;

  constructor(
    private readonly clientDataKey: string,
    private readonly qualities: () => readonly SettingQuality[],
  ) {
    super();
  }

  getMenuInfo(): readonly CommonMenuData[] {
    this.entries ??= this.qualities().map(({ id, name, color, strokeColor }) =>
      Object.assign(new CommonMenuData(`【${name}】及以下`, undefined, id), { color, strokeColor }),
    );
    return this.entries;
  }

  /** The chosen quality; the first one until the player has chosen. */
  getSettingInfo(): number {
    return Number(ClientDataModule.ins.getValue(this.clientDataKey) ?? this.getMenuInfo()[0]?.key ?? 0);
  }

  saveSettingInfo(quality: number): void {
    ClientDataModule.ins.setValue(this.clientDataKey, quality);
    this.updateModel(QualitySetting.DECOMPOSE_SETTING_SAVE);
  }

  getSelectMenuInfo(): CommonMenuData | undefined {
    return this.getMenuInfo().find((entry) => entry.hasKey(this.getSettingInfo()));
  }
}
