// What the app itself uses to reach the services, put where the tests can reach it.
import * as backend from '../../../src/core/backend/backend';
import * as auth from '../../../src/core/platform/auth';
import * as database from '../../../src/core/platform/database';
import * as files from '../../../src/core/platform/files';
import * as achievements from '../../../src/learning/achievements';
import * as skillProgress from '../../../src/learning/skillProgress';

window.layer = { ...backend, ...auth, ...database, ...files, ...achievements, ...skillProgress };
