import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { addKotlin } from './addKotlin';

const CODE = `
  private var wasShown = false

  override fun onResume() {
    super.onResume()
    wasShown = true
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (wasShown) super.onNewIntent(intent)
  }
`;

const FORGET = `  if (savedInstanceState != null) setIntent(Intent(Intent.ACTION_MAIN))
  `;

/**
 * Where a tapped link, notification or icon finds the app. When Android has ended its process
 * meanwhile, the new one hears of the tap before it is shown. That is too early for Branch's
 * adapter, which would end the app, and for React Native. Both read the intent once it is shown,
 * so it is enough to keep it. What once started the app is then forgotten, or it would open again.
 */
export const withOpenedIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const file = project.modResults;
    file.contents = addKotlin(file.contents, ['android.content.Intent'], {
      'override fun onCreate': FORGET,
      'class MainActivity': CODE,
    });
    return project;
  });
