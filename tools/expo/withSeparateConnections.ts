import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';
import { addKotlin } from './addKotlin';

const IMPORTS = [
  'com.facebook.react.modules.network.OkHttpClientFactory',
  'com.facebook.react.modules.network.OkHttpClientProvider',
  'okhttp3.Protocol',
];

const CODE = `  OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this).protocols(listOf(Protocol.HTTP_1_1)).build()
    })
  `;

/**
 * With HTTP/2 all that Android asks the cloud goes through one connection. When a dead spot has cut
 * it off, everything new hangs with it, for minutes. With HTTP/1.1 the next request takes another.
 */
export const withSeparateConnections: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const file = project.modResults;
    file.contents = addKotlin(file.contents, IMPORTS, { 'override fun onCreate': CODE });
    return project;
  });
