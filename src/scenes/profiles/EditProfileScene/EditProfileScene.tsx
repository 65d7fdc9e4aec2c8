import { createRef, type RefObject } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { SceneTag } from '@/core/SceneTag';
import { User } from '@/data/models/User';
import { FormBlock } from '@/scenes/shared/form/FormBlock';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { FormScene } from '@/scenes/shared/form/FormScene';
import { TextRow } from '@/scenes/shared/form/TextRow';
import { newBar } from '@/scenes/shared/PushedScene';
import { belowBar } from '@/ui/shared/rows/belowBar';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { EditProfileHeaderCell } from './EditProfileHeaderCell';
import { EditProfileInteractor } from './EditProfileInteractor';
import { EditProfileLocalization } from './EditProfileLocalization';
import { EditProfileModels } from './EditProfileModels';

const { User: limits } = ApplicationLimits.CharacterCount;
const texts = EditProfileLocalization.instance;

type Row = TextRow<string>;

/** Changes what the user shows of themselves. */
export class EditProfileScene extends FormScene<
  SceneTag.EditProfileScene,
  EditProfileModels.Details
> {
  static readonly TAG = SceneTag.EditProfileScene;
  static readonly Model = FormModel<EditProfileModels.Details>;

  protected readonly bar = newBar(texts.title);
  private readonly user = User.currentUser ?? new User();
  protected override readonly interactor = new EditProfileInteractor(
    new FormPresenter(this.props.model),
    this.router,
  );
  private readonly lastNameRow = createRef<Row>();
  private readonly usernameRow = createRef<Row>();
  private readonly descriptionRow = createRef<Row>();

  private renderName(
    name: EditProfileModels.FieldName,
    details: EditProfileModels.Details,
    next: RefObject<Row | null>,
    row?: RefObject<Row | null>,
  ) {
    const {
      texts: { title, placeholder },
      maximumLength,
    } = EditProfileModels.fields[name];
    return (
      <TextRow
        ref={row}
        form={this.interactor}
        name={name}
        text={details[name]}
        title={title}
        placeholder={placeholder}
        maxLength={maximumLength}
        error={this.interactor.errorOf(name)}
        autoCapitalize={name === 'username' ? 'none' : 'words'}
        showCheck
        next={next}
      />
    );
  }

  protected override renderRows(details: EditProfileModels.Details) {
    const { user, interactor, lastNameRow, usernameRow, descriptionRow } = this;
    const { avatarImage, coverImage, email, description } = details;
    return (
      <>
        <RowGroup style={belowBar}>
          <EditProfileHeaderCell
            user={user}
            avatarImage={avatarImage}
            coverImage={coverImage}
            form={interactor}
          />
        </RowGroup>
        <FormBlock>
          {this.renderName('firstName', details, lastNameRow)}
          {this.renderName('lastName', details, usernameRow, lastNameRow)}
          <TextRow
            form={interactor}
            name="email"
            text={email}
            title={texts.emailTitle}
            maxLength={limits.email}
            isEnabled={false}
            showCheck
          />
          {this.renderName('username', details, descriptionRow, usernameRow)}
          <TextRow
            ref={descriptionRow}
            form={interactor}
            name="description"
            text={description}
            title={texts.descriptionTitle}
            placeholder={texts.descriptionPlaceholder}
            maxLength={limits.description}
            multiline
          />
        </FormBlock>
      </>
    );
  }
}
