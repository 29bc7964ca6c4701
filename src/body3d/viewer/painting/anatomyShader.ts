/**
 * Adds the body's painting to three's standard shaders by replacing their include lines. The
 * vertex stage hands the muscle and coverage attributes on as varyings; the fragment stage then
 * mixes clothing, highlight, striped ink and the selection outline into `diffuseColor`, later
 * layers over earlier ones. Both stages need the same `groups` and `hasCoverage`, or their
 * varyings would not match.
 */
const times = (count: number, line: (group: number) => string) =>
  Array.from({ length: count }, (_, group) => line(group)).join('\n')

export function anatomyVertexShader(standard: string, groups: number, hasCoverage: boolean): string {
  const fields = Array.from({ length: groups }, (_, group) => `muscle${group}`).concat(hasCoverage ? 'coverage' : [])
  const declarations = fields.map((field) => `attribute vec4 _${field};\nvarying vec4 v_${field};\n`).join('')
  const copies = fields.map((field) => `v_${field} = _${field};`).join('\n')
  return declarations + standard.replace('#include <begin_vertex>', `$&\n${copies}`)
}

/**
 * Cloth shows where all four coverage fields are positive, since one field well below zero makes
 * the product 0. `fwidth` widens the soft hem with the distance between pixels, and the minimum
 * keeps it from vanishing close up.
 */
const clothing = /* glsl */ `
  vec4 hemWidth = max(vec4(0.0015), fwidth(v_coverage));
  vec4 covered = smoothstep(-hemWidth, hemWidth, v_coverage);
  diffuseColor.rgb = mix(skinColour, shortsColour, covered.x * covered.y * covered.z * covered.w);
`

export function anatomyFragmentShader(standard: string, groups: number, hasCoverage: boolean): string {
  const declarations = /* glsl */ `
    uniform vec4 weights[${groups}], selectionWeights[${groups}], deepFlags[${groups}];
    uniform float feather, depthGuide;
    uniform vec3 muscleColour, selectionColour, skinColour, shortsColour;
    ${times(groups, (group) => `varying vec4 v_muscle${group};`)}
    ${hasCoverage ? 'varying vec4 v_coverage;' : ''}

    float largestFlagged(vec4 fields, vec4 flags) {
      vec4 flagged = mix(vec4(-1.0), fields, greaterThan(flags, vec4(0.5)));
      return max(max(flagged.x, flagged.y), max(flagged.z, flagged.w));
    }
  `
  // Fills add up over the groups, while the distances keep their maximum. That maximum describes
  // the joined shape of the flagged regions, so the outline runs around overlapping selections and
  // not through them. Unflagged channels count as -1 and cannot win.
  const addGroup = (group: number) => /* glsl */ `{
    vec4 fields = v_muscle${group}, deep = deepFlags[${group}], selected = selectionWeights[${group}];
    fill += dot(smoothstep(-feather, feather, fields), weights[${group}] * mix(vec4(1.0), vec4(stripe), deep));
    inDeep = max(inDeep, largestFlagged(fields, deep));
    inSelected = max(inSelected, largestFlagged(fields, selected));
    inSelectedDeep = max(inSelectedDeep, largestFlagged(fields, selected * deep));
  }`
  // Of every six pixel rows one has `stripe` 0.85, the next lies halfway, and four have 0.38. A
  // deep region at level 1 therefore takes 0.88 * 0.85, about 0.75, of the highlight colour on a
  // stripe and about 0.33 between stripes. The ink subtracts 0.38, so it appears on the stripes
  // alone.
  const paint = /* glsl */ `$&
    ${hasCoverage ? clothing : ''}
    float stripe = mix(0.38, 0.85, 1.0 - smoothstep(1.0, 2.0, mod(gl_FragCoord.y, 6.0)));
    float fill = 0.0, inDeep = -1.0, inSelected = -1.0, inSelectedDeep = -1.0;
    ${times(groups, addGroup)}
    diffuseColor.rgb = mix(diffuseColor.rgb, muscleColour, 0.88 * clamp(fill, 0.0, 1.0));

    float ink = max(
      0.55 * smoothstep(-feather, feather, inSelectedDeep), 0.3 * depthGuide * smoothstep(-feather, feather, inDeep));
    diffuseColor.rgb = mix(diffuseColor.rgb, selectionColour, ink * (stripe - 0.38));

    // A field drops to -1 some way outside its region. Without an upper limit that cliff would be outlined too.
    float blur = clamp(fwidth(inSelected), 0.0005, 0.015);
    float outline = 1.0 - smoothstep(0.0015, 0.0015 + blur, abs(inSelected));
    diffuseColor.rgb = mix(diffuseColor.rgb, selectionColour, outline);
  `
  return declarations + standard.replace('#include <color_fragment>', paint)
}
