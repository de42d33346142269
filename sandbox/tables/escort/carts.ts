/** The carts of the escort: what each carries, how far, and what a refresh costs while it stands there. */
export const CARTS = [
  { quality: 2, name: '青布镖车', waypoints: 3, price: '0_0_20000', load: '0_0_60000,2_1102_2' },
  { quality: 3, name: '紫檀镖车', waypoints: 4, price: '0_0_40000', load: '0_0_100000,2_1102_4,2_1103_2' },
  { quality: 4, name: '金漆镖车', waypoints: 5, price: '0_1_30', load: '0_0_160000,2_1102_6,2_1103_4,0_1_40' },
  { quality: 5, name: '朱漆镖车', waypoints: 6, price: '0_1_60', load: '0_0_240000,2_1102_10,2_1103_6,0_1_80' },
  { quality: 6, name: '御赐镖车', waypoints: 6, price: '', load: '0_0_360000,2_1102_15,2_1103_10,0_1_150' },
] as const;
