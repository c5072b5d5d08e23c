// Jest takes a worker for leaking that hasn't ended after half a second. On a busy or virtual machine, Node takes longer
// to free the memory of any worker, piece by piece. One that has nothing left to do leaves that to the system.
process.once("beforeExit", () => process.exit())

module.exports = require("jest-circus/runner")
