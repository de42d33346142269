/** The immortals of the sample tables, with the figure that each is painted as. */
export const IMMORTALS = [
  { id: 1, name: '洛水仙', quality: 4, model: 204, portrait: 'hero_head_xiake_nv_jian' },
  { id: 2, name: '云中君', quality: 5, model: 205, portrait: 'hero_head_xiake_nv_quan' },
] as const;
