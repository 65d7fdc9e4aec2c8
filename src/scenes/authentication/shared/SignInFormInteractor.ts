import type { SceneRouter } from '@/navigation/SceneRouter';
import { fieldError, type FormField, type FormTexts } from '@/scenes/shared/form/FormField';
import type { SignInFormPresenter } from './SignInFormPresenter';
import { SignInInteractor } from './SignInInteractor';

/** Checks a form at every change, and sends it once nothing is wrong. */
export abstract class SignInFormInteractor<
  Name extends string,
  Presenter extends SignInFormPresenter<Name> = SignInFormPresenter<Name>,
  Router extends SceneRouter = SceneRouter,
> extends SignInInteractor<Presenter, Router> {
  protected abstract readonly fields: readonly FormField<Name>[];
  /** As typed so far. */
  protected abstract readonly texts: Record<Name, string>;

  /** Answers with what comes after. */
  protected abstract send(texts: FormTexts<Name>): Promise<() => void>;

  /** What is being sent stays as it is. */
  shouldUpdateText(name: Name, text: string) {
    if (this.work.isBusy) return;
    this.texts[name] = text;
    this.checkText(name);
    this.presenter.presentUpdateState(!this.isComplete());
  }

  protected checkText(name: Name) {
    const field = this.fields.find((one) => one.name === name);
    if (!field) return;
    this.presenter.presentUpdateText(name, this.texts[name], fieldError(field, this.texts));
  }

  private isComplete() {
    return this.fields.every((field) => fieldError(field, this.texts) === undefined);
  }

  /** The return key: on to the next field, and from the last one off with the form. */
  shouldHandleInputAction(name: Name) {
    const next = this.fields[this.fields.findIndex((field) => field.name === name) + 1];
    if (next) this.presenter.presentFocusKeyboard(next.name);
    else this.shouldHandleAction();
  }

  /** The button. */
  shouldHandleAction() {
    if (!this.isComplete()) return;
    void this.work.do(
      () => {
        this.presenter.presentDismissKeyboard();
        return this.send({ ...this.texts });
      },
      (isLoading) => this.presenter.presentUpdateLoading(isLoading),
    );
  }
}
