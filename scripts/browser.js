const { accessSync, constants } = require('node:fs');
const { delimiter, join } = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser of the CHROMIUM setting, or of the PATH; undefined leaves the choice to Playwright. */
function installedBrowser() {
  const { CHROMIUM, PATH = '' } = process.env;
  const folders = PATH.split(delimiter);
  return CHROMIUM || folders.flatMap((to) => names.map((name) => join(to, name))).find(isProgram);
}

module.exports = { installedBrowser };
