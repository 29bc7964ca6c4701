import { build } from '../../scripts/prepare.mjs'

/** Once before all journeys: side by side they would build over each other. */
export default build
