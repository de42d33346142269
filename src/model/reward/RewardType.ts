import { RewardTypeCode } from '#tables/core/RewardTypeCode';

type Name = keyof typeof RewardTypeCode;

/** A kind of thing that can be given and taken. */
export interface RewardType {
  readonly name: Name;
}

const names = Object.keys(RewardTypeCode).filter((key): key is Name => Number.isNaN(Number(key)));

/** The reward types by the names that the server's records have. */
export const RewardType = Object.fromEntries(names.map((name) => [name, { name }])) as {
  readonly [Each in Name]: { readonly name: Each };
};
