import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import type { SignInInteractor } from './SignInInteractor';

const { constant } = ApplicationConstraints;

/** What a user agrees with by signing in. */
export function AuthenticationFooterView({
  interactor,
}: {
  interactor: SignInInteractor<unknown>;
}) {
  const { messageStyle, actionStyle } = ComponentsStyle.instance.authenticationFooterView();
  const texts = ApplicationLocalization.instance;
  return (
    <View style={styles.footer}>
      <TextView style={messageStyle}>{texts.authenticationFooterText}</TextView>
      <View style={styles.links}>
        <TouchableView
          accessibilityLabel={texts.termsAndConditionsyAccessibilityLabel}
          onPress={() => interactor.shouldNavigateToTermsAndConditions()}
        >
          <TextView style={actionStyle}>{texts.termsAndConditionsText}</TextView>
        </TouchableView>
        <TextView style={messageStyle}>{texts.andText}</TextView>
        <TouchableView
          accessibilityLabel={texts.privacyPolicyAccessibilityLabel}
          onPress={() => interactor.shouldNavigateToPrivacyPolicy()}
        >
          <TextView style={actionStyle}>{texts.privacyPolicyText}</TextView>
        </TouchableView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { margin: constant.x16, gap: constant.x4 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: constant.x4,
  },
});
