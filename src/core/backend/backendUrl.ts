import { isLocalMode, localServices, settings } from '../config/settings';

/** Address of the backend's functions, ending in "/". Development builds use those of this machine. */
export function getBackendUrl(isDevelopment: boolean): string {
  const { backendRegion, backendUrl, firebase } = settings;
  if (isDevelopment || isLocalMode) {
    const { host, backendPort, projectId } = localServices;
    return `http://${host}:${backendPort}/${projectId}/${backendRegion}/`;
  }
  return backendUrl || `https://${backendRegion}-${firebase.projectId}.cloudfunctions.net/`;
}
