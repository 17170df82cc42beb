const { DefaultReporter } = require('@jest/reporters');

/** Names a test file only when it fails or writes to the console: there are hundreds. */
module.exports = class OnlyFaults extends DefaultReporter {
  printTestFileHeader(file, config, result) {
    const isSilent = !result.console && !result.failureMessage;
    if (!isSilent) super.printTestFileHeader(file, config, result);
  }
};
