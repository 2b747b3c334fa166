/**
 * Jest's own runner. A worker holds hundreds of megabytes in the end, and clearing them up would take
 * longer than Jest waits: one that has nothing left to do leaves them to the system. One that still
 * has something open doesn't get here, and Jest says so.
 */
process.once("beforeExit", () => process.exit());

module.exports = require("jest-circus/runner");
