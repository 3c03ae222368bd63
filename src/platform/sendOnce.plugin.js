const {withMainApplication} = require('expo/config-plugins');

const START = '    loadReactNative(this)\n';
const CLIENT = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this).retryOnConnectionFailure(false).build()
    }
`;

/**
 * Android's HTTP client sends a request again by itself when the connection breaks before the reply. The server may
 * have done its work by then, and money would move twice.
 */
module.exports = config =>
  withMainApplication(config, ({modResults, ...rest}) => {
    if (!modResults.contents.includes(START)) throw new Error('The start of the Android project looks different now');
    const contents = modResults.contents
      .replace('\nimport expo.', '\nimport com.facebook.react.modules.network.OkHttpClientProvider\n\nimport expo.')
      .replace(START, CLIENT + START);
    return {...rest, modResults: {...modResults, contents}};
  });
