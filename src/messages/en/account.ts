/*
 * Supplies the English wording for managing an account: editing the name, changing the password,
 * disconnecting assistants and deleting everything. It is plain data with no logic, and the type
 * import is erased at build time. The texts fall into flows told apart by key prefix, with a few
 * general ones such as `cancel`, `failed` and `working` beside them.
 */
import type { MessageTree } from '../messageTree'

/**
 * `stop…` and `delete…` each carry a title, a body and a confirm label, but promise opposite
 * things: disconnecting keeps all records and can be reversed, deletion is final. Keep that
 * contrast when rewording. The minimum of 8 characters stands in both `passwordHelp` and
 * `invalidPassword`, so change the two together, along with the rule they describe. `invalidName`
 * states its limit of 255 for each name, not for both combined.
 */
export const account = {
  title: 'Account',
  cancel: 'Cancel',
  changePassword: 'Change password',
  confirmPassword: 'Repeat new password',
  delete: 'Delete account',
  deleteBody:
    'Your Zorvel Health account and everything recorded in it will be deleted for good. This cannot be undone.',
  deleteConfirm: 'Delete for good',
  deleteOnWebsite: 'Delete account on website',
  deleteTitle: 'Delete account and data',
  deleteWrongAccount: 'The website is signed in to another account. Sign in there with this one, then delete it.',
  editName: 'Edit name',
  failed: 'The change could not be completed. Please try again.',
  firstName: 'First name',
  invalidName: 'Enter your first and last name, with up to 255 characters each.',
  invalidPassword:
    "This password does not meet the account's password requirements. Use at least 8 characters, with letters, numbers or the supported special characters.",
  lastName: 'Last name',
  loadFailed: 'Your account details could not be loaded. Try again.',
  nameHelp: 'This is how your name appears in the app.',
  newPassword: 'New password',
  passwordChanged: 'Your password has been changed.',
  passwordHelp: 'At least 8 characters',
  passwordMismatch: 'The passwords do not match.',
  passwordTitle: 'Password',
  reconnect: 'Connect again',
  retry: 'Try again',
  socialTitle: 'Social profile',
  stop: 'Disconnect assistants',
  stopBody:
    'Your assistants can no longer read or change your data until you connect them again. Everything you recorded stays.',
  stopConfirm: 'Disconnect',
  stopTitle: 'Disconnect all assistants?',
  stopped: 'Your assistants are disconnected.',
  working: 'One moment…',
} satisfies MessageTree
