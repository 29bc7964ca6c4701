import { setWorkerUrl } from 'maplibre-gl'
import workerUrl from 'maplibre-gl/dist/maplibre-gl-worker.mjs?worker&url'
import 'maplibre-gl/dist/maplibre-gl.css'
import './streetMap.css'

setWorkerUrl(workerUrl)

export { AttributionControl, Map, Marker } from 'maplibre-gl'
