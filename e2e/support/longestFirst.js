const Sequencer = require("@jest/test-sequencer").default

const isLongest = ({ path }) => path.endsWith("accessibility.e2e.ts")

/**
 * Jest begins with the largest files until it knows how long each takes. The one that takes longest is small: it would
 * come last on a new machine, and leave the other cores idle.
 */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests)
    return [...sorted.filter(isLongest), ...sorted.filter((test) => !isLongest(test))]
  }
}
