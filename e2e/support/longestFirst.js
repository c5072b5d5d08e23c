const Sequencer = require("@jest/test-sequencer").default

const isLong = ({ path }) => /(accessibility|pages)\.e2e\.ts$/.test(path)

/**
 * Jest begins with the largest files until it knows how long each takes. These are small and take long: on a new machine
 * they would come last, and leave the other cores idle.
 */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests)
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))]
  }
}
