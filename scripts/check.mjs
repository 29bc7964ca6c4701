/*
 * Installs the packages first, because the checks run tools from node_modules.
 */
import { runChecks } from './checks.mjs'
import { installPackages } from './prepare.mjs'

installPackages()
await runChecks()
