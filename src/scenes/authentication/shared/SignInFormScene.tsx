import { Component, createRef, type ReactElement } from 'react';
import { View } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneProps } from '@/navigation/SceneProps';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { FormScroll } from '@/platform/FormScroll';
import { KeyboardFrame } from '@/platform/KeyboardFrame';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PrimaryInputTextFieldCell } from '@/ui/kit/fields/PrimaryInputTextFieldCell';
import { PrimarySecureInputTextFieldCell } from '@/ui/kit/fields/PrimarySecureInputTextFieldCell';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import type { SignInFormInteractor } from './SignInFormInteractor';
import type { SignInFormModel, SignInFormRow } from './SignInFormModel';
import type { SignInFormStyle } from './SignInFormStyle';

/** A screen with one form: its fields below one another, then the button that sends them. */
export abstract class SignInFormScene<Tag extends SceneTag, Name extends string>
  extends Component<SceneProps<Tag, SignInFormModel<Name>>>
  implements
    NavigationView.Delegate,
    PrimaryInputTextFieldCell.Delegate<Name>,
    PrimarySecureInputTextFieldCell.Delegate<Name>
{
  readonly modals = createRef<ModalHosts>();
  protected abstract readonly router: SceneRouter;
  protected abstract readonly interactor: SignInFormInteractor<Name>;
  protected abstract readonly style: SignInFormStyle;
  protected abstract readonly title: string;

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  navigationViewOnPressBackButton() {
    this.router.dismissScene();
  }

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

  override render() {
    const { rows, button } = this.props.model;
    const { layout } = this.style;
    const bar = Object.assign(new NavigationView.Model(), { title: this.title });
    return (
      <SceneFrame modals={this.modals}>
        <KeyboardFrame>
          <NavigationView model={bar} delegate={this} />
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
        </KeyboardFrame>
      </SceneFrame>
    );
  }
}
