/** Minutes and seconds from seconds, hours and minutes from minutes: 3725 becomes 62:05. */
export const inSixties = (value: number): string => `${Math.floor(value / 60)}:${String(value % 60).padStart(2, '0')}`
