/** The colours of connecting with a company, from the top down. */
export const borderGradient = {
  start: { x: 0.5, y: 0 },
  end: { x: 0.5, y: 1 },
  locations: [0, 0.54, 0.92],
  colors: ["#F36C0D", "#CAA3E3", "#43C0DC"],
} as const
