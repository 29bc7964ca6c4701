/**
 * Names the public hosts for map tiles and place search, and gives each map style a palette. A
 * style added to the list without a palette fails to compile.
 */
export const publicMapSite = 'https://tiles.openfreemap.org'
export const publicPlaceSearchSite = 'https://photon.komoot.io'

export const mapStyles = ['bright', 'liberty', 'positron'] as const
export type MapStyle = (typeof mapStyles)[number]

/** The colours that tell the styles apart. */
export const mapPalettes = {
  bright: { land: '#efeee4', park: '#dbe8cf', water: '#cddfe9', road: '#ffffff', label: '#4a5a52' },
  liberty: { land: '#f6f1e7', park: '#cfe5b8', water: '#a9c8ee', road: '#fbe3a8', label: '#4d4a44' },
  positron: { land: '#f2f3f1', park: '#e5e9e4', water: '#cfd5d8', road: '#ffffff', label: '#60686b' },
} as const satisfies Record<MapStyle, unknown>
