const ROUNDS = 9

const quantile = (sorted, part) => sorted[Math.round((sorted.length - 1) * part)]

/**
 * Measures each side once a round. They take turns at going first, so that neither always finds the machine
 * warmer or busier.
 */
export const measureInRounds = async (sides) => {
  const rounds = []
  for (let round = 0; round < ROUNDS; round++) {
    const order = Object.entries(sides)
    if (round % 2) order.reverse()
    const measured = {}
    for (const [side, measure] of order) measured[side] = await measure()
    rounds.push(measured)
  }
  return rounds
}

/**
 * The median of the rounds' own ratios: what slows the machine for a while slows both sides of a round. The spread
 * is that of the middle half of the rounds.
 */
export const compareRounds = (rounds, read, readOther) => {
  const ratios = rounds.map((round) => read(round) / readOther(round)).toSorted((a, b) => a - b)
  return {
    value: quantile(ratios, 0.5),
    spread: [quantile(ratios, 0.25), quantile(ratios, 0.75)],
    unit: "times",
  }
}
