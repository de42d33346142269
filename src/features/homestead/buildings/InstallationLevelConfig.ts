import { rowClass, rowOf } from '#tables/core/RowClasses';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { InstallationLevelConfigLO } from '#tables/home/InstallationLevelConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    InstallationLevelConfigLO: InstallationLevelConfig;
  }
}

/** A kind of building at one level. */
@rowClass('InstallationLevelConfigLO')
export class InstallationLevelConfig extends rowOf(InstallationLevelConfigLO) {
  /** The yield of one unit of time. */
  get rewardAmount(): number {
    return this.content?.[0] ?? 0;
  }

  get buildIcon(): string {
    return this.lookOf('icon');
  }

  get buildName(): string {
    return this.lookOf('name');
  }

  /** A building keeps the look of the last level that has changed it. */
  private lookOf(column: 'icon' | 'name'): string {
    if (this[column]) return this[column];
    const last = InstallationLevelConfig.getMulti(['installationId'], [this.installationId])
      .filter(({ icon, level }) => icon && level <= this.level)
      .at(-1);
    return last?.[column] || (InstallationConfigLO.get(this.installationId)?.[column] ?? '');
  }
}
