/**
 * Settings that can't stand alone. Without the others the app would look for a bucket or an address
 * of the local services, or hold a library that can't work.
 */
const needs = {
  EXPO_PUBLIC_FIREBASE_PROJECT_ID: [
    'EXPO_PUBLIC_FIREBASE_API_KEY',
    'EXPO_PUBLIC_FIREBASE_APP_ID',
    'EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET',
    'EXPO_PUBLIC_BUCKET_IMAGES',
    'EXPO_PUBLIC_BUCKET_TRANSCRIPTS',
    'EXPO_PUBLIC_BUCKET_SPEECH',
    'EXPO_PUBLIC_WEB_ADDRESS',
  ],
  EXPO_PUBLIC_META_APP_ID: ['META_CLIENT_TOKEN'],
  EXPO_PUBLIC_BRANCH_KEY: ['EXPO_PUBLIC_BRANCH_DOMAIN'],
};

/** Stops a build, for the web or for phones, whose settings are incomplete. */
function checkSettings() {
  const complaints = Object.entries(needs).flatMap(([setting, others]) => {
    const missing = others.filter((other) => !process.env[other]);
    if (!process.env[setting] || missing.length === 0) return [];
    return `${setting} is set, so .env also needs ${missing.join(', ')}.`;
  });
  // Expo's cloud gets no `.env`, and the app would look for its services on the phone itself.
  const { EAS_BUILD, EXPO_PUBLIC_FIREBASE_PROJECT_ID, EXPO_PUBLIC_LOCAL_HOST } = process.env;
  if (EAS_BUILD && !EXPO_PUBLIC_FIREBASE_PROJECT_ID && !EXPO_PUBLIC_LOCAL_HOST) {
    complaints.push('No settings have reached the cloud: see "Into the stores" in the README.');
  }
  if (complaints.length > 0) throw new Error(complaints.join('\n'));
}

module.exports = { needs, checkSettings };
