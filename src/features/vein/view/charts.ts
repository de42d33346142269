export type Spot = readonly [x: number, y: number];

/** Where the acupoints of each chart lie on the seated figure, in their order. */
// biome-ignore format: a chart a line
const CHARTS: Readonly<Record<string, readonly Spot[]>> = {
  Vein任脉: [[-150, -216], [40, -196], [-56, -84], [72, -12], [-64, 64], [72, 140], [-24, 240]],
  Vein督脉: [[150, -216], [-40, -196], [56, -84], [-72, -12], [64, 64], [-72, 140], [24, 240]],
  Vein手太阴经: [[0, 200], [-112, 100], [-184, -24], [-200, -176], [-24, -96], [152, -176], [160, 0]],
  Vein手少阴经: [[0, 24], [-128, 116], [16, 216], [136, 92], [192, -56], [88, -188], [-136, -160]],
  Vein足阳明经: [[0, 240], [-104, 116], [88, 60], [-80, -36], [104, -104], [-24, -212], [-216, -188]],
  Vein足少阳经: [[-32, 240], [120, 128], [168, -12], [208, -188], [16, -204], [-200, -172], [-96, 4]],
};

/** The table names a chart by a path. */
export function chartOf(template: string): readonly Spot[] | undefined {
  return CHARTS[template.slice(template.lastIndexOf('/') + 1)];
}
