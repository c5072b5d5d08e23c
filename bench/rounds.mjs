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

/** The three fastest rounds together: a single one may have been lucky. */
const fastest = (times) => {
  const [first, second, third] = times.toSorted((a, b) => a - b)
  return first + second + third
}

/**
 * Compares the fastest rounds of each side: other work on the machine only ever adds time, and a round that met with
 * it would turn a verdict. The spread is that of the middle half of the rounds' own ratios.
 */
export const compareRounds = (rounds, read, readOther) => {
  const ratios = rounds.map((round) => read(round) / readOther(round)).toSorted((a, b) => a - b)
  return {
    value: fastest(rounds.map(read)) / fastest(rounds.map(readOther)),
    spread: [quantile(ratios, 0.25), quantile(ratios, 0.75)],
    unit: "times",
  }
}
