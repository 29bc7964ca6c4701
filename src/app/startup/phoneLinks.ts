import { App } from '@capacitor/app'
import type { AccountController } from '@/core/account/accountController'
import { SignInLinkHandler } from '@/core/account/signInLinks'
import { appRouteLink } from '@/core/navigation/launchLink'
import type { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'

/** Opens the links that the phone hands to the app, the one that started it first. */
export async function followPhoneLinks(
  account: AccountController,
  links: LaunchLinkQueue,
): Promise<{ signedIn: boolean; dispose: () => void }> {
  const signIn = new SignInLinkHandler(account, (route) => links.queue(appRouteLink(route)))
  const open = (url: string, launch?: boolean) =>
    links.open(url, launch).catch(() => {
      // The link stays queued.
    })
  // Before anything listens: the phone tells the first listener of the link that started the app once more.
  const launch = await App.getLaunchUrl()
  const signedIn = launch ? await signIn.open(launch.url) : false
  if (launch) await open(launch.url, true)
  const listener = await App.addListener('appUrlOpen', ({ url }) => {
    void signIn.open(url)
    void open(url)
  })
  return { signedIn, dispose: () => void listener.remove() }
}
