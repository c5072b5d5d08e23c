/** How long animations last, in milliseconds. */
export const timings = { lightspeed: 80, hypersonic: 150, bambi: 250, quick: 300, slowish: 450, turtle: 700 }
