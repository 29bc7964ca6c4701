import { runChecks, staticChecks } from './checks.mjs'
import { installPackages } from './prepare.mjs'

installPackages()
runChecks(staticChecks)
