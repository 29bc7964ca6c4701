/** The arc cosine to 2e-8 (Abramowitz and Stegun 4.4.46), several times quicker than `Math.acos`. */
function arcCosine(cosine: number): number {
  // Rounding can push a cosine slightly past 1 or -1; the clamp keeps the square root below real.
  const x = Math.min(1, Math.abs(cosine))
  const tail = 0.030891881 + x * (-0.0170881256 + x * (0.0066700901 - x * 0.0012624911))
  const angle =
    Math.sqrt(1 - x) * (1.570796305 + x * (-0.2145988016 + x * (0.0889789874 + x * (-0.0501743046 + x * tail))))
  // The polynomial covers 0 to 1 only. Negative cosines use acos(-x) = π - acos(x), so -0.5 gives
  // π - π/3 = 2π/3.
  return cosine < 0 ? Math.PI - angle : angle
}

function addScaled(normals: Float32Array, at: number, x: number, y: number, z: number, scale: number): void {
  normals[at] = (normals[at] ?? 0) + x * scale
  normals[at + 1] = (normals[at + 1] ?? 0) + y * scale
  normals[at + 2] = (normals[at + 2] ?? 0) + z * scale
}

/** Writes for each vertex the mean of its triangles' normals, each weighted by the triangle's angle there. */
export function angleWeightedNormals(positions: Float32Array, triangles: Uint32Array, normals: Float32Array): void {
  normals.fill(0)
  for (let corner = 0; corner < triangles.length; corner += 3) {
    // From vertex number to float offset: vertex 5 starts at 15.
    const a = 3 * (triangles[corner] ?? 0)
    const b = 3 * (triangles[corner + 1] ?? 0)
    const c = 3 * (triangles[corner + 2] ?? 0)
    const ax = positions[a] ?? 0
    const ay = positions[a + 1] ?? 0
    const az = positions[a + 2] ?? 0
    const ux = (positions[b] ?? 0) - ax
    const uy = (positions[b + 1] ?? 0) - ay
    const uz = (positions[b + 2] ?? 0) - az
    const vx = (positions[c] ?? 0) - ax
    const vy = (positions[c + 1] ?? 0) - ay
    const vz = (positions[c + 2] ?? 0) - az
    const nx = uy * vz - uz * vy
    const ny = uz * vx - ux * vz
    const nz = ux * vy - uy * vx
    const areaSquared = nx * nx + ny * ny + nz * nz
    // The cross product's length is twice the area. A triangle this thin has no reliable
    // direction, and dividing by a length of zero would spread NaN to its vertices.
    if (areaSquared < 1e-40) continue

    // At every corner, (dot product)² + (cross product)² is the square of the product of the two edges' lengths.
    const dotAtA = ux * vx + uy * vy + uz * vz
    // At b the edges are -u and v - u, whose dot product is u·u - u·v. With u = (1, 0, 0) and v =
    // (0, 1, 0) the dots are 0 and 1, which gives angles of π/2 and π/4.
    const dotAtB = ux * ux + uy * uy + uz * uz - dotAtA
    const angleAtA = arcCosine(dotAtA / Math.sqrt(dotAtA * dotAtA + areaSquared))
    const angleAtB = arcCosine(dotAtB / Math.sqrt(dotAtB * dotAtB + areaSquared))
    const unit = 1 / Math.sqrt(areaSquared)
    addScaled(normals, a, nx, ny, nz, unit * angleAtA)
    addScaled(normals, b, nx, ny, nz, unit * angleAtB)
    // The angles of a triangle add up to π, so the third needs no arc cosine.
    addScaled(normals, c, nx, ny, nz, unit * (Math.PI - angleAtA - angleAtB))
  }
  for (let at = 0; at < normals.length; at += 3) {
    const x = normals[at] ?? 0
    const y = normals[at + 1] ?? 0
    const z = normals[at + 2] ?? 0
    const length = Math.sqrt(x * x + y * y + z * z)
    // A vertex without usable triangles, or whose contributions cancel out, gets a zero normal
    // instead of NaN.
    const unit = length > 1e-20 ? 1 / length : 0
    normals[at] = x * unit
    normals[at + 1] = y * unit
    normals[at + 2] = z * unit
  }
}
