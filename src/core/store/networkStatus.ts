import { Network, type NetworkPlugin } from '@capacitor/network'

/** Whether the phone has a network, now and whenever that changes. */
export class NetworkStatus {
  constructor(private readonly plugin: Pick<NetworkPlugin, 'getStatus' | 'addListener'> = Network) {}

  async currentStatus(): Promise<boolean> {
    return (await this.plugin.getStatus()).connected
  }

  /** Returns a function that ends the subscription. */
  subscribe(callback: (connected: boolean) => void): () => void {
    const listener = this.plugin.addListener('networkStatusChange', ({ connected }) => callback(connected))
    return () => void listener.then((handle) => handle.remove())
  }
}
