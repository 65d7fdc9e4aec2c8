import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { FormScroll } from '@/platform/views/FormScroll';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import type { SignInFormInteractor } from './SignInFormInteractor';
import type { SignInFormModel } from './SignInFormModel';
import { SignInFormStyle } from './SignInFormStyle';

/** A screen with one form: its fields below one another, then the button that sends them. */
export abstract class SignInFormScene<
  Tag extends SceneTag,
  Name extends string,
> extends PushedScene<Tag, SignInFormModel<Name>> {
  protected abstract override readonly interactor: SignInFormInteractor<Name>;

  /** Between the fields and the button. */
  protected renderLink?(): ReactElement;

  protected renderFooter?(): ReactElement;

  override renderContent() {
    const { rows, button } = this.props.model;
    const { layout } = SignInFormStyle.instance;
    return (
      <FormScroll contentContainerStyle={layout.content}>
        <View
          accessibilityRole="list"
          accessibilityLabel={ApplicationLocalization.instance.listAccessibilityLabel}
          style={layout.rows}
        >
          {[...rows].map(([name, row]) => (
            <PrimaryInputTextField
              key={name}
              model={row}
              onChangeText={(text) => this.interactor.shouldUpdateText(name, text)}
              onSubmitEditing={() => this.interactor.shouldHandleInputAction(name)}
              style={layout.row}
            />
          ))}
          {this.renderLink?.()}
          <PrimaryLargeButton
            model={button}
            onPress={() => this.interactor.shouldHandleAction()}
            style={layout.row}
          />
        </View>
        {this.renderFooter?.()}
      </FormScroll>
    );
  }
}
