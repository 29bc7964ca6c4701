import { Capacitor } from '@capacitor/core'
import type { AppContext } from '@/app/startup/appContext'
import { publicBaseUrl } from '@/core/account/serviceAddresses'
import { shareImage } from './share/shareImagePort'
import { shareFileRecord } from '@/core/native/shareFile'

export function installInsights({ app, account }: AppContext): void {
  app.provide(shareImage, {
    url: publicBaseUrl(account.credential?.apiBase ?? account.apiBase(), location.href),
    ...(Capacitor.isNativePlatform() && { share: shareFileRecord }),
  })
}
