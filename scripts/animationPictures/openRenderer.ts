/*
 * Keeps one browser page with a WebGL canvas and draws shaders on it. Opening it loads the sign
 * texture and the geometry into the page once; each render then sends shader text and uniforms
 * over and gets the pixels back as base64. Compiled programs stay in the page until the browser is
 * closed, so the caller must close it.
 */
import { chromium } from '@playwright/test';

import { chromiumOptions } from '../tools/chromium.mjs';
import { FIELD_SIZE, createSignField } from './signField';

/**
 * A number or one to three of them, for a float, vec2 or vec3 in the shader.
 */
export type Uniforms = Record<string, number | number[]>;

const VERTEX = `#version 300 es
in vec2 corner;
void main() { gl_Position = vec4(corner, 0, 1); }`;

/**
 * Goes before each fragment shader, which therefore must not declare these names or a version
 * itself. The version has to be the very first thing in the source.
 */
const HEADER = `#version 300 es
precision highp float;
uniform vec2 size;
uniform sampler2D signField;
out vec4 pixel;
`;

/** Runs shaders in a browser without a window. Pictures come back as rows of red, green, blue and opacity. */
export async function openRenderer() {
  const options = chromiumOptions();
  const browser = await chromium.launch({
    ...options,
    args: [...options.args, '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
  const page = await browser.newPage();
  const field = Buffer.from((await createSignField()).buffer).toString('base64');
  // Must finish before the first render, which reads window.stage. Playwright sends the function
  // as text, so neither it nor "draw" can use this module's imports or constants.
  await page.evaluate(prepare, { field, side: FIELD_SIZE });

  const render = async (shader: string, width: number, height: number, uniforms: Uniforms = {}) => {
    const sources = [VERTEX, HEADER + shader];
    const data = await page.evaluate(draw, { sources, width, height, uniforms });
    return Buffer.from(data, 'base64');
  };
  return { render, close: () => browser.close() };
}

interface Stage {
  gl: WebGL2RenderingContext;
  programs: Map<string, WebGLProgram>;
}
declare global {
  interface Window {
    stage: Stage;
  }
}

// Both functions below run in the page.

function prepare({ field, side }: { field: string; side: number }) {
  const texels = new Float32Array(Uint8Array.from(atob(field), (letter) => letter.charCodeAt(0)).buffer);
  const gl = document.createElement('canvas').getContext('webgl2', { premultipliedAlpha: false })!;
  // Without this, 32-bit float textures cannot be filtered linearly and the signs could not be
  // read.
  gl.getExtension('OES_texture_float_linear');
  gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
  // One triangle that reaches beyond the canvas: its long side passes through the corner (1, 1),
  // so every pixel is covered.
  gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([-1, -1, 3, -1, -1, 3]), gl.STATIC_DRAW);
  gl.enableVertexAttribArray(0);
  gl.vertexAttribPointer(0, 2, gl.FLOAT, false, 0, 0);
  // Stays bound to texture unit 0, which samplers read by default, so "draw" never sets signField.
  gl.bindTexture(gl.TEXTURE_2D, gl.createTexture());
  gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA32F, side, side, 0, gl.RGBA, gl.FLOAT, texels);
  for (const name of [gl.TEXTURE_MIN_FILTER, gl.TEXTURE_MAG_FILTER]) {
    gl.texParameteri(gl.TEXTURE_2D, name, gl.LINEAR);
  }
  for (const name of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T]) {
    gl.texParameteri(gl.TEXTURE_2D, name, gl.CLAMP_TO_EDGE);
  }
  window.stage = { gl, programs: new Map() };
}

interface Order {
  sources: string[];
  width: number;
  height: number;
  uniforms: Uniforms;
}

function draw({ sources, width, height, uniforms }: Order) {
  const { gl, programs } = window.stage;
  const [vertex = '', fragment = ''] = sources;
  let program = programs.get(fragment);
  if (!program) {
    program = gl.createProgram()!;
    for (const [type, source] of [
      [gl.VERTEX_SHADER, vertex],
      [gl.FRAGMENT_SHADER, fragment],
    ] as const) {
      const shader = gl.createShader(type)!;
      gl.shaderSource(shader, source);
      gl.compileShader(shader);
      if (!gl.getShaderParameter(shader, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(shader)!);
      gl.attachShader(program, shader);
    }
    // Takes effect only when done before linking. It ties "corner" to the attribute that "prepare"
    // has set up.
    gl.bindAttribLocation(program, 0, 'corner');
    gl.linkProgram(program);
    // Stored only once all shaders have compiled; an error above leaves no entry.
    programs.set(fragment, program);
  }
  gl.useProgram(program);
  // Setting the size also clears the canvas, but the viewport does not follow and is set
  // separately.
  gl.canvas.width = width;
  gl.canvas.height = height;
  gl.viewport(0, 0, width, height);
  // Values stay with the program between pictures. A name that the shader does not use has no
  // location and is ignored.
  for (const [name, value] of Object.entries({ size: [width, height], ...uniforms })) {
    const place = gl.getUniformLocation(program, name);
    const values = [value].flat();
    if (values.length === 1) gl.uniform1fv(place, values);
    else if (values.length === 2) gl.uniform2fv(place, values);
    else gl.uniform3fv(place, values);
  }
  gl.drawArrays(gl.TRIANGLES, 0, 3);
  const pixels = new Uint8Array(width * height * 4);
  // Read in the same task as the drawing, because the browser may clear the canvas afterwards.
  gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  // The canvas counts rows from below.
  let text = '';
  for (let row = height - 1; row >= 0; row--) {
    const line = pixels.subarray(row * width * 4, (row + 1) * width * 4);
    // Row by row, as each byte becomes an argument: 8284 for a width of 2071, but over 18 million
    // for that whole picture.
    text += String.fromCharCode(...line);
  }
  return btoa(text);
}
