/*
 * Joins the chapters of the demo diary and hands writeDiary one callback that gives the events of
 * a day.
 */
import type { Workspace } from '../storage/workspace'
import { writeDiary } from './diary'
import { maraBloodTestEvents } from './maraBloodTests'
import { maraDocumentEvents } from './maraDocuments'
import { maraGoalEvents } from './maraGoals'
import { maraHealthEvents } from './maraHealth'
import { maraMealEvents } from './maraMeals'
import { maraMeasurementEvents } from './maraMeasurements'
import { maraProfileEvents } from './maraProfile'
import { daysBack } from './maraStory'
import { maraTrainingEvents } from './maraTrainings'

/**
 * Each chapter takes the workspace, the day and its age, and returns that day's events. They are
 * joined in this order, not by time.
 */
const chapters = [
  maraProfileEvents,
  maraGoalEvents,
  maraHealthEvents,
  maraBloodTestEvents,
  maraDocumentEvents,
  maraMealEvents,
  maraTrainingEvents,
  maraMeasurementEvents,
]

/** The demo person's months of food, training, nights, measurements and goals. */
export function extendMaraDiary(workspace: Workspace): void {
  writeDiary(workspace, daysBack, (day, age) => chapters.flatMap((eventsOf) => eventsOf(workspace, day, age)))
}
