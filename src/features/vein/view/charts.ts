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

/** How far a chain without such a chart reaches from the middle. */
const REACH = 216;

/** The table names a chart by a path. Without one, or with more acupoints than it has, a meridian winds up the figure. */
export function chartOf(template: string, acupointCount: number): readonly Spot[] {
  const chart = CHARTS[template.slice(template.lastIndexOf('/') + 1)];
  return chart && chart.length >= acupointCount ? chart : windingChart(acupointCount);
}

/** Row by row, every other one backwards. */
function windingChart(count: number): Spot[] {
  const rowLength = Math.ceil(Math.sqrt(count));
  const place = (step: number) => REACH * ((2 * step) / Math.max(1, rowLength - 1) - 1);
  return Array.from({ length: count }, (_, index) => {
    const row = Math.floor(index / rowLength);
    const step = index % rowLength;
    return [place(row % 2 === 0 ? step : rowLength - 1 - step), place(row)];
  });
}
