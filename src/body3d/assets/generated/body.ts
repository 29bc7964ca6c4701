// Written by `npm run body`.
import type { BodyRecord } from '../manifests'

/**
 * `entryOf` copies the hashes, joint count and `sharedBody` into each motion's manifest, while
 * `neutralBody` describes the still body. Both meshes have 30534 vertices and 61056 triangles, and
 * name the same source hash, but differ in size.
 */
export const bodyRecord: BodyRecord = {
  skeletonContract: "81e6a8dbe069bb194b4e354e87d6f91e0cc5dd71b298a4815280ecac6917b154",
  sourceSha256: "b1d05d7e96c2227b4bfc6dfccda7333174ae9c2b1efe15caa0ebcf6cf8e746c1",
  bodySha256: "8615cff7fa705212d4e35353ab15258fdeb24960e9c46864dd5ad20460823e10",
  jointCount: 66,
  sharedBody: {"glbBytes":5076852,"transferBytes":553982,"vertices":30534,"triangles":61056,"compression":"brotli","encoder":"brotli/1.1.0"},
  neutralBody: {"glbBytes":3665916,"transferBytes":409190,"vertices":30534,"triangles":61056,"sourceSha256":"b1d05d7e96c2227b4bfc6dfccda7333174ae9c2b1efe15caa0ebcf6cf8e746c1","compression":"brotli","encoder":"brotli/1.1.0"},
}
