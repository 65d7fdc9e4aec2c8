import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { PrimaryInputTextFieldCell } from '@/ui/kit/fields/PrimaryInputTextFieldCell';
import { PrimarySecureInputTextField } from '@/ui/kit/fields/PrimarySecureInputTextField';
import { PrimarySecureInputTextFieldCell } from '@/ui/kit/fields/PrimarySecureInputTextFieldCell';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';
import { Sample, Samples } from '../Samples';

const { State, CheckState } = PrimaryInputTextField;

function field(change: Partial<PrimaryInputTextField.Model>) {
  const model = new PrimaryInputTextField.Model();
  model.title = 'Nume';
  model.placeholder = 'Nume';
  return new PrimaryInputTextFieldCell.Model(Object.assign(model, change), 0);
}

/** As a form does: what is typed is stored and checked, and that one field is drawn again. */
const formDelegate: PrimaryInputTextFieldCell.Delegate = {
  primaryInputTextFieldCellOnChangeText(cell, text) {
    const model = cell.props.model.textField;
    const isValid = text.length >= 3;
    model.text = text;
    model.error = 'Cel puțin 3 caractere.';
    model.state = isValid ? State.normal : State.error;
    model.checkState = isValid ? CheckState.normal : CheckState.error;
    cell.reload();
  },
};

const passwordDelegate: PrimarySecureInputTextFieldCell.Delegate = {
  primarySecureInputTextFieldCellOnChangeText(cell, text) {
    cell.props.model.textField.text = text;
    cell.reload();
  },
  primarySecureInputTextFieldCellOnPressToggle(cell) {
    const model = cell.props.model.textField;
    model.secureTextEntry = !model.secureTextEntry;
    cell.reload();
  },
};

const samples = {
  Empty: field({ checkState: CheckState.error }),
  Filled: field({ text: 'Andrei Munteanu' }),
  Wrong: field({
    text: 'A',
    state: State.error,
    checkState: CheckState.error,
    error: 'Cel puțin 3 caractere.',
  }),
  Disabled: field({ text: 'andrei@example.com', isEnabled: false }),
  'At most 10 characters': field({ maxLength: 10 }),
  'Several lines': field({
    title: 'Descriere',
    placeholder: 'Descriere',
    text: 'Am plecat la prima oră, pe ceață.\nLa 7 a mușcat prima știucă.',
    multiline: true,
    showCheck: false,
  }),
};

const password = new PrimarySecureInputTextField.Model();
password.title = 'Parolă';
password.placeholder = 'Parolă';
const passwordCell = new PrimarySecureInputTextFieldCell.Model(password, 0);

export function FieldsSection() {
  return (
    <Samples>
      {Object.entries(samples).map(([title, model]) => (
        <Sample key={title} title={title}>
          <PrimaryInputTextFieldCell model={model} delegate={formDelegate} />
        </Sample>
      ))}
      <Sample title="Password">
        <PrimarySecureInputTextFieldCell model={passwordCell} delegate={passwordDelegate} />
      </Sample>
      <Sample title="Search">
        <SearchInputTextField
          placeholder="Caută o specie"
          autoCapitalize="none"
          style={{ marginHorizontal: 16 }}
        />
      </Sample>
    </Samples>
  );
}
