/**
 * Jest's own runner, in workers that leave their memory to the system at the end: clearing it up takes
 * longer than Jest waits. One that still has something open doesn't get here, and Jest says so.
 */
process.once("beforeExit", () => process.exit());

module.exports = require("jest-circus/runner");
