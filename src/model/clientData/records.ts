import type { ClientDataModuleIdx as Idx } from '#net/protocol/ClientDataModuleIdx';

export interface ClientDataCommands {
  [Idx.SAVE_CLIENT_DATA](args: { key: string; value: unknown }): void;
  [Idx.SAVE_DATA_FOR_TOMORROW_CLEAR](args: { key: string; value: unknown }): void;
}
