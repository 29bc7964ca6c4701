/*
 * Starts the app; nothing here waits for what start returns.
 */
import { start } from '@/app/startup/start'

void start()
