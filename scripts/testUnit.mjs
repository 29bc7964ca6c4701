/*
 * Runs the unit tests alone, without browser or build, and passes further arguments on to Vitest.
 */
import { installPackages, tool } from './prepare.mjs'

installPackages()
process.exit(tool('vitest', ['run', '--project', 'unit', ...process.argv.slice(2)]))
