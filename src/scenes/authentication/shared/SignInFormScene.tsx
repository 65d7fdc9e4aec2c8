import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { FormScroll } from '@/platform/views/FormScroll';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryInputTextFieldCell } from '@/ui/kit/fields/PrimaryInputTextFieldCell';
import { PrimarySecureInputTextFieldCell } from '@/ui/kit/fields/PrimarySecureInputTextFieldCell';
import type { SignInFormInteractor } from './SignInFormInteractor';
import type { SignInFormModel, SignInFormRow } from './SignInFormModel';
import { SignInFormStyle } from './SignInFormStyle';

/** A screen with one form: its fields below one another, then the button that sends them. */
export abstract class SignInFormScene<Tag extends SceneTag, Name extends string>
  extends PushedScene<Tag, SignInFormModel<Name>>
  implements
    PrimaryInputTextFieldCell.Delegate<Name>,
    PrimarySecureInputTextFieldCell.Delegate<Name>
{
  protected abstract override readonly interactor: SignInFormInteractor<Name>;

  primaryInputTextFieldCellOnChangeText(_cell: unknown, text: string, name: Name) {
    this.interactor.shouldUpdateText(name, text);
  }

  primaryInputTextFieldCellOnSubmitEditing(_cell: unknown, name: Name) {
    this.interactor.shouldHandleInputAction(name);
  }

  primarySecureInputTextFieldCellOnChangeText(_cell: unknown, text: string, name: Name) {
    this.interactor.shouldUpdateText(name, text);
  }

  primarySecureInputTextFieldCellOnSubmitEditing(_cell: unknown, name: Name) {
    this.interactor.shouldHandleInputAction(name);
  }

  primarySecureInputTextFieldCellOnPressToggle(_cell: unknown, name: Name) {
    this.interactor.shouldHandleInputToggle(name);
  }

  private renderRow(row: SignInFormRow<Name>) {
    return row instanceof PrimarySecureInputTextFieldCell.Model ? (
      <PrimarySecureInputTextFieldCell key={row.type} model={row} delegate={this} />
    ) : (
      <PrimaryInputTextFieldCell key={row.type} model={row} delegate={this} />
    );
  }

  /** Between the fields and the button. */
  protected renderLink(): ReactElement | null {
    return null;
  }

  protected renderFooter(): ReactElement | null {
    return null;
  }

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
          {rows.map((row) => this.renderRow(row))}
          {this.renderLink()}
          <PrimaryLargeButton
            model={button}
            onPress={() => this.interactor.shouldHandleAction()}
            style={layout.button}
          />
        </View>
        {this.renderFooter()}
      </FormScroll>
    );
  }
}
