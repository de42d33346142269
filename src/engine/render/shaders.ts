import { TEXTURE_SLOTS } from './DrawList';

/** Positions come in pixels of the canvas, y up. */
export const vertexShader = `#version 300 es
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec4 aOverlay;
in vec4 aSlot;
uniform vec2 uHalfSize;
out vec2 vUV;
out vec4 vColor;
out vec4 vOverlay;
out vec2 vSlot;
void main() {
  gl_Position = vec4(aPosition / uHalfSize - 1.0, 0.0, 1.0);
  vUV = aUV;
  vColor = vec4(aColor.rgb * aColor.a, aColor.a);
  vOverlay = aOverlay;
  vSlot = aSlot.xy;
}`;

const samples = Array.from(
  { length: TEXTURE_SLOTS },
  (_, slot) => `if (vSlot.x < ${slot}.5) color = texture(uTextures[${slot}], vUV);`,
).join('\n  else ');

/** Texture times colour, then the grey of old paper, then the overlay. All have premultiplied alpha. */
export const fragmentShader = `#version 300 es
precision highp float;
in vec2 vUV;
in vec4 vColor;
in vec4 vOverlay;
in vec2 vSlot;
uniform sampler2D uTextures[${TEXTURE_SLOTS}];
out vec4 finalColor;
void main() {
  vec4 color = vec4(0.0);
  ${samples}
  color *= vColor;
  color.rgb = mix(color.rgb, dot(color.rgb, vec3(0.299, 0.587, 0.114)) * vec3(1.03, 0.99, 0.91), vSlot.y);
  finalColor = vec4(mix(color.rgb, vOverlay.rgb * color.a, vOverlay.a), color.a);
}`;
