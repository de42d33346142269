/** The guild's bosses in the order in which they come. */
export const GUILD_BOSSES = [
  { name: '黑风寨主', figure: 1109 },
  { name: '怒涛水魁', figure: 1209 },
  { name: '噬月狼王', figure: 1309 },
  { name: '雪岭剑狂', figure: 1409 },
  { name: '万刃剑灵', figure: 1509 },
  { name: '镇山虎煞', figure: 1203 },
].map((boss, index) => ({
  ...boss,
  id: index + 1,
  monsterId: 3501 + index,
  life: 6_000_000 * 2 ** index,
  strength: 20_000 * (index + 1),
}));

export const BOSS_CHEST = 83101;
