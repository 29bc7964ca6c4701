/*
 * English texts for short introductions to the app's main areas, with the shared buttons and error
 * notices beside them. Each topic is a subtree with a title and a body, so a caller can combine a
 * topic name with `title`, `body` or `action`.
 */
import type { MessageTree } from '../messageTree'

/**
 * `outdoor` has no `action`, so `outdoor.action` is not among the typed keys and `readMessage`
 * returns undefined for it. Code that goes through all topics must cope with that.
 */
export const workspaceTutorials = {
  title: 'Get to know the app',
  skip: 'Skip',
  skipTopic: 'Skip “{topic}”',
  done: 'Done',
  loadError: 'The tutorials could not be loaded.',
  saveError: 'Your progress could not be saved. Please try again.',
  meal: {
    title: 'Record your first meal',
    body: 'Scan a barcode, search for a product or describe the meal to your assistant. Afterwards you see what was in it.',
    action: 'Go to Nutrition',
  },
  exercise: {
    title: 'Record an exercise',
    body: 'Choose an exercise and enter sets, weight or time. Next time your last values are already there.',
    action: 'Go to Movement',
  },
  goals_plans: {
    title: 'Goals and plans',
    body: 'A goal says where you want to go, a plan brings the steps into your week. Your assistant can help you with both.',
    action: 'Open goals',
  },
  sharing: {
    title: 'Share with others',
    body: 'You decide who sees which sessions. Nothing is shared until you choose it.',
    action: 'Choose what to share',
  },
  program: {
    title: 'Follow a program',
    body: 'Programs guide you through a phase of life or a training block and adapt your targets along the way.',
    action: 'See programs',
  },
  outdoor: {
    title: 'Record outdoors',
    body: 'Choose a sport and set off. Your phone records route, distance and pace, even without a connection.',
  },
} satisfies MessageTree
