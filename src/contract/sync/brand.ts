/**
 * Holds the brand's display name and logo file name.
 */
export const brandLabel = 'Zorvel Health'
export const brandLogoFile = 'brand-logo.svg'
