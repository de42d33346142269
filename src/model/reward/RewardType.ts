import { RewardTypeCode } from '#tables/core/RewardTypeCode';

type Name = keyof typeof RewardTypeCode;

/** A kind of things that can be given and taken. */
export interface RewardType {
  readonly name: Name;
}

const names = Object.keys(RewardTypeCode).filter((key): key is Name => Number.isNaN(Number(key)));

/** By the names that the server's records carry. */
export const RewardType = Object.fromEntries(names.map((name) => [name, { name }])) as {
  readonly [Each in Name]: { readonly name: Each };
};
