import { isLocalMode, localServices, settings } from '../config/settings';

/** Address of the backend's functions, ending in "/". */
export function getBackendUrl(): string {
  const { backendRegion, backendUrl, firebase } = settings;
  if (isLocalMode) {
    const { host, backendPort, projectId } = localServices;
    return `http://${host}:${backendPort}/${projectId}/${backendRegion}/`;
  }
  return backendUrl || `https://${backendRegion}-${firebase.projectId}.cloudfunctions.net/`;
}
