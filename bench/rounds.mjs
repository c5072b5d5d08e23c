const ROUNDS = 9

const quantile = (numbers, part) => numbers.toSorted((a, b) => a - b)[Math.round((numbers.length - 1) * part)]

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

/** For what is over in a moment, so that a single hiccup of the machine doesn't make the round. */
export const medianOfThree = (measure) => async () =>
  quantile([await measure(), await measure(), await measure()], 0.5)

/** The median of the rounds. The spread is their middle half. */
export const sumUpRounds = (rounds, read, unit) => {
  const values = rounds.map(read)
  return { value: quantile(values, 0.5), spread: [quantile(values, 0.25), quantile(values, 0.75)], unit }
}

/** By the rounds' own ratios: both sides of a round have met the same machine. */
export const compareRounds = (rounds, read, readOther) =>
  sumUpRounds(rounds, (round) => read(round) / readOther(round), "times")
