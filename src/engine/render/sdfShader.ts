import { TEXTURE_SLOTS } from './DrawList';

/** Positions come in pixels of the canvas, y up. */
export const sdfVertexShader = `#version 300 es
in vec3 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec4 aColorExtra;
in float aPage;
uniform vec2 uHalfSize;
out vec2 vUV;
out vec4 vColor;
out float vPage;
void main() {
  gl_Position = vec4(aPosition.xy / uHalfSize - 1.0, 0.0, 1.0);
  vUV = aUV;
  vColor = aColor * aColorExtra;
  vPage = aPage;
}`;

const pages = Array.from(
  { length: TEXTURE_SLOTS },
  (_, page) =>
    `if (vPage < ${page}.5) return vec3(texture(uTextures[${page}], uv).a, vec2(textureSize(uTextures[${page}], 0)));`,
).join('\n  ');

/**
 * The pages contain the distance to the edge of each letter: 0.5 on the edge, and more inside. Every effect is the same
 * letter with another edge: wider for the outline, moved for the shadow, and faded for the glow.
 */
export function sdfFragmentShader(defines: readonly string[]): string {
  return `#version 300 es
${defines.map((name) => `#define ${name}`).join('\n')}
precision highp float;
in vec2 vUV;
in vec4 vColor;
in float vPage;
uniform sampler2D uTextures[${TEXTURE_SLOTS}];
uniform vec4 faceColor;
uniform vec4 outlineColor;
uniform vec4 underlayColor;
uniform vec4 glowColor;
uniform vec2 underlayOffset;
uniform vec4 face;
uniform vec4 underlay;
uniform vec4 glow;
out vec4 finalColor;

vec3 pageAt(vec2 uv) {
  ${pages}
  return vec3(0.0);
}

vec4 over(vec4 top, vec4 bottom) {
  return top + bottom * (1.0 - top.a);
}

vec4 ink(vec4 color, float cover) {
  float alpha = color.a * cover;
  return vec4(color.rgb * alpha, alpha);
}

float cover(float distance, float dilate, float softness) {
  float soft = max(softness * 0.5, fwidth(distance) * 0.7);
  return smoothstep(1.0 - dilate - soft, 1.0 - dilate + soft, distance);
}

void main() {
  vec3 page = pageAt(vUV);
  vec4 color = ink(faceColor * vColor, cover(page.x, face.x, face.y));
#ifdef USE_OUTLINE
  color = over(color, ink(outlineColor * vec4(1.0, 1.0, 1.0, vColor.a), cover(page.x, face.x + face.z, face.y)));
#endif
#ifdef USE_GLOW
  float edge = page.x - (1.0 - face.x) + (glow.x - 0.5);
  float reach = edge < 0.0 ? glow.z : glow.y;
  float shine = pow(clamp(1.0 - abs(edge) / max(reach, 0.001), 0.0, 1.0), 1.0 / max(glow.w, 0.01));
  color = over(color, ink(glowColor * vec4(1.0, 1.0, 1.0, vColor.a), shine));
#endif
#ifdef USE_UNDERLAY
  // One unit of offset is eight texels. The shadow is moved in the direction of the offset, y up.
  vec3 shadow = pageAt(vUV - underlayOffset * vec2(8.0, -8.0) / page.yz);
  color = over(color, ink(underlayColor * vec4(1.0, 1.0, 1.0, vColor.a), cover(shadow.x, underlay.x, underlay.y)));
#endif
  finalColor = color;
}`;
}
