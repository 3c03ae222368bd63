const {withAppDelegate, withMainApplication} = require('expo/config-plugins');

/** Puts `code` before a line of the generated project, and an import at its top. */
const addBefore = (project, line, code, imported = '') => {
  const {contents} = project.modResults;
  if (!contents.includes(line)) throw new Error('The start of the generated project looks different now');
  const changed = contents.replace('\nimport ', `\n${imported}import `).replace(line, code + line);
  return {...project, modResults: {...project.modResults, contents: changed}};
};

const ANDROID = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().retryOnConnectionFailure(false).build()
    }
`;
const IOS = `    URLCache.shared = URLCache(memoryCapacity: 4 * 1024 * 1024, diskCapacity: 0)
`;

/**
 * How the phones' own HTTP clients treat requests to the wallet server.
 * - Android's sends one again by itself when the connection breaks before the reply. The server may have done its work
 *   by then, and money would move twice.
 * - Both keep answers on the disk, in clear, unless told otherwise.
 */
module.exports = config =>
  withAppDelegate(
    withMainApplication(config, project =>
      addBefore(
        project,
        '    loadReactNative(this)\n',
        ANDROID,
        'import com.facebook.react.modules.network.OkHttpClientProvider\n',
      ),
    ),
    project => addBefore(project, '    let delegate = ReactNativeDelegate()\n', IOS),
  );
