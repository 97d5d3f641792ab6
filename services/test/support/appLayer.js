// What the app itself uses to reach the services, put where the tests can reach it.
import * as backend from '@/core/backend/backend';
import * as auth from '@/core/platform/cloud/auth';
import * as database from '@/core/platform/cloud/database';
import * as files from '@/core/platform/cloud/files';
import * as achievements from '@/learning/achievements';
import * as skillProgress from '@/learning/skillProgress';

window.layer = { ...backend, ...auth, ...database, ...files, ...achievements, ...skillProgress };
