import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** After a change of these in the phone's settings Android starts the screen anew, unless the app says that it copes. */
const SETTINGS = ['fontScale', 'density', 'locale', 'layoutDirection'];

const withPortalForms: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: screen } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    screen['android:configChanges'] = [screen['android:configChanges'], ...SETTINGS].join('|');
    // Up to Android 10 another app could otherwise put a screen of its own over this one, as if it belonged here.
    screen['android:taskAffinity'] = '';
    // For a photo the web view first looks for a camera app, and Android hides what an app doesn't say it looks for.
    const action = [{ $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } }];
    project.modResults.manifest.queries[0]!.intent!.push({ action });
    return project;
  });

export default withPortalForms;
