/*
 * Holds the GLSL for computing the deformed body in textures, one texel for each vertex. The skin
 * pass gathers up to eight joint influences, mixes a linear blend with a dual quaternion blend by
 * the fourth component of the rest point, and adds the rotated residual. Rotations that point away
 * from the running sum are added with opposite sign, as q and -q are the same rotation. The normal
 * pass samples positions and sums the face normals around a vertex by angle, so it needs the moved
 * points to be complete.
 */
import { floatTableShader } from './floatTable'

/**
 * Width of the result texture, from which a pass works out its vertex: 300 lies in row 1, column
 * 44, since 256 + 44 = 300. A target of another width would mix the vertices up.
 */
export const texelsPerRow = 256

/**
 * Positions are passed on as clip coordinates without any matrix, so the geometry itself has to
 * span -1 to 1 to reach every texel.
 */
export const fullScreenShader = /* glsl */ `
  in vec3 position;
  void main() { gl_Position = vec4(position, 1.0); }
`

/** Each pass writes one texel for each vertex. */
const perVertex = (source: string) => /* glsl */ `
  precision highp float;
  precision highp int;
  precision highp sampler2D;
  uniform int vertexCount;
  out vec4 result;
  ${floatTableShader}
  ${source}
  void main() {
    int vertex = int(gl_FragCoord.y) * ${texelsPerRow} + int(gl_FragCoord.x);
    result = vertex < vertexCount ? vec4(compute(vertex), 1.0) : vec4(0.0);
  }
`

/** The same arithmetic as `SkinnedSurface`. */
export const skinPassShader = perVertex(/* glsl */ `
  uniform sampler2D restPoints, jointIds, weights, matrices, rotations, residuals;
  uniform bool carriesByDominantJoint;

  vec3 rotate(vec4 q, vec3 p) {
    vec3 s = 2.0 * cross(q.xyz, p);
    return p + q.w * s + cross(q.xyz, s);
  }

  vec3 compute(int vertex) {
    vec4 rest = item(restPoints, vertex);
    vec4 point = vec4(rest.xyz, 1.0);
    vec4 real = vec4(0.0), dual = vec4(0.0), dominant = vec4(0.0, 0.0, 0.0, 1.0);
    vec3 linear = vec3(0.0);
    float total = 0.0, strongest = 0.0;
    for (int group = 0; group < 2; group++) {
      vec4 groupJoints = item(jointIds, 2 * vertex + group);
      vec4 groupWeights = item(weights, 2 * vertex + group);
      for (int slot = 0; slot < 4; slot++) {
        float weight = groupWeights[slot];
        if (weight <= 0.0) continue;
        int joint = int(groupJoints[slot]);
        vec3 moved = point * mat3x4(
          item(matrices, 4 * joint), item(matrices, 4 * joint + 1), item(matrices, 4 * joint + 2));
        vec4 q = item(rotations, joint);
        q /= max(length(q), 1e-20);
        if (weight > strongest) {
          strongest = weight;
          dominant = q;
        }
        vec3 t = moved - rotate(q, rest.xyz);
        float signedWeight = dot(real, q) < 0.0 ? -weight : weight;
        real += signedWeight * q;
        dual += 0.5 * signedWeight * vec4(q.w * t + cross(t, q.xyz), -dot(t, q.xyz));
        linear += weight * moved;
        total += weight;
      }
    }
    float size = max(length(real), 1e-20);
    real /= size;
    dual /= size;
    vec3 preserved = rotate(real, rest.xyz) + 2.0 * (real.w * dual.xyz - dual.w * real.xyz + cross(real.xyz, dual.xyz));
    return mix(linear / max(total, 1e-20), preserved, rest.w)
      + rotate(carriesByDominantJoint ? dominant : real, item(residuals, vertex).xyz);
  }
`)

/** The same arithmetic as `angleWeightedNormals`. */
export const normalPassShader = perVertex(/* glsl */ `
  uniform sampler2D positions, topology, neighbours;

  vec3 compute(int vertex) {
    vec3 centre = item(positions, vertex).xyz;
    ivec2 pairs = ivec2(item(topology, vertex).xy);
    vec3 sum = vec3(0.0);
    for (int pair = pairs.x; pair < pairs.x + pairs.y; pair++) {
      ivec2 corners = ivec2(item(neighbours, pair).xy);
      vec3 u = item(positions, corners.x).xyz - centre;
      vec3 v = item(positions, corners.y).xyz - centre;
      vec3 normal = cross(u, v);
      float area = length(normal);
      if (area >= 1e-20) sum += normal / area * atan(area, dot(u, v));
    }
    float size = length(sum);
    return size > 1e-20 ? sum / size : vec3(0.0);
  }
`)
