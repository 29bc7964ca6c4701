/**
 * Puts a simulated native side under Capacitor, so that the app's plugin calls reach plain objects
 * in the page. install publishes the plugins as globals, call runs their methods, and emit passes
 * events to the listeners that listen has registered. Options, answers and event data are copied
 * through JSON, so both sides see what a real bridge would leave of them: undefined fields vanish
 * and dates become text.
 */
type Callback = (data: unknown) => void

interface Listening {
  plugin: string
  event: string
  callback: Callback
}

/** What crosses a real bridge crosses it as JSON. */
const acrossTheBridge = (value: unknown): unknown =>
  value === undefined ? undefined : (JSON.parse(JSON.stringify(value)) as unknown)

const textField = (options: unknown, field: string): string =>
  typeof options === 'object' && options !== null ? String(Reflect.get(options, field)) : ''

/** Stands where the phone's side of the bridge would, and answers each plugin's calls from a plain object. */
export class PhoneBridge {
  private readonly listening = new Map<string, Listening>()
  private plugins: Readonly<Record<string, object>> = {}
  private lastId = 0

  /** Has to run before the bridge's own library loads, which looks for the phone only then. */
  install(plugins: Readonly<Record<string, object>>): void {
    this.plugins = plugins
    // These two have no promise type, so Capacitor sends them to nativeCallback, whereas the
    // plugins' own methods go to nativePromise.
    const listenerMethods = [{ name: 'addListener' }, { name: 'removeListener' }]
    // The method names come from Object.keys, so a plugin has to be an object with its methods as
    // own properties. Methods on a class prototype would not be announced.
    Object.assign(globalThis, {
      CapacitorCustomPlatform: { name: 'android', plugins: {} },
      Capacitor: {
        PluginHeaders: Object.entries(plugins).map(([name, plugin]) => ({
          name,
          methods: [...Object.keys(plugin).map((method) => ({ name: method, rtype: 'promise' })), ...listenerMethods],
        })),
        nativePromise: (plugin: string, method: string, options: unknown) => this.call(plugin, method, options),
        nativeCallback: (plugin: string, method: string, options: unknown, callback: Callback) =>
          method === 'addListener' ? this.listen(plugin, options, callback) : this.silence(options),
      },
    })
  }

  emit(plugin: string, event: string, data?: unknown): void {
    for (const listening of this.listening.values()) {
      // The copy is made for each listener, so one that changes its data does not affect the next.
      if (listening.plugin === plugin && listening.event === event) listening.callback(acrossTheBridge(data))
    }
  }

  private async call(name: string, method: string, options: unknown): Promise<unknown> {
    const plugin = this.plugins[name]
    const operation: unknown = plugin && Reflect.get(plugin, method)
    // As this method is async, a missing operation reaches the caller as a rejected promise, just
    // like an error from the plugin itself.
    if (typeof operation !== 'function') throw new Error(`${name}.${method} is missing on the simulated phone.`)
    return acrossTheBridge(await Reflect.apply(operation, plugin, [acrossTheBridge(options)]))
  }

  private listen(plugin: string, options: unknown, callback: Callback): string {
    this.lastId += 1
    const id = String(this.lastId)
    this.listening.set(id, { plugin, event: textField(options, 'eventName'), callback })
    // This id is what removeListener later hands back as callbackId.
    return id
  }

  private silence(options: unknown): string {
    const id = textField(options, 'callbackId')
    this.listening.delete(id)
    return id
  }
}

/** A refusal as a plugin gives it. */
export const phoneError = (message: string, code: string): Error => Object.assign(new Error(message), { code })
