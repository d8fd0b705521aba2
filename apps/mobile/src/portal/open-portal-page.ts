import { router } from 'expo-router';

/**
 * Opens a page of the portal, by its path from the portal's root without a leading slash ("form/" and an id).
 * The router decodes a parameter twice, so it is encoded once more than usual.
 */
export const openPortalPage = (path: string) =>
  router.push({ pathname: '/webview/[url]', params: { url: encodeURIComponent(path) } });
