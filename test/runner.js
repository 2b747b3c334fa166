/**
 * Jest's own runner, but its workers exit as soon as their work is done. To clear up their memory
 * would take longer than Jest waits. A worker that still has something open doesn't get here, and
 * Jest reports it.
 */
process.once("beforeExit", () => process.exit());

module.exports = require("jest-circus/runner");
